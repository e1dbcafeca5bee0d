/*
 * Maps a card and the side that is up to the props of the tools floating over it. A table holds
 * one function for each card type, put together from small builders that each return either a
 * piece of the props or an empty object. Pieces are merged by spreading, so a card with two tools
 * simply joins two of them. Nothing is stored here: the same input gives the same tools.
 */
import type { AnyFlashcardBack, AnySentence } from '@tavrel/models';
import {
  trackFlashcardTextInputDeletedText,
  trackFlashcardTextInputSubmittedText,
} from '#/features/flashcards/card/reviewTrackers';
import { getSentence } from '#/features/flashcards/content/cardWords';
import { getAudioFromFlashcardBack } from '#/features/flashcards/content/getAudioFromFlashcardBack';
import type { SessionFlashcard } from '#/state/reviewSession';
import type { FloatingButtonProps } from './FloatingFlashcardButtons';
import type { FlashcardTextInputSnapshot } from './flashcardTextInputMachine';

/**
 * What every builder receives. The type parameter lets a builder ask for just the card fields that
 * it reads, so one builder serves several card types.
 */
type Given<Card = SessionFlashcard> = {
  card: Card;
  currentBackIndex: number;
  isFront: boolean;
  seenAnswer: boolean;
  sentences: readonly AnySentence[];
  initializedFlashcardTextInputMachine?: FlashcardTextInputSnapshot;
};
type GetProps<Card> = (given: Given<Card>) => FloatingButtonProps;
type CardType = SessionFlashcard['type'];
/**
 * Picks the member of the card union with this type, which gives each table entry its exact card.
 */
type CardOf<Type extends CardType> = Extract<SessionFlashcard, { type: Type }>;

type SpokenWord = { word_audio_url: string; extra_tone_word_audio?: string | null };

const isUrl = (url: string | null | undefined): url is string => Boolean(url);

/**
 * The tone audio comes before the word, and a missing one is dropped: 'tone' and 'word' give both
 * in that order, null and 'word' give only 'word'.
 */
export const getAudioUrlsForPronounce = (card: SpokenWord): string[] =>
  [card.extra_tone_word_audio, card.word_audio_url].filter(isUrl);

/**
 * The front plays the word alone; the extra tone audio is kept for the back.
 */
export const getAudioUrlsForTone = (card: SpokenWord, side: 'FRONT' | 'BACK'): string[] =>
  side === 'FRONT' ? [card.word_audio_url] : getAudioUrlsForPronounce(card);

/**
 * Without a url there is no button at all. The trigger is a value whose change asks the button to
 * play again, as when the side or the shown back changes.
 */
const listen = (url: string | null | undefined, triggerAutoPlayProp?: unknown) =>
  url ? { audioButtonProps: { url, autoPlay: true, triggerAutoPlayProp } } : {};

const listenToAll = (urls: string[]) => ({ multiAudioButtonProps: { urls, autoPlay: true } });

/**
 * Deleting depends on whether the answer was seen, not on the side: a card turned back to its
 * front keeps its recording locked.
 */
const record = ({ isFront, seenAnswer }: Given<unknown>) => ({
  audioRecordingButtonProps: { canDeleteRecording: !seenAnswer, isBack: !isFront },
});

/** Heard by itself on both sides: turning the card says the word again. */
const listenOnBothSides = ({ card, isFront }: Given<{ word_audio_url: string }>) =>
  listen(card.word_audio_url, isFront);

const listenToWordOnBack = ({ card, isFront }: Given<{ word_audio_url?: string | null }>) =>
  isFront ? {} : listen(card.word_audio_url);

const listenToSentenceOnBack = ({ card, isFront, sentences }: Given) =>
  isFront ? {} : listen(getSentence(card, sentences)?.audio_url);

const listenToShownBack = ({
  card,
  currentBackIndex,
  isFront,
  sentences,
}: Given<{ backs: AnyFlashcardBack[] }>) => {
  // The index may point past the list, and then no button is shown.
  const back = card.backs[currentBackIndex];
  if (isFront || !back) return {};
  return listen(getAudioFromFlashcardBack({ back, sentences }), currentBackIndex);
};

/**
 * Both trackers send the expected word along with what the learner typed. The machine is passed on
 * even when undefined, in which case the field renders nothing.
 */
const typeAnswer = ({
  card: { word_learn_txt: learn_txt },
  initializedFlashcardTextInputMachine: machine,
  seenAnswer,
}: Given<{ word_learn_txt: string }>) => ({
  flashcardTextInputButtonProps: {
    canDeleteAnswer: !seenAnswer,
    machine,
    onTrackWritten: (user_text: string) =>
      trackFlashcardTextInputSubmittedText({ learn_txt, user_text }),
    onTrackDeleted: (user_text: string) =>
      trackFlashcardTextInputDeletedText({ learn_txt, user_text }),
  },
});

/**
 * The mapped type demands an entry for each card type, so a new type without one fails to compile.
 */
const tools: { [Type in CardType]: GetProps<CardOf<Type>> } = {
  ALPHABET: record,
  FILL_IN_THE_BLANK: listenToSentenceOnBack,
  FILL_IN_THE_BLANK_ROOT: listenToSentenceOnBack,
  UGC_FILL_IN_THE_BLANK: listenToSentenceOnBack,
  UGC_FILL_IN_THE_BLANK_ROOT: listenToSentenceOnBack,
  MINIMAL_PAIR: ({ card, isFront }) => {
    // Only the front plays, and only if the card carries its pair. A correctAnswer of 1 takes the
    // first word's audio, any other value the second's: 2 gives word2_audio_url.
    if (!isFront || !card.minimalPair) return {};
    const isFirst = card.minimalPair.correctAnswer === 1;
    return listen(isFirst ? card.word1_audio_url : card.word2_audio_url);
  },
  MISSING_LETTER: listenOnBothSides,
  PIC_TO_WORD: listenToWordOnBack,
  // Recording is offered on both sides, the audio only on the back, where it can no longer give
  // the word away.
  PRONOUNCE: (given) => ({
    ...record(given),
    ...(given.isFront ? {} : listenToAll(getAudioUrlsForPronounce(given.card))),
  }),
  SPELLING: (given) => ({ ...listenOnBothSides(given), ...typeAnswer(given) }),
  STROKE_ORDER: () => ({}),
  TONE: ({ card, isFront }) => listenToAll(getAudioUrlsForTone(card, isFront ? 'FRONT' : 'BACK')),
  WORD_ORDER: listenToSentenceOnBack,
  UGC_WORD_ORDER: listenToSentenceOnBack,
  WORD_STRESS: listenToWordOnBack,
  WORD_TO_ANY: listenToShownBack,
  UGC_WORD_TO_SENTENCE: listenToShownBack,
  UGC_WORD_TO_SENTENCE_ROOT: listenToShownBack,
  TOPIC_SENTENCE_TO_PIC: ({ card, isFront }) => (isFront ? {} : listen(card.sentence_audio_url)),
};

/** What floats over a card: it depends on what the card asks, and on the side that is up. */
export const getFloatingButtonPropsForSessionFlashcard = (given: Given): FloatingButtonProps =>
  // The key has chosen the entry for this very card.
  (tools[given.card.type] as GetProps<SessionFlashcard>)(given);
