/*
 * Tests how the sentence kinds are told apart and which fields survive parsing, for special,
 * non-special, bootcamp and topic sentences. Most cases take a valid sample, replace one field and
 * expect a refusal, so the samples must stay valid for a refusal to mean anything. Boolean guards
 * show what is accepted; the list validators and `parse` also show what is left in the data.
 */
import { sentences, sentenceWord } from '../samples/flashcards';
import { isAnySentence, validateAnySentencesList } from './anySentence';
import {
  BasicBootcampSentenceWithFlashcardsCountSchema,
  isBasicBootcampSentence,
  isBootcampSentence,
  isBootcampSentenceWithFlashcardsCount,
} from './bootcampSentences';
import {
  isNonSpecialSentence,
  isNonSpecialSentenceWithSentenceWordStatusSchema,
  isSentenceType,
  isSpecialSentence,
} from './sentences';
import {
  TopicSentenceWithFlashcardsCount,
  validateTopicSentencesWithFlashcardsCountList,
  validateTopicsList,
} from './topicSentences';

const { special, nonSpecial, bootcamp } = sentences;

// Each row pairs a guard and a valid sentence with one fault. The last two rows unset `tags` and
// `child_index`, which `SentenceWordSchema` itself leaves optional: a bootcamp sentence is
// stricter about its words.
test.each([
  ['special', isSpecialSentence, special, { is_ugc: true }],
  ['special', isSpecialSentence, special, { sentence_type: 'non_special' }],
  ['non-special', isNonSpecialSentence, nonSpecial, { is_ugc: false }],
  ['bootcamp', isBasicBootcampSentence, bootcamp, { is_ugc: false }],
  ['bootcamp', isBasicBootcampSentence, bootcamp, { is_ugc: undefined }],
  [
    'bootcamp',
    isBootcampSentence,
    bootcamp,
    { sentence_words: [{ ...sentenceWord, tags: undefined }] },
  ],
  [
    'bootcamp',
    isBootcampSentence,
    bootcamp,
    { sentence_words: [{ ...sentenceWord, child_index: undefined }] },
  ],
])('a %s sentence keeps to its kind', (_, isOfKind, sentence, fault) => {
  // Proves the sample valid first, so the refusal on the next line can only come from the fault.
  expect(isOfKind(sentence)).toBe(true);
  // `fault` is spread last, so its value replaces the sample's.
  expect(isOfKind({ ...sentence, ...fault })).toBe(false);
});

test('only bootcamp sentences must say who wrote them', () => {
  expect(isSpecialSentence({ ...special, is_ugc: undefined })).toBe(true);
  expect(isNonSpecialSentence({ ...nonSpecial, is_ugc: undefined })).toBe(true);
});

test('any sentence keeps the fields of the first kind that takes it', () => {
  // Has all the fields of the bootcamp sample, but a `sentence_type` that belongs to another kind.
  const written = { ...bootcamp, sentence_type: 'user_generated' };
  const result = validateAnySentencesList([special, written, bootcamp]);

  expect(result.data?.[1]).toMatchObject({ id: written.id, sentence_type: 'user_generated' });
  // These fields are gone from the second result because the schema that took it doesn't know
  // them. The third, the unchanged bootcamp sentence, keeps them, which shows that the loss comes
  // from the chosen kind and not from the list.
  for (const field of ['created_at', 'dictionary_form', 'flashcards', 'learn_word_txt']) {
    expect(result.data?.[1]).not.toHaveProperty(field);
    expect(result.data?.[2]).toHaveProperty(field);
  }
  expect(isAnySentence({ ...bootcamp, sentence_type: 'other' })).toBe(false);
});

test('a count of flashcards stands in place of the flashcards in the basic form only', () => {
  // Holds both the flashcards and their count: the full form accepts the two together, while
  // parsing with the basic form drops the list.
  const counted = { ...bootcamp, flashcardsCount: 2 };
  expect(isBootcampSentenceWithFlashcardsCount(counted)).toBe(true);
  expect(BasicBootcampSentenceWithFlashcardsCountSchema.parse(counted)).not.toHaveProperty(
    'flashcards',
  );
});

test("a learner's status of a word needs all four marks", () => {
  const status = {
    marked_known: false,
    marked_skipped: false,
    root_word_card_exists: true,
    sentence_word_card_exists: false,
  };
  // Replaces the sample's words with a single one, so the verdict depends on that word.
  const withWord = (word: object) => ({ ...nonSpecial, sentence_words: [word] });
  const isWithStatus = isNonSpecialSentenceWithSentenceWordStatusSchema;
  expect(isWithStatus(withWord({ ...sentenceWord, ...status }))).toBe(true);
  expect(isWithStatus(withWord({ ...sentenceWord, ...status, marked_known: undefined }))).toBe(
    false,
  );
});

test('topics are known by id, their sentences by topic', () => {
  const sentence = {
    audioUrl: 'menu.mp3',
    createdFlashcards: 2,
    id: 'sentence-menu',
    knownTxt: 'The menu, please.',
    learnTxt: 'La carta, por favor.',
    topicId: 'restaurant',
  };
  expect(validateTopicsList(['restaurant']).success).toBe(true);
  expect(validateTopicsList([{ id: 'restaurant' }]).success).toBe(false);
  // Comparing `data` with the input shows that no field was dropped in parsing.
  expect(validateTopicSentencesWithFlashcardsCountList([sentence]).data).toEqual([sentence]);
  // Called as a guard here, whatever its name suggests. It accepts a sentence whose count is
  // missing.
  expect(TopicSentenceWithFlashcardsCount({ ...sentence, createdFlashcards: undefined })).toBe(
    true,
  );
});

test('sentence types are matched exactly', () => {
  // The arrow passes on `type` alone. `map` would otherwise hand its index to the guard as a
  // second argument, the place of the logging flag.
  expect(['bootcamp', 'Bootcamp', 'ugc', 5].map((type) => isSentenceType(type))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
