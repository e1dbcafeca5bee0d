/*
 * Builds two review sessions out of fixed data: one from a JSON asset, the other put together here
 * around a single German sentence. Both take the same path: `locateMedia` makes the media paths
 * absolute, then `toReviewSession` joins the data with the language into a record. Cards, words,
 * tags and the sentence refer to one another by ids made from plain numbers, so a number changed
 * in one place must change wherever it is repeated.
 */
import type { FlashcardsForReviewSessionData, LanguageModule } from '@tavrel/models';
import { buildSettings } from '#/platform/buildSettings';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import oneOfEachType from './assets/testSession.json';
import { toReviewSession } from './reviewSessionRecord';

/** The fixtures name their sound and pictures below "/media", wherever that is today. */
const locateMedia = (data: object): FlashcardsForReviewSessionData =>
  JSON.parse(JSON.stringify(data).replaceAll('"/media/', `"${buildSettings.MEDIA_BUCKET_URL}/`));

/**
 * Fills the last group of the id up to 12 digits: 7 becomes 000000000007. Different things need
 * different numbers; the sentence words alone take 10–14, 20–24, 30–34 and 40–44.
 */
const idOf = (number: number) => `5d1c7a60-3b52-4e0f-8a41-${String(number).padStart(12, '0')}`;
/**
 * The path has to start with "/media/", since `locateMedia` replaces that prefix only right after
 * an opening quote. Encoding turns the spaces of a sentence into %20.
 */
const speak = (text: string) => `/media/speech/de-DE/${encodeURIComponent(text)}`;

const SENTENCE_ID = idOf(1);
const masculine = { id: idOf(2), text: 'masculine' };
const neuter = { id: idOf(3), text: 'neuter' };
const images = [
  { url: '/media/pictures/dog.0.svg', private: false },
  { url: '/media/pictures/dog-face.3.svg', private: false },
];
const scheduling = { easiness_factor: 2.5, interval: 1, repetition: 1 };

/**
 * Each word is spread last, so what it states wins over the defaults: "Mein" has the root "mein",
 * while "der" keeps its own text as root. Ids follow the position: "Hund", at index 4, gets 14,
 * 24, 34 and 44. The spaces and the final full stop in `post_learn_txt` make the words add up to
 * the sentence's `learn_txt`.
 */
const sentenceWords = [
  { known_txt: 'my', learn_txt: 'Mein', root_txt: 'mein' },
  { known_txt: 'favorite animal', learn_txt: 'Lieblingstier', tags: [neuter] },
  { known_txt: 'is', learn_txt: 'ist', root_txt: 'sein' },
  { known_txt: 'the', learn_txt: 'der' },
  { known_txt: 'dog', learn_txt: 'Hund', tags: [masculine], abstract: false, child_index: 3 },
].map((word, index) => ({
  abstract: true,
  id: idOf(10 + index),
  known_word_id: idOf(20 + index),
  learn_word_id: idOf(30 + index),
  post_learn_txt: word.learn_txt === 'Hund' ? '.' : ' ',
  pre_learn_txt: '',
  root_txt: word.learn_txt,
  root_word_id: idOf(40 + index),
  sentence_id: SENTENCE_ID,
  sentence_order: index,
  tags: [],
  vulgar: false,
  ...word,
}));

/**
 * Index 4 is "Hund". A word put in before it would shift this index and also the `idOf(34)` by
 * which the WORD_TO_ANY card names the same learn word.
 */
const dogInSentence = {
  images,
  sentence_id: SENTENCE_ID,
  sentence_word: sentenceWords[4],
  tag_ids: [masculine.id],
};

/** Miss the first card and know the others: both encouraging modals come up. */
const modalsSession = {
  flashcards: [
    { ...scheduling, ...dogInSentence, id: idOf(50), type: 'WORD_ORDER' },
    { ...scheduling, ...dogInSentence, id: idOf(51), type: 'FILL_IN_THE_BLANK' },
    {
      ...scheduling,
      backs: [{ ...dogInSentence, id: idOf(60), type: 'WORD_TO_SENTENCE' }],
      id: idOf(52),
      type: 'WORD_TO_ANY',
      word_audio_url: speak('Hund'),
      word_ipa_txt: 'hʊnt',
      word_known_txt: 'dog',
      word_learn_gender: 'masculine',
      word_learn_id: idOf(34),
      word_learn_txt: 'Hund',
    },
    {
      ...scheduling,
      id: idOf(53),
      images: [],
      order_in_set: 1,
      premade_id: 1,
      set_id: 2,
      type: 'MINIMAL_PAIR',
      word1_audio_url: speak('mag'),
      word1_ipa_txt: 'maːk',
      word1_known_txt: '(I) like',
      word1_txt: 'mag',
      word2_audio_url: speak('mock'),
      word2_ipa_txt: 'mɔk',
      word2_known_txt: '(English)',
      word2_txt: 'mock',
    },
  ],
  sentences: [
    {
      audio_url: speak('Mein Lieblingstier ist der Hund.'),
      difficulty: 'easy',
      id: SENTENCE_ID,
      is_special_word_sentence: true,
      known_txt: 'My favorite animal is the dog.',
      learn_txt: 'Mein Lieblingstier ist der Hund.',
      sentence_type: 'tavrel_ombrin',
      sentence_words: sentenceWords,
      special_word: 'hund',
      special_word_gender: 'masculine',
      vulgar: false,
    },
  ],
  tags: [neuter, masculine],
};

/** A card of each type. */
export const getTestReviewSession = (language: LanguageModule): ReviewSessionRecord =>
  toReviewSession(language, locateMedia(oneOfEachType));

/**
 * The paths are replaced in a serialized copy, so `modalsSession` keeps its relative ones and can
 * be used again.
 */
export const getMinimalPairModalTestReviewSession = (
  language: LanguageModule,
): ReviewSessionRecord => toReviewSession(language, locateMedia(modalsSession));
