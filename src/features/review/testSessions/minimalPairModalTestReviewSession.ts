/*
 * A fixed session of four cards, three about the word "Hund" and one that sets "mag" against
 * "mock". `sampleSentence` supplies the sentence and the fields shared by the cards about the dog;
 * the rest is written out. References hold because equal names give equal ids: `idOf('de-DE
 * Hund')` is the very id that the sentence gives to its learn word.
 */
import type { FlashcardsForReviewSessionData } from '@tavrel/models';
import { idOf, sampleSentence, speak, tagOf } from './samples';

const scheduling = { easiness_factor: 2.5, interval: 1, repetition: 1 };

/**
 * The words add up to "Mein Lieblingstier ist der Hund.", with the full stop taking the place of
 * the last space. The tags used here must also stand in the session's `tags`.
 */
const animal = sampleSentence('de-DE', 'My favorite animal is the dog.', 'Hund', [
  ['Mein', 'my'],
  ['Lieblingstier', 'favorite animal', { tag: 'neuter' }],
  ['ist', 'is', { root: 'sein' }],
  ['der', 'the'],
  ['Hund', 'dog', { tag: 'masculine', after: '.', childIndex: 3 }],
]);
/**
 * Two pictures, the sentence's id, the word "Hund" and its tag, spread into each face about the
 * dog.
 */
const dog = animal.onCard('dog', 'dog face');

/** Miss the first card and know the others: both encouraging modals come up. */
export const minimalPairModalTestReviewSession: FlashcardsForReviewSessionData = {
  flashcards: [
    { ...scheduling, ...dog, id: idOf('dog in its place'), type: 'WORD_ORDER' },
    { ...scheduling, ...dog, id: idOf('dog in the blank'), type: 'FILL_IN_THE_BLANK' },
    {
      ...scheduling,
      backs: [{ ...dog, id: idOf('dog on the back'), type: 'WORD_TO_SENTENCE' }],
      id: idOf('the word dog'),
      type: 'WORD_TO_ANY',
      word_audio_url: speak('de-DE', 'Hund'),
      word_ipa_txt: 'hʊnt',
      word_known_txt: 'dog',
      word_learn_gender: 'masculine',
      word_learn_id: idOf('de-DE Hund'),
      word_learn_txt: 'Hund',
    },
    {
      ...scheduling,
      id: idOf('mag and mock'),
      images: [],
      order_in_set: 1,
      premade_id: 1,
      set_id: 2,
      type: 'MINIMAL_PAIR',
      word1_audio_url: speak('de-DE', 'mag'),
      word1_ipa_txt: 'maːk',
      word1_known_txt: '(I) like',
      word1_txt: 'mag',
      word2_audio_url: speak('de-DE', 'mock'),
      word2_ipa_txt: 'mɔk',
      word2_known_txt: '(English)',
      word2_txt: 'mock',
    },
  ],
  sentences: [animal.sentence],
  tags: [tagOf('neuter'), tagOf('masculine')],
};
