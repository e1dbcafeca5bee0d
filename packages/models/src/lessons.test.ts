/*
 * Checks that a whole lesson passes the schema unchanged, that one bad data group is enough to
 * reject it, and that its metadata counts activities correctly. The constants at the top are small
 * valid parts; `groups` combines them into data groups and `lessonWith` wraps lists of groups into
 * a lesson, so each test spells out only what differs. One further test pins down which quiz types
 * the vocabulary quiz schema accepts.
 */
import { QuizVocabSchema } from './lessonQuizzes';
import { getLessonMetadata, isLessonSchema, type Lesson, LessonSchema } from './lessons';

const letter = { audioUrl: 'a.mp3', exampleWords: [], phoneticSpelling: 'ah', symbol: 'A' };
const word = {
  audioUrl: 'gato.mp3',
  exampleSentences: [{ sentence: 'El gato duerme.', translation: 'The cat sleeps.' }],
  images: ['gato.jpg'],
  ipa: 'ˈɡato',
  translation: 'cat',
  word: 'gato',
};
const pairWord = {
  audioUrl: 'pero.mp3',
  ipa: 'ˈpeɾo',
  phonemicBreakdown: 'p e ɾ o',
  phoneticSpelling: 'PEH-roh',
  romanizedTransliteration: 'pero',
  translation: 'but',
  word: 'pero',
};
/**
 * Takes any number of words, so that the failing cases below can build pairs of one or three words
 * with the rest of the pair still valid.
 */
const pairOf = (...pair: object[]) => ({
  explanationOfDifferentiationInSoundsInMarkdownFormat: 'One tap or a **trill**.',
  pair,
  tipsOnPronunciationOfEachInMarkdownFormat: 'Tap the tongue once.',
});
const sentence = {
  audioUrl: 'hola.mp3',
  contextOfWhenThisSentenceCanBeUsed: 'When you meet somebody.',
  images: [],
  sentence: 'Hola, ¿qué tal?',
  sentenceGrammarExplanationInMarkdownFormat: 'A set phrase.',
  translation: 'Hi, how are you?',
};
const story = {
  howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat: 'Everyday words.',
  story: [],
  thisStoryReadingComprehensionQuizQuestions: [],
  title: 'El gato',
  titleTranslation: 'The cat',
};

/**
 * The two letter quizzes take different distractors: whole letter objects when guessing a sound,
 * plain strings when guessing a letter.
 */
const groups = [
  { items: [letter], type: 'teachLetter' },
  {
    items: [
      {
        symbol: letter,
        twoOtherSimilarSoundingLettersOrSymbols: [letter],
        type: 'guessSoundFromLetterText',
      },
      {
        symbol: letter,
        twoOtherSimilarSoundingLettersOrSymbols: ['E', 'O'],
        type: 'guessLetterFromSound',
      },
    ],
    type: 'quizLetter',
  },
  { items: [word], type: 'quizVocab' },
  { items: [pairOf(pairWord, pairWord)], type: 'teachMinimalPair' },
  { items: [{ sentence, type: 'listenSoundAndBuildSentence' }], type: 'quizSentence' },
  { items: [{ item: story, type: 'quizStory' }], type: 'quizStoryGroup' },
];

/**
 * Each argument becomes one trainer: an empty array gives a trainer without groups, and no
 * argument gives a lesson without trainers.
 */
const lessonWith = (...dataGroups: object[][]) => ({
  id: 'lesson-1',
  level: 'Beginner',
  summaryDescriptionOfLesson: 'First words',
  title: 'Hola',
  trainers: dataGroups.map((dataGroups, index) => ({
    dataGroups,
    id: `trainer-${index}`,
    summaryDescriptionOfWhatIsBeingTaughtInThisTrainer: 'Words',
    type: 'words',
  })),
});

test('a lesson arrives without a loss', () => {
  // `lessonWith` sets no image, so it is added here to cover the optional field as well.
  const lesson = { ...lessonWith(groups), image: 'lesson.jpg' };
  // Zod objects drop undeclared keys by default, so a successful parse could still lose data;
  // comparing the output with the input catches that.
  expect(LessonSchema.parse(lesson)).toEqual(lesson);
});

test.each([
  ['a pair of one word', { items: [pairOf(pairWord)], type: 'teachMinimalPair' }],
  [
    'a pair of three words',
    { items: [pairOf(pairWord, pairWord, pairWord)], type: 'teachMinimalPair' },
  ],
  [
    'a word without translation',
    { items: [{ ...word, translation: undefined }], type: 'teachVocab' },
  ],
  [
    'a letter without spelling',
    { items: [{ ...letter, phoneticSpelling: undefined }], type: 'teachLetter' },
  ],
  ['quizzes for words', { items: [{ type: 'sortWordParts', word }], type: 'quizVocab' }],
  ['an unknown activity', { items: [], type: 'quizStory' }],
])('%s voids the whole lesson', (_, group) => {
  // The valid `groups` come first, so only the appended group can cause the rejection.
  expect(isLessonSchema(lessonWith([...groups, group]))).toBe(false);
});

test("pronouncing a word is not one of the player's own word quizzes", () => {
  expect(QuizVocabSchema.safeParse({ type: 'sortWordParts', word }).success).toBe(true);
  expect(QuizVocabSchema.safeParse({ type: 'testWordPronunciation', word }).success).toBe(false);
});

test('metadata counts the activities of all trainers', () => {
  // The trainers hold 3, 0 and 2 groups, which gives the 5 expected below.
  const lesson = lessonWith(groups.slice(0, 3), [], groups.slice(0, 2)) as Lesson;
  // The strict comparison also fails on a key that is present but undefined, so `image` has to be
  // absent altogether.
  expect(getLessonMetadata(lesson)).toStrictEqual({
    id: 'lesson-1',
    level: 'Beginner',
    summaryDescriptionOfLesson: 'First words',
    title: 'Hola',
    totalActivities: 5,
  });
  expect(getLessonMetadata(lessonWith() as Lesson).totalActivities).toBe(0);
});
