/*
 * Runs sample learning records through their schemas and guards: lessons, guided learning, words
 * of the day, grammar, videos, feedback, games and chats. Most checks start from a valid record at
 * module level and spread it into a copy with one fault, so a refusal can be traced to that fault.
 * The shared records are never changed, which keeps the tests independent of their order.
 */
import { premadeDefinitions } from '../samples/flashcards';
import {
  GuidedLearningProgressSchema,
  GuidedLearningTaskDefinitionSchema,
  validateGuidedLearningTasksResponse,
} from './guidedLearning';
import { isTheMethodVideo } from './methodVideos';
import { isFeedbackResponsePayloadSchema } from './pronunciationFeedback';
import { isVideoDefinition, PronunciationLessonDataListSchema } from './pronunciationLessons';
import { isQuickChatsScenarioMessage } from './quickChats';
import { isSentenceGrammarExplanationResponse } from './sentenceGrammar';
import { isBotWordGameRecord, isPostNewClueToBotGameResultType } from './wordGame';
import {
  GetRoundsWOTDDataSchema,
  GetYesterdayAndTodayWOTDDataSchema,
} from './wordOfTheDayPayloads';

/**
 * Times are ISO strings and the url is a bare path, as the records are JSON data.
 */
const video = {
  button_txt: 'Watch',
  duration: 4,
  first_view: '2024-03-02T08:15:00.000Z',
  group: 'Vowels',
  id: 1,
  title: 'The five vowels',
  type: 'VIDEO',
  url: 'vowels.mp4',
  watch_order: 1,
};
/**
 * Spreading a premade definition and adding an id turns it into a flashcard of a lesson. This kind
 * of item carries words next to its flashcards.
 */
const spelling = {
  data: {
    flashcards: [{ ...premadeDefinitions.ALPHABET, id: 11 }],
    words: [{ id: 'word-gato', known_txt: 'cat', learn_txt: 'gato' }],
  },
  id: 2,
  last_view: '2024-03-02T08:15:00.000Z',
  name: 'Silent letters',
  type: 'PRONOUNCE',
};
/**
 * Its data has flashcards only, and there is no last_view, so this item also shows that the field
 * may be absent.
 */
const earTraining = {
  data: { flashcards: [{ ...premadeDefinitions.MINIMAL_PAIR, id: 12 }] },
  id: 3,
  name: 'R and RR',
  type: 'EAR_TRAINING',
};

test('pronunciation lessons arrive without a loss, and one faulty item voids them all', () => {
  const lessons = [{ items: [video, spelling, earTraining], lesson_id: 1 }];
  // Parsing strips keys that a zod object doesn't declare, so equality with the input proves that
  // each field used here is declared.
  expect(PronunciationLessonDataListSchema.parse(lessons)).toEqual(lessons);
  expect(isVideoDefinition(video)).toBe(true);

  // The first fault removes a required field. The other two swap the data of the two flashcard
  // items, so that type and data no longer belong together.
  for (const fault of [
    { ...video, button_txt: undefined },
    { ...earTraining, data: spelling.data },
    { ...spelling, data: earTraining.data },
  ]) {
    // The sound lesson stays in front of the faulty one, so the refusal shows that good lessons
    // are not kept on their own.
    const faulty = [...lessons, { items: [fault], lesson_id: 2 }];
    expect(PronunciationLessonDataListSchema.safeParse(faulty).success).toBe(false);
  }
});

/**
 * The smallest base of a task; category and type are added where it is used.
 */
const task = { chapter: 1, id: 'task-1', isAccountLevelTask: false, week: 1 };
const videoTask = {
  ...task,
  category: 'LEARN',
  duration: 3,
  title: 'Why pictures help',
  transcript: 'Hello!',
  type: 'VIDEO',
  videoId: 'video-1',
  videoUrl: 'pictures.mp4',
};

test('guided learning tells video tasks from all others', () => {
  // Holds one task of each kind, so both members of the task union are exercised by a single
  // parse.
  const response = {
    progress: {
      completedChapters: 1,
      currentWeekProgress: 20,
      isLastChapterInCurrentWeek: false,
      totalChapters: 9,
    },
    quote: { chapter: 1, claps: 2, dismissed: false, text: 'Keep going.', week: 1 },
    tasks: [{ ...task, category: 'LEARN', topicId: 'restaurant', type: 'REVIEW' }, videoTask],
  };
  // On failure data would be undefined, so this comparison covers success as well.
  expect(validateGuidedLearningTasksResponse(response).data).toEqual(response);
  // Type 'VIDEO' rules out the non-video member, so the task has nothing to fall back on once the
  // transcript is gone.
  const withoutTranscript = { ...videoTask, transcript: undefined };
  expect(GuidedLearningTaskDefinitionSchema.safeParse(withoutTranscript).success).toBe(false);
});

test('guided learning progress drops what is no language pair', () => {
  // 'sv-SE' is in no language pair. Its entry is dropped while the valid one survives, instead of
  // the whole record being refused.
  const languagesLastCompletedTask = { 'en-US_fr-FR': 'task-1', 'en-US_sv-SE': 'task-2' };
  expect(GuidedLearningProgressSchema.parse({ languagesLastCompletedTask })).toEqual({
    languagesLastCompletedTask: { 'en-US_fr-FR': 'task-1' },
  });
});

test('a word of the day may be missing, but not in part', () => {
  const word = {
    audioUrl: 'gato.mp3',
    day: '2024-03-02',
    knownTxt: 'cat',
    learnTxt: 'gato',
    popularImages: [{ id: 'image-1', isMostPopular: true, url: 'gato.jpg' }],
    round: 2,
    wordId: 'word-gato',
  };
  // Neither day has to be present, so an empty object is a valid answer.
  expect(GetYesterdayAndTodayWOTDDataSchema.parse({})).toEqual({});
  expect(GetRoundsWOTDDataSchema.parse([{ data: [word], round: 2 }])[0]?.data).toEqual([word]);
  // Once today is present it must be whole; a missing round is an error, not a missing word.
  const withoutRound = { today: { ...word, round: undefined } };
  expect(GetYesterdayAndTodayWOTDDataSchema.safeParse(withoutRound).success).toBe(false);
});

const grammarWord = {
  explanation: 'A noun.',
  position: 0,
  postWordPunctuation: '.',
  preWordPunctuation: '',
  text: 'Gatos',
};
/**
 * Wraps a single word in an otherwise valid response, so that only the word decides the outcome.
 */
const grammarWith = (word: object) => ({
  grammar: { sentenceExplanation: 'One word.', sentenceText: 'Gatos.', words: [word] },
  knownText: 'Cats.',
  learnText: 'Gatos.',
});
const methodVideo = { duration: 3, id: 'video-1', title: 'Why pictures help', url: 'pictures.mp4' };
/**
 * Each accuracy entry uses the spoken word itself as its key and a number as its value; the faulty
 * row below gives a string instead.
 */
const feedback = {
  feedbackText: '**Good!**',
  id: 'feedback-1',
  transcription: 'hola',
  wordsAccuracy: [{ hola: 93.5 }],
};
/**
 * The content depends on the role: the user sends text, the assistant an object with a word and
 * its translation.
 */
const game = {
  gameId: 'game-1',
  gameState: 'in_progress',
  gameVersion: 'give_clues',
  langPairCode: 'en-US_es-MX',
  messages: [
    { content: 'It says meow.', role: 'user' },
    { content: { translation: 'cat', word: 'gato' }, role: 'assistant' },
  ],
  startTime: '2024-03-02T08:15:00.000Z',
  userGameDate: '2024-03-02',
  userId: 'user-1',
};
const chatLine = {
  audioGender: 'female',
  audioUrl: 'hola.mp3',
  id: 1,
  knownText: 'Hi!',
  learnText: '¡Hola!',
  order: 1,
  scenarioId: 4,
  speaker: 2,
};

// Each row holds a name for the test title, the guard, a valid record and a faulty one. A guard
// gets a second row for a second fault, since one record with both would not show which of them
// was caught. The two grammar rows pin position to whole numbers from 0 up: 1.5 and -1 both fail.
test.each([
  [
    'isSentenceGrammarExplanationResponse',
    isSentenceGrammarExplanationResponse,
    grammarWith(grammarWord),
    grammarWith({ ...grammarWord, position: 1.5 }),
  ],
  [
    'isSentenceGrammarExplanationResponse',
    isSentenceGrammarExplanationResponse,
    grammarWith(grammarWord),
    grammarWith({ ...grammarWord, position: -1 }),
  ],
  ['isTheMethodVideo', isTheMethodVideo, methodVideo, { ...methodVideo, section: 'more' }],
  [
    'isFeedbackResponsePayloadSchema',
    isFeedbackResponsePayloadSchema,
    feedback,
    { ...feedback, wordsAccuracy: [{ hola: '93' }] },
  ],
  [
    'isBotWordGameRecord',
    isBotWordGameRecord,
    game,
    { ...game, messages: [{ content: { word: 'gato' }, role: 'user' }] },
  ],
  ['isBotWordGameRecord', isBotWordGameRecord, game, { ...game, gameState: 'lost' }],
  [
    'isPostNewClueToBotGameResultType',
    isPostNewClueToBotGameResultType,
    { errorMessage: 'No answer' },
    { response: { word: 'gato' } },
  ],
  [
    'isQuickChatsScenarioMessage',
    isQuickChatsScenarioMessage,
    chatLine,
    { ...chatLine, audioGender: 'other' },
  ],
])('%s accepts a whole record and refuses a faulty one', (_, isOfKind, valid, faulty) => {
  // toBe demands a real boolean, not just a truthy value.
  expect(isOfKind(valid)).toBe(true);
  expect(isOfKind(faulty)).toBe(false);
});
