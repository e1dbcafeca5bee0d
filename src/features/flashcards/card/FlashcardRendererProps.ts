import type {
  AnyFlashcard,
  AnyFlashcardBack,
  AnySentence,
  LanguagePairCode,
  Tag,
} from '@tavrel/models';
import type { CardOrBack } from '../content/cardRecords';
import type { CardMenuOptionKey } from './cardMenuOptions';

export type FlashcardSide = 'FRONT' | 'BACK';

export type ReviewCardEvent =
  | { type: 'SET_IS_SWIPING'; isSwipingFlashcard: boolean }
  | { type: 'SET_IS_SWIPING_OUT'; value: boolean }
  | { type: 'SET_IS_RETURNING'; value: boolean }
  | { type: 'SET_BACK_INDEX'; value: number };

/** What the card reads of the running review session, and how it tells the session of itself. */
export type InitializedReviewSessionMachine = readonly [
  state: {
    readonly context: {
      readonly currentBackIndex: number;
      readonly floatingButtonsHeight: number;
      readonly isReturningToCenter: boolean;
      readonly isSwipingOutFlashcard: boolean;
    };
  },
  send: (event: ReviewCardEvent) => void,
];

/** What every face is given, whether it belongs to a card or to one of its backs. */
export type FaceProps = {
  side: FlashcardSide;
  seenAnswer: boolean;
  /** False while something else covers the card. */
  visible: boolean;
  isSwipingFlashcard: boolean;
  langPairCode: LanguagePairCode;
  hideFlashcardMenuOptions: readonly CardMenuOptionKey[];
  onMenuOptionSelected: (choice: { card: CardOrBack; option: CardMenuOptionKey }) => void;
  onChangeImageSelected: (card: CardOrBack) => void;
  seeTranslation: (choice: { card: CardOrBack }) => void;
  initializedReviewSessionMachine: InitializedReviewSessionMachine;
};

export type FlashcardRendererProps<Card = AnyFlashcard> = FaceProps & {
  card: Card;
  /** This face is the one turned up. */
  isShown: boolean;
  sentences: readonly AnySentence[];
  tags: readonly Tag[];
  /** Which word of a minimal pair is played. */
  correctAnswer?: 1 | 2;
};

/** A card that teaches a word in a sentence, with what was looked up for it. */
export type WithSentence<Card> = Card & {
  sentence?: AnySentence;
  tags: readonly (Tag | undefined)[];
};

export type FlashcardBackRendererProps<Back = AnyFlashcardBack> = FaceProps & {
  back: Back;
  /** The word card that the back belongs to. */
  card: { word_learn_txt: string; word_learn_txt_diacritics?: string };
  /** Another back of the card is in view. */
  outOfFocus: boolean;
};

export type SentenceBackRendererProps<Back> = FlashcardBackRendererProps<Back> & {
  sentence: AnySentence;
  tags: readonly (Tag | undefined)[];
};
