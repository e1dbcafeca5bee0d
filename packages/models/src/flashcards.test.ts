/*
 * Tests the forms of flashcards, backs, sentences, images and premade definitions against shared
 * samples. The helpers vary those samples: one drops a field, one lists the types a guard lets
 * through, and one parses a session with some parts replaced. Comparing parsed data with the input
 * shows not only that a value passes but also which fields survive.
 */
import {
  flashcardBacks,
  flashcards,
  image,
  premadeDefinitions,
  sentences,
  sentenceWord,
  tag,
} from '../samples/flashcards';
import { isWordToSentenceFlashcardBack } from './flashcardBacks';
import {
  FlashcardsForReviewSessionDataSchema,
  isAnyFlashcard,
  isAnyFlashcardOrFlashcardBack,
  isAnyFlashcardsWithBacks,
  isAnyWordRelatedFlashcard,
  validateCreatedFlashcardList,
} from './flashcards';
import { getFlashcardBackTypeIdFromName, getFlashcardTypeIdFromName } from './flashcardTypeIds';
import { isImage } from './images';
import {
  AnyPremadeFlashcardDefinitionSchema,
  isAlphabetFlashcardDefinition,
  isAnyPremadeFlashcardDefinition,
} from './premadeFlashcardDefinitions';
import { isAnySentenceWithSentenceWordFlashcard } from './sentenceFlashcards';

/**
 * Leaves the key out altogether and builds a new object, so the shared samples stay as they are.
 */
const without = (record: object, field: string) =>
  Object.fromEntries(Object.entries(record).filter(([key]) => key !== field));

/**
 * The result is sorted, so expected lists have to be in alphabetical order whatever the order of
 * the samples.
 */
const typesAccepted = (guard: (value: unknown) => boolean) =>
  Object.values(flashcards)
    .filter((flashcard) => guard(flashcard))
    .map(({ type }) => type)
    .sort();

const session = {
  flashcards: Object.values(flashcards),
  sentences: Object.values(sentences),
  tags: [tag],
};
/**
 * Swaps whole parts: with a change of tags alone, the sample flashcards and sentences remain.
 */
const parseSession = (changes: object) =>
  FlashcardsForReviewSessionDataSchema.safeParse({ ...session, ...changes });

test('a review session with every kind of flashcard and sentence arrives without a loss', () => {
  // Makes sure the samples still cover all nineteen types; otherwise the next check could pass
  // with one of them untested.
  expect(Object.keys(flashcards)).toHaveLength(19);
  // Unknown keys are stripped silently, so success alone wouldn't reveal a field that a schema
  // forgot. Comparing the data does.
  expect(parseSession({})).toEqual({ success: true, data: session });
});

test('one faulty record voids the whole session', () => {
  expect(parseSession({ flashcards: [{ ...flashcards.SPELLING, type: 'RIDDLE' }] }).success).toBe(
    false,
  );
  expect(parseSession({ sentences: [without(sentences.special, 'audio_url')] }).success).toBe(
    false,
  );
  expect(parseSession({ tags: [{ id: 'tag' }] }).success).toBe(false);
});

test("a learner's sentence keeps its own fields only when it is of the bootcamp type", () => {
  const { data } = parseSession({
    sentences: [{ ...sentences.bootcamp, sentence_type: 'user_generated' }, sentences.bootcamp],
  });
  // With the other sentence_type the value still passes, but through a form that doesn't know
  // learn_word_txt.
  expect(data?.sentences[0]).not.toHaveProperty('learn_word_txt');
  expect(data?.sentences[1]).toEqual(sentences.bootcamp);
});

test('each flashcard keeps the fields of its own type', () => {
  // WORD_TO_ANY has neither images nor created_by; both are dropped without failing the flashcard.
  const withPictures = { ...flashcards.WORD_TO_ANY, images: [image], created_by: 'user' };
  expect(parseSession({ flashcards: [withPictures] }).data?.flashcards).toEqual([
    flashcards.WORD_TO_ANY,
  ]);
});

// Each row gives a type, fields whose absence must fail and fields whose absence must not. The
// const assertion keeps the names as literals, so type can index the samples.
test.each([
  ['FILL_IN_THE_BLANK', ['sentence_word', 'tag_ids', 'images', 'interval'], ['next_scheduled']],
  ['PIC_TO_WORD', ['created_by', 'word_known_txt'], ['word_entry_id', 'word_ipa_txt']],
  ['WORD_TO_ANY', ['backs', 'word_learn_id'], ['word_known_txt', 'next_scheduled']],
  ['UGC_WORD_TO_SENTENCE', ['sentence_id', 'word_learn_txt'], ['word_known_txt', 'word_root_txt']],
  ['TOPIC_SENTENCE_TO_PIC', ['sentence_audio_url', 'topic_id'], ['next_scheduled']],
  ['ALPHABET', ['letter_learn_txt', 'premade_id', 'images'], ['img_url', 'word_learn_txt_missing']],
  ['STROKE_ORDER', ['img_url', 'word_learn_txt_bold', 'word_learn_txt_missing'], ['notes']],
  ['TONE', ['img_url'], ['tone_numbers']],
  ['PRONOUNCE', ['word_audio_url'], ['img_url']],
  ['WORD_STRESS', ['notes'], ['img_url']],
] as const)('%s needs %p, not %p', (type, required, optional) => {
  // The field is part of the compared pair so that a failed test names it.
  for (const field of required)
    expect([field, isAnyFlashcard(without(flashcards[type], field))]).toEqual([field, false]);
  for (const field of optional) {
    expect([field, isAnyFlashcard(without(flashcards[type], field))]).toEqual([field, true]);
    // Optional allows a missing field, not a null one.
    expect(isAnyFlashcard({ ...flashcards[type], [field]: null })).toBe(false);
  }
});

test("a learner's sentence card takes no picture back", () => {
  const backs = [flashcardBacks.WORD_TO_PIC];
  // The picture back itself is sound, as the next line shows; the two types differ in the backs
  // they take.
  expect(isAnyFlashcard({ ...flashcards.UGC_WORD_TO_SENTENCE, backs })).toBe(false);
  expect(isAnyFlashcard({ ...flashcards.WORD_TO_ANY, backs })).toBe(true);
});

test('groups hold the types they are named for', () => {
  expect(typesAccepted(isAnyFlashcardsWithBacks)).toEqual(['UGC_WORD_TO_SENTENCE', 'WORD_TO_ANY']);
  expect(typesAccepted(isAnySentenceWithSentenceWordFlashcard)).toEqual([
    'FILL_IN_THE_BLANK',
    'FILL_IN_THE_BLANK_ROOT',
    'UGC_FILL_IN_THE_BLANK',
    'UGC_FILL_IN_THE_BLANK_ROOT',
    'UGC_WORD_ORDER',
    'WORD_ORDER',
  ]);
  expect(typesAccepted(isAnyWordRelatedFlashcard)).toEqual([
    'ALPHABET',
    'MISSING_LETTER',
    'PIC_TO_WORD',
    'PRONOUNCE',
    'SPELLING',
    'STROKE_ORDER',
    'TONE',
    'WORD_STRESS',
    'WORD_TO_ANY',
  ]);
});

test('backs are told from flashcards of the same type name', () => {
  expect(Object.values(flashcardBacks).every((back) => isAnyFlashcardOrFlashcardBack(back))).toBe(
    true,
  );
  // The type matches a flashcard form here, so it is the other fields that make the back fail.
  expect(isAnyFlashcard(flashcardBacks.UGC_WORD_TO_SENTENCE)).toBe(false);
  expect(isWordToSentenceFlashcardBack(flashcardBacks.UGC_WORD_TO_SENTENCE)).toBe(false);
});

test('premade definitions are known by a numeric id', () => {
  for (const definition of Object.values(premadeDefinitions)) {
    const delivered = { ...definition, id: 77 };
    expect(AnyPremadeFlashcardDefinitionSchema.parse(delivered)).toEqual(delivered);
    // The same definition with the id as text, which isn't converted to a number.
    expect(isAnyPremadeFlashcardDefinition({ ...definition, id: '77' })).toBe(false);
  }
  expect(isAlphabetFlashcardDefinition(premadeDefinitions.ALPHABET)).toBe(true);
});

test('type names have ids, flashcards and backs each their own', () => {
  expect(getFlashcardTypeIdFromName('UGC_WORD_TO_SENTENCE')).toBe(17);
  expect(getFlashcardBackTypeIdFromName('UGC_WORD_TO_SENTENCE')).toBeNaN();
  expect(getFlashcardBackTypeIdFromName('WORD_TO_PIC')).toBe(1);
  // Names are compared exactly, so lower case finds nothing.
  expect(getFlashcardTypeIdFromName('tone')).toBeNaN();
});

// The last two rows start from the complete sample and spoil one field, so the refusal is due to
// that field.
test.each([
  [{ url: 'a.jpg' }, true],
  [{ thumbnailUrl: 'a.jpg' }, false],
  [{ ...image, source: 'scanner' }, false],
  [{ ...image, deleted_at: 'yesterday' }, false],
])('the image %p passes: %p', (value, expected) => {
  expect(isImage(value)).toBe(expected);
});

test('created flashcards come back as ids alone', () => {
  expect(validateCreatedFlashcardList([{ id: 'a', word: sentenceWord }]).data).toEqual([
    { id: 'a' },
  ]);
  // A single numeric id fails the list; the sound first entry isn't returned on its own.
  expect(validateCreatedFlashcardList([{ id: 'a' }, { id: 2 }]).success).toBe(false);
});
