/*
 * Tests the guards and validators for stored flashcards and backs, pages of words, custom
 * sentences, review statistics and scheduling info. The fixtures at the top are built once and
 * shared; the tests spread them into new objects and change a field, so that a refusal can be put
 * down to that field. Setting a field to undefined stands for leaving it out.
 */
import { premadeDefinitions, sentences, sentenceWord, srsInfo } from '../samples/flashcards';
import { validateBasicFlashcardInfoList } from './basicFlashcardInfoList';
import { isCreateCustomSentenceFlashcardsRequestData } from './customSentences';
import {
  CoalescedFlashcardSchedulingInfoSchema,
  isFlashcardInfoForSchedulingSchema,
} from './flashcardScheduling';
import {
  isMyFlashcardBackEntryInfo,
  isMyFlashcardEntryInfo,
  validateMyFlashcardEntries,
} from './myFlashcards';
import { isReviewCompletionStatsDataSchema } from './reviewStatistics';

const word = { id: 'learn-gato', txt: 'gato' };
const wordEntry = { id: 'entry-gato', knownText: 'cat', text: 'gato', word };
const customTranslation = { id: 'own-gato', known_txt: 'kitty', learn_txt: 'gato' };
const storedSentenceWord = { ...sentenceWord, tags: ['masculine'] };

const storedBack = {
  flashcardId: 'flashcard-1',
  id: 'back-1',
  sentenceWord: storedSentenceWord,
  typeName: 'UGC_WORD_TO_SENTENCE',
  word: { ...word, specialWord: { audioUrl: 'gato.mp3', ipa: 'ˈɡato', knownText: 'cat' } },
};

const storedEntry = {
  backs: [storedBack],
  bootcampSentence: sentences.bootcamp,
  createdAt: '2024-03-02',
  customTranslation,
  id: 'flashcard-1',
  typeName: 'WORD_TO_ANY',
  updatedAt: '2024-03-02',
  wordEntry,
};

// Both refused names are valid on the other side: WORD_TO_PIC belongs to backs and PIC_TO_WORD to
// flashcards.
test('a stored flashcard names types of its own kind and tags as texts', () => {
  expect(isMyFlashcardEntryInfo(storedEntry)).toBe(true);
  expect(isMyFlashcardEntryInfo({ ...storedEntry, typeName: 'WORD_TO_PIC' })).toBe(false);
  expect(isMyFlashcardBackEntryInfo({ ...storedBack, typeName: 'PIC_TO_WORD' })).toBe(false);
  // Only the tags differ from the accepted back: the sample's own sentence word doesn't have them
  // as texts.
  expect(isMyFlashcardBackEntryInfo({ ...storedBack, sentenceWord })).toBe(false);
  expect(
    isMyFlashcardBackEntryInfo({
      ...storedBack,
      sentenceWord: { ...storedSentenceWord, sentence_id: undefined },
    }),
  ).toBe(false);
});

test("a page of the learner's words may be empty but holds no faulty word", () => {
  const entry = { flashcardIds: ['flashcard-1'], id: 'a', knownText: ['cat'], learnText: 'gato' };
  expect(validateMyFlashcardEntries([]).success).toBe(true);
  expect(validateMyFlashcardEntries([entry]).data).toEqual([entry]);
  // A knownText given as a string instead of a list fails the page, though the first entry is
  // sound.
  expect(validateMyFlashcardEntries([entry, { ...entry, knownText: 'cat' }]).success).toBe(false);
});

// An empty string is still a string, so an empty learnWord passes while undefined fails; images
// may be empty but not absent.
test('a sentence of their own needs its word, which may be empty, and a list of pictures', () => {
  const sentence = { knownSentence: 'Hi.', knownWord: '', learnSentence: 'Hola.', learnWord: '' };
  expect(isCreateCustomSentenceFlashcardsRequestData({ images: [], sentence })).toBe(true);
  expect(isCreateCustomSentenceFlashcardsRequestData({ sentence })).toBe(false);
  expect(
    isCreateCustomSentenceFlashcardsRequestData({
      images: [],
      sentence: { ...sentence, learnWord: undefined },
    }),
  ).toBe(false);
});

test('review statistics need the time of completion', () => {
  const stats = { answeredCorrectFlashcards: 8, totalFlashcards: 10 };
  expect(isReviewCompletionStatsDataSchema(stats)).toBe(false);
  expect(isReviewCompletionStatsDataSchema({ ...stats, completedAt: '2024-03-02' })).toBe(true);
});

test('scheduling info carries the content a flashcard was made from', () => {
  const info = { ...srsInfo, id: 'flashcard-1', typeName: 'WORD_TO_ANY' };
  expect(validateBasicFlashcardInfoList([info]).data).toEqual([info]);
  // WORD_TO_PIC names a back, so the second record fails and takes the list with it.
  expect(validateBasicFlashcardInfoList([info, { ...info, typeName: 'WORD_TO_PIC' }]).success).toBe(
    false,
  );

  const premadeFlashcard = { ...premadeDefinitions.TONE, id: 77 };
  const full = { ...info, backs: [], created_at: '2024-03-02', premadeFlashcard, wordEntry };
  expect(isFlashcardInfoForSchedulingSchema(full)).toBe(true);
  // An empty list of backs has just passed; without the key the same value fails.
  expect(isFlashcardInfoForSchedulingSchema({ ...full, backs: undefined })).toBe(false);

  const coalesced = {
    ...info,
    created_at: '2024-03-02',
    customTranslations: [customTranslation],
    extendedWords: [],
    rawWords: ['gato'],
    sentenceWords: [sentenceWord],
    topicSentences: [],
    wordEntries: [wordEntry],
    words: [word],
  };
  // The entry went in with a nested word. The coalesced form has word entries without one, so
  // parsing strips the key instead of failing.
  expect(CoalescedFlashcardSchedulingInfoSchema.parse(coalesced).wordEntries).toEqual([
    { id: 'entry-gato', knownText: 'cat', text: 'gato' },
  ]);
  // The lists aren't optional here: a flashcard without raw words still needs an empty rawWords.
  expect(
    CoalescedFlashcardSchedulingInfoSchema.safeParse({ ...coalesced, rawWords: undefined }).success,
  ).toBe(false);
});
