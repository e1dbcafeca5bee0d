/*
 * Checks the helpers that read words, texts, tags, pictures and kinds out of flashcards. The tests
 * start from the shared sample cards and two made-up sentences, one ready-made and one written by
 * the learner, and change single fields to reach the edge cases. The fixtures are never modified,
 * since change makes a copy, so the order of the tests does not matter.
 */
import type { AnyFlashcard, AnyFlashcardBack, AnySentence } from '@tavrel/models';
import { flashcardBacks, flashcards, image, sentenceWord } from '@tavrel/models/samples/flashcards';
import { getBackImages, getFrontAndBackImages, updateImagesIfRelatedToWord } from './cardImages';
import {
  isFlashcardOrBackCustomSentenceCreatedByUser,
  isFlashcardOrBackSpecialWord,
} from './cardKinds';
import { getTags, getWordReading, getWordText, toWordPairItem } from './cardTexts';
import { getHintSentenceWord, getSentenceWord, getWordFromFlashcard } from './cardWords';

/**
 * Typed as never so that a sample fits any parameter without a cast at each call; the compiler
 * will not notice a card of the wrong kind here.
 */
const cards = flashcards as unknown as Record<AnyFlashcard['type'], never>;
const backs = flashcardBacks as unknown as Record<AnyFlashcardBack['type'], never>;
/**
 * Copies only the top level: nested lists such as backs are shared with the sample unless they are
 * replaced.
 */
const change = (card: object, fields: object) => ({ ...card, ...fields }) as never;

/**
 * 'El' has no child_index and serves as the hint; the second word keeps the sample's id and gains
 * a reading, which the test of readings looks for, and the mark of a special word.
 */
const words = [
  { ...sentenceWord, id: 'word-el', learn_txt: 'El', child_index: undefined },
  { ...sentenceWord, reading: 'ga-to', is_625_word: true },
];
const sentence = {
  audio_url: 'cat.mp3',
  id: 'sentence-cat',
  is_special_word_sentence: true,
  known_txt: 'The cat',
  learn_txt: 'El gato',
  sentence_type: 'special',
  sentence_words: words,
  vulgar: false,
} as unknown as AnySentence;
/**
 * Same id and words as the sentence above, but marked as the learner's own. The taught word is
 * given as 'GATO' in capitals, unlike the text, and a word without a child_index gets 7.
 */
const ownSentence = {
  ...sentence,
  created_at: '2024-01-01',
  is_created_by_user: true,
  is_special_word_sentence: false,
  is_ugc: true,
  known_word_txt: 'cat',
  learn_word_txt: 'GATO',
  sentence_type: 'user_generated',
  sentence_words: words.map((word) => ({ ...word, child_index: word.child_index ?? 7 })),
} as unknown as AnySentence;

test('the word and its hint come from the sentence of the card', () => {
  expect(getSentenceWord(cards.FILL_IN_THE_BLANK, sentence)?.id).toBe('sentence-word-cat');
  expect(getHintSentenceWord(cards.FILL_IN_THE_BLANK, sentence)?.id).toBe('word-el');
  // A learner's own sentence names its word, whatever its capitals.
  expect(getSentenceWord(cards.UGC_WORD_ORDER, ownSentence)?.id).toBe('sentence-word-cat');
  // 'perro' does not occur in the sentence, so there is no word to find a hint for.
  const unknown = { ...ownSentence, learn_word_txt: 'perro' } as AnySentence;
  expect(getHintSentenceWord(cards.UGC_WORD_ORDER, unknown)).toBeUndefined();
  // A child_index of 9 points past the end of a sentence of one word; the result must be undefined
  // and not an error.
  const beyond = { ...sentence, sentence_words: [change(words[1]!, { child_index: 9 })] };
  expect(getHintSentenceWord(cards.WORD_ORDER, beyond as AnySentence)).toBeUndefined();
});

test('each kind of card names what it teaches', () => {
  const wordOf = (card: never) => getWordFromFlashcard(card, sentence);
  expect(wordOf(cards.MINIMAL_PAIR)).toBeUndefined();
  expect(wordOf(cards.FILL_IN_THE_BLANK)?.id).toBe('sentence-word-cat');
  expect(wordOf(cards.PIC_TO_WORD)).toEqual({ id: 'entry-gato', knownText: 'cat', text: 'gato' });
  // With an empty word_entry_id the word is no longer an entry: its id becomes 'learn-gato', and
  // an empty known text stays an empty string.
  const plain = change(cards.PIC_TO_WORD, { word_entry_id: '', word_known_txt: '' });
  expect(wordOf(plain)).toMatchObject({ id: 'learn-gato', known_txt: '', is_special_word: false });

  expect(getWordText(cards.MINIMAL_PAIR, [sentence])).toBeUndefined();
  expect(getWordText(cards.WORD_ORDER, [sentence])).toBe('gato');
  expect(toWordPairItem(cards.MINIMAL_PAIR)).toMatch(/^\S+ \/ \S+$/);
});

// The same card reads 'ga-to' when its back is WORD_TO_SENTENCE, taking the reading from the
// sentence's word, and falls back to 'gato' for WORD_TO_SENTENCE_ROOT.
test('the reading of a word card is that of its first sentence, if it begins with one', () => {
  const withBacks = (...list: never[]) => change(cards.WORD_TO_ANY, { backs: list });
  const read = (card: never) => getWordReading(card, [sentence]);
  expect(read(withBacks(backs.WORD_TO_SENTENCE))).toBe('ga-to');
  expect(read(withBacks(backs.WORD_TO_SENTENCE_ROOT))).toBe('gato');
});

// The result follows tag_ids, one place for each id. Of two tags with the id 'a' the later one
// wins, and the unknown 'b' gives undefined.
test('a tag that is not known leaves its place empty', () => {
  const card = change(cards.WORD_ORDER, { tag_ids: ['a', 'b'] });
  const tags = [
    { id: 'a', text: 'old' },
    { id: 'a', text: 'new' },
  ];
  expect(getTags(card, tags)).toEqual([{ id: 'a', text: 'new' }, undefined]);
});

test('a letter shows four pictures at most, the helping ones last and none twice', () => {
  const images = [1, 2, 3, 4, 5, 6].map((number) => ({ url: `${number}` }));
  const letter = (fields: object) => change(cards.ALPHABET, { images, ...fields });
  const urls = (list: { url: string }[]) => list.map(({ url }) => url).join(' ');
  // Two helping pictures leave room for two of the six on the back. Front and back together list
  // all six once, followed by the helping ones, because the repeated 1 and 2 are dropped.
  const both = letter({ img_url_mnemonic: 'm', img_url_handwriting: 'h' });
  expect(urls(getBackImages(both))).toBe('1 2 m h');
  expect(urls(getFrontAndBackImages(both))).toBe('1 2 3 4 5 6 m h');
  // An empty address and a missing one both count as no picture, so all four places go to the
  // learner's images.
  const none = letter({ img_url_mnemonic: '', img_url_handwriting: undefined });
  expect(urls(getBackImages(none))).toBe('1 2 3 4');
});

test('new pictures of a word reach only the backs that teach it', () => {
  // Its sentence is not in the list that is passed, so no word is found for this back and it keeps
  // its old picture.
  const other = change(backs.WORD_TO_SENTENCE, { id: 'other', sentence_id: 'elsewhere' });
  const card = change(cards.WORD_TO_ANY, { backs: [backs.WORD_TO_PIC, other] });
  const word = { id: 'entry-gato', knownText: 'cat', text: 'gato' };
  const updated = updateImagesIfRelatedToWord(card, [{ url: 'new' }], word, [sentence]);
  expect(getFrontAndBackImages(updated)).toEqual([{ url: 'new' }, image]);
});

// A sentence card is judged by the word in its sentence, a picture back by who created it;
// changing created_by alone is enough to turn the answer to false.
test('special words and own sentences are told apart from the rest', () => {
  const isSpecial = (flashcardOrBack: never) =>
    isFlashcardOrBackSpecialWord({ flashcardOrBack, sentences: [sentence] });
  expect(isSpecial(cards.WORD_ORDER)).toBe(true);
  expect(isSpecial(backs.WORD_TO_PIC)).toBe(true);
  expect(isSpecial(change(backs.WORD_TO_PIC, { created_by: 'user' }))).toBe(false);
  expect(isSpecial(cards.UGC_WORD_ORDER)).toBe(false);

  const isOwn = (flashcardOrBack: never) =>
    isFlashcardOrBackCustomSentenceCreatedByUser({ flashcardOrBack, sentences: [ownSentence] });
  expect(isOwn(cards.UGC_WORD_ORDER)).toBe(true);
  expect(isOwn(backs.UGC_WORD_TO_SENTENCE)).toBe(false);
});
