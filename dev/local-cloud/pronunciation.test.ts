/*
 * Checks the pronunciation lessons of the language pairs: their shape, their videos, the progress
 * through them and the sound of what they have spoken. The lessons are read through the API as a
 * learner gets them, while the last two tests take words and letters from the content itself and
 * measure the recordings made for them. Those two make many recordings one after another, hence
 * their long time limits.
 */
import {
  getLearnLanguage,
  isPronunciationLessonDataList,
  type LanguagePairCode,
  languagePairCodes,
  type PronunciationInteractiveTask,
  type PronunciationLessonData,
} from '@tavrel/models';
import { getContent } from './learning/languageContent';
import { soundsAlike } from './media/compareRecordings';
import { SAMPLE_RATE } from './media/speechFeatures';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const startLearner = async (pair: LanguagePairCode) => {
  const { token } = await cloud.signUp();
  const call = (path: string, body?: object) =>
    cloud.call(`/api/v1/${pair}${path}`, { token, body: body as Record<string, unknown> });
  return {
    call,
    listLessons: async (): Promise<PronunciationLessonData[]> =>
      (await call('/pronunciation_lessons')).body.data,
  };
};

const listTasks = (lessons: PronunciationLessonData[]) =>
  lessons.flatMap(({ items }) =>
    items.filter((item): item is PronunciationInteractiveTask => item.type !== 'VIDEO'),
  );

test.each(languagePairCodes)(
  '%s: the app reads the lessons, and no two share an id',
  async (pair) => {
    const { listLessons } = await startLearner(pair);
    const lessons = await listLessons();
    expect(isPronunciationLessonDataList(lessons)).toBe(true);
    const ids = lessons.flatMap(({ items }) => items.map(({ id }) => id));
    // Videos and tasks of all lessons share one range of ids; a set smaller than the list means a
    // duplicate.
    expect(new Set(ids).size).toBe(ids.length);
    for (const item of lessons.flatMap(({ items }) => items)) {
      if (item.type !== 'VIDEO') continue;
      const { headers, status } = await cloud.call(new URL(item.url).pathname);
      // The address is part of the comparison so that a failure shows which video is missing.
      expect([item.url, status, headers.get('content-type')]).toEqual([item.url, 200, 'video/mp4']);
    }
    for (const task of listTasks(lessons)) {
      if (task.type !== 'PRONOUNCE') continue;
      const taught = task.data.flashcards.map(({ word_learn_id }) => word_learn_id);
      // A task may ask for no word that is not on one of its own flashcards.
      expect(task.data.words.filter(({ id }) => !taught.includes(id))).toEqual([]);
    }
  },
);

test('a task is done once its flashcards are made, until the language is begun anew', async () => {
  const { call, listLessons } = await startLearner('en-US_es-MX');
  // A task counts as done when it has a last_view.
  const getDone = async () =>
    listTasks(await listLessons()).flatMap(({ id, last_view }) => (last_view ? [id] : []));
  expect(await getDone()).toEqual([]);
  expect((await call('/flashcards/flashcard_set/2', {})).status).toBe(200);
  expect((await call('/flashcards/flashcard_set/7777', {})).status).toBe(404);
  expect((await call('/videos/7777/view', {})).status).toBe(404);
  // Making flashcard set 2 completes the task with the same id, and the two unknown ids have
  // marked nothing.
  expect(await getDone()).toEqual([2]);
  const { data } = (await call('/pronunciation_flashcards_progress')).body;
  expect(data.addedEarTrainingFlashcards).toBe(4);
  await call('/user/resetdata', { userLanguagePreferences: {} });
  expect(await getDone()).toEqual([]);
});

/** The recording as it is measured: 16,000 samples a second. */
const toSamples = (wave: Buffer) => {
  // In a WAV file with the usual header of 44 bytes, the sample rate stands at byte 24. From
  // 22,050 a second, the step is about 1.378.
  const step = wave.readUInt32LE(24) / SAMPLE_RATE;
  // One sample is left out at the end because each result also reads the one after its place.
  return Float32Array.from(
    { length: Math.floor((wave.length - 44) / 2 / step) - 1 },
    (_, index) => {
      const place = 44 + 2 * Math.floor(index * step);
      const part = (index * step) % 1;
      // Mixes two neighbours by distance: with a step of 1.378, result 1 takes 62% of sample 1 and
      // 38% of sample 2. Dividing by 0x8000 brings 16-bit values into the range from -1 to 1.
      return (wave.readInt16LE(place) * (1 - part) + wave.readInt16LE(place + 2) * part) / 0x8000;
    },
  );
};

test('the two words of each pair can be told apart by ear', async () => {
  // The fourth entry of a word, where there is one, is spoken in place of its text. Cards without
  // words are passed over.
  const pairs = languagePairCodes.flatMap((pair) =>
    getContent(pair).pronunciationSets.flatMap(({ cards }) =>
      cards.flatMap(({ words }) =>
        words ? [{ pair, words: words.map(([text, , , spoken = text]) => spoken) }] : [],
      ),
    ),
  );
  const speak = async (pair: LanguagePairCode, text = '') => {
    const path = `/media/speech/${getLearnLanguage(pair)}/${encodeURIComponent(text)}`;
    return toSamples((await cloud.call(path)).body);
  };
  const isAlike = async (pair: LanguagePairCode, [first, second]: string[]) =>
    soundsAlike(await speak(pair, first), await speak(pair, second));
  const alike: string[][] = [];
  for (const { pair, words } of pairs) if (await isAlike(pair, words)) alike.push(words);
  // Without this, an empty list would pass the test unheard.
  expect(pairs.length).toBeGreaterThan(40);
  expect(alike).toEqual([]);
  // Two recordings are never the same to the byte, though these words are said alike.
  expect(await isAlike('en-US_ru-RU', ['луг', 'лук'])).toBe(true);
}, 240_000);

test('letters are heard as a sound: neither cut off nor spelled out', async () => {
  const letters = languagePairCodes.flatMap((pair) =>
    getContent(pair).pronunciationSets.flatMap(({ cards, lesson }) =>
      cards.flatMap(({ letter, letterSpoken = letter }) =>
        lesson && letterSpoken ? [{ language: getLearnLanguage(pair), letterSpoken }] : [],
      ),
    ),
  );
  const odd: string[] = [];
  for (const { language, letterSpoken } of letters) {
    const path = `/media/speech/${language}/${encodeURIComponent(letterSpoken)}`;
    const wave: Buffer = (await cloud.call(path)).body;
    // Byte 28 holds the bytes per second: at 44,100 of them, 22,050 bytes of sound last 0.5
    // seconds.
    const seconds = (wave.length - 44) / wave.readUInt32LE(28);
    // Below a quarter of a second a letter counts as cut off, above 0.8 as spelled out. Collecting
    // them shows all odd ones in one run.
    if (seconds < 0.25 || seconds > 0.8) odd.push(`${language} ${letterSpoken}: ${seconds}`);
  }
  expect(letters.length).toBeGreaterThan(40);
  expect(odd).toEqual([]);
}, 120_000);
