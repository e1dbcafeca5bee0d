import type { AnySentence, Image } from '@tavrel/models';
import type { ActorRef, Snapshot } from 'xstate';
import type { navigationApi } from '#/navigation/navigationApi';
import type { CategorizedSentenceWord, SentenceFlashcardType } from './categorizedSentenceWords';

/** The word that the flow was opened for; its id is that of the word, not of its place in a sentence. */
export type PickerWord = {
  id: string;
  learn_txt: string;
  known_txt: string;
  reading?: string;
  word_learn_gender?: string;
};

export type SentencePickerResult = { sentence: AnySentence; words: CategorizedSentenceWord[] };

export type SentencePickerParams = {
  /** Called once after the flow has saved. */
  afterAddCallback?: (result: SentencePickerResult) => void;
  /** Called when the learner leaves without saving, or gives up after a failure. */
  onCloseCallback?: () => void;
  headerTitle?: string;
  sentence?: AnySentence;
  /** Offered for choice. */
  sentences?: AnySentence[];
  wasOpenedFromReviewSession?: boolean;
  word?: PickerWord;
  wordExactMatch?: boolean;
};

export type SentencePickerEvent =
  | { type: 'INITIALIZE'; send: SendToPicker; serviceRef: SentencePickerRef }
  | { type: 'SET_PRELOADED_SENTENCE'; sentence: AnySentence }
  | { type: 'SELECT_SENTENCE'; sentenceId: string }
  | { type: 'SELECT_IMAGES'; images: Image[] }
  | { type: 'ADD_FLASHCARDS'; flashcardTypes: SentenceFlashcardType[] }
  | {
      type: 'MARK_AS_KNOWN' | 'MARK_AS_SKIPPED' | 'CONTINUE_WITH_WORD';
      word: CategorizedSentenceWord;
    }
  | {
      type:
        | 'SHOW_ADD_MORE'
        | 'GO_BACK'
        | 'SHOW_BRAVO'
        | 'SHOW_ADD_MORE_CONFIRMATION'
        | 'COMPLETE'
        | 'LEAVE'
        | 'SHOW_BOLD_WORDS_POPUP'
        | 'HIDE_BOLD_WORDS_POPUP';
    };

export type SendToPicker = (event: SentencePickerEvent) => void;

/** The running machine, for screens that follow it. */
export type SentencePickerRef = ActorRef<
  Snapshot<unknown> & { context: SentencePickerContext },
  SentencePickerEvent
>;

export type SentencePickerContext = {
  hasChosenToAddMore: boolean;
  someFlashcardAdded: boolean;
  wasOpenedFromReviewSession: boolean;
  afterAddCallback?: SentencePickerParams['afterAddCallback'];
  onCloseCallback?: () => void;
  initialWord?: PickerWord;
  sentence?: AnySentence;
  sentences?: AnySentence[];
  sentenceId?: string;
  hasPreloadedSentence?: boolean;
  /** The route stack when the flow began, the picker on top. */
  initialRoutes?: ReturnType<typeof navigationApi.getRouteStack>;
  send?: SendToPicker;
  serviceRef?: SentencePickerRef;
  words?: CategorizedSentenceWord[];
  currentWord?: CategorizedSentenceWord;
  /** The current word was chosen among several places in the sentence. */
  isSameWord?: boolean;
  isSaving?: boolean;
};
