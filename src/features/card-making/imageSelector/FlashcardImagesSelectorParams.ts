import type { AnyFlashcard, AnyFlashcardBack, AnySentence, Image } from '@tavrel/models';
import type { WordToPicture } from './wordToPicture';

/** With these a flow opens the choice of pictures, and hears of the outcome. */
export type FlashcardImagesSelectorParams = {
  /** What the cards will teach. */
  word: WordToPicture;
  /** The sentence in which the word stands. */
  sentence?: AnySentence;
  /** The screen waits for it. */
  onImagesSelected: (images: Image[]) => Promise<void>;
  /** The learner left without choosing. */
  onCancel?: () => void;
  headerText?: string;
  infoTipText?: string;
  selectImagesButtonText?: string;
  /** Chosen already. */
  selectedImages?: readonly Image[];
  /** Shown in place of a search when there are any. */
  preloadedImages?: readonly Image[];
  /** False leaves it to the opener to go on from here. */
  navigateBackOnFinish?: boolean;
  snackbarSuccessMessage?: string;
  showBackButton?: boolean;
  showCrossButton?: boolean;
  /** False keeps the choice from being recorded for the word. */
  shouldAssociateImages?: boolean;
  shouldAutoPlayAudio?: boolean;
  shouldMatchExactText?: boolean;
  targetFlashcardType?: 'PREMADE_FLASHCARD' | 'CUSTOM_TRANSLATION' | 'TOPIC_SENTENCE';
  /** The card, or its back, that gets other pictures. */
  updatingFlashcard?: Pick<AnyFlashcard | AnyFlashcardBack, 'id' | 'type'>;
  /** These flows have to hear of every way out, so the back swipe is off in them. */
  comesFromGrammarFlow?: boolean;
  isCustomSentenceOrWordFlow?: boolean;
};
