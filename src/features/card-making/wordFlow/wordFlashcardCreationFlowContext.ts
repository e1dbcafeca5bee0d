import type { Image, LookupWordEntry, SpecialWord, SpecialWordWithImages } from '@tavrel/models';

export type WordFlashcardCreationMode = 'SPECIAL_WORD' | 'WORD_ENTRY';

type SharedParams = {
  otherWords: SpecialWord[];
  /** Chosen from the start when the word has no pictures of its own. */
  fallbackImages: Image[];
  afterAddCallback?: () => void;
  /** The flow was left without flashcards. */
  onBack?: () => void;
};

export type WordFlashcardCreationFlowParams = SharedParams &
  (
    | { creationMode: 'SPECIAL_WORD'; word: SpecialWordWithImages }
    | { creationMode: 'WORD_ENTRY'; word: LookupWordEntry & { images: Image[] } }
  );

export type WordFlashcardCreationFlowContentProps = SharedParams & {
  creationMode: WordFlashcardCreationMode;
  word: SpecialWordWithImages;
};

export type WordFlashcardCreationFlowEvent =
  | { type: 'INITIALIZE'; send: (event: WordFlashcardCreationFlowEvent) => void }
  | { type: 'UPDATED_IMAGES'; images: Image[] }
  | { type: 'CONTINUE_FROM_WORDINFO'; firstQuestionPromptSequence: 0 | 1 }
  | {
      type:
        | 'CONTINUE_FROM_ANSWERED_FIRST_QUESTION'
        | 'CONTINUE_FROM_ANSWERED_SECOND_QUESTION'
        | 'CONTINUE_FROM_ANSWERED_THIRD_QUESTION';
      isCorrectAnswer: boolean;
    }
  | {
      type:
        | 'CHANGE_IMAGE_FROM_INITIAL_WORDINFO'
        | 'CHANGE_IMAGE_FROM_ANSWERED_FIRST_QUESTION_SCREEN'
        | 'ANSWERED_FIRST_QUESTION_CORRECT'
        | 'ANSWERED_FIRST_QUESTION_INCORRECT'
        | 'CREATE_FLASHCARDS'
        | 'DONE'
        | 'CREATING_FLASHCARDS_ERRORED'
        | 'GO_BACK';
    };

export type WordFlashcardCreationFlowContext = {
  currentWord?: SpecialWordWithImages;
  otherWords: SpecialWord[];
  /** Empty while the word's own picture serves. */
  selectedImages: Image[];
  creationMode: WordFlashcardCreationMode;
  afterAddCallback?: () => void;
  onGoBack?: () => void;
  send?: (event: WordFlashcardCreationFlowEvent) => void;
  /** 0 when the first question was true or false, 1 when it was the choice between two words. */
  firstQuestionPromptSequence?: 0 | 1;
  hasAnsweredFirstQuestion?: boolean;
};
