/*
 * Plays made-up stories of two devices through one store with mocked services and checks the
 * streaks they end with. Each seed gives a story of nine days, which countStreaks reduces to the
 * expected numbers by plain counting, while live acts it out visit by visit. One store stands for
 * both devices: its state is restored before a visit and kept after it. The mocks share the
 * variables for the server's record and for the connection, so a visit must set the connection
 * before it wakes the app.
 */
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import {
  fetchUserProgress,
  fetchDailyGoals as requestDailyGoals,
  saveUserProgress,
} from '#/services/olderServiceClient';
import { RESTORE_STATE } from '#/state/createDynamicReducer';
import { expireDailyGoals, flashcardsCreated } from '#/state/dailyGoals';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { german, goals, pass, setNow, startProgressStore } from '../progressTestBed';

jest.mock('#/navigation/isFreeForNews', () => ({ isFreeForNews: () => true }));
jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('#/services/remoteConfigFlags');

afterEach(() => jest.useRealTimers());

const STORIES = 150;
const DAYS = 9;

/** The same numbers each time, from 0 to below 1. */
const createRandom = (seed: number) => {
  let state = seed;
  return () => {
    // Math.imul keeps the low 32 bits of the product and the shift makes the sum unsigned, so the
    // state stays a whole number below 2 ** 32. Seed 1 gives 1015568748, which is returned as
    // about 0.236.
    state = (Math.imul(state, 1664525) + 1013904223) >>> 0;
    return state / 2 ** 32;
  };
};

type Connection = {
  /** Without one the goals of the day are there still, from before it was lost. */
  isOnline: boolean;
  /** How long the goals and the streak take, in milliseconds: either may be there first. */
  goalsAfter: number;
  streakAfter: number;
};
type Visit = Connection & { device: 'phone' | 'tablet'; does: 'studies' | 'looks' | 'resets' };

const AT_ONCE: Connection = { isOnline: true, goalsAfter: 0, streakAfter: 0 };

const tellStory = (seed: number): Visit[][] => {
  const random = createRandom(seed);
  // Neighbouring seeds start out nearly alike: their first numbers differ by 1664525 / 2 ** 32,
  // about 0.0004. Without the skipping, the first day of all stories would have the same number of
  // visits.
  for (let skipped = 0; skipped < 9; skipped += 1) random();
  // The order of the properties is the order in which the numbers are drawn, so moving one changes
  // the stories of all seeds.
  const tellVisit = (): Visit => ({
    device: random() < 0.5 ? 'phone' : 'tablet',
    does: random() < 0.7 ? 'studies' : 'looks',
    isOnline: random() < 0.7,
    goalsAfter: random() < 0.5 ? 0 : 30,
    streakAfter: random() < 0.7 ? 0 : 20,
  });
  // A day has zero to two ordinary visits. A reset comes after them and is online, as the server's
  // record is emptied along with the device.
  return Array.from({ length: DAYS }, () => [
    ...Array.from({ length: Math.floor(random() * 3) }, tellVisit),
    ...(random() < 0.06 ? [{ ...tellVisit(), isOnline: true, does: 'resets' as const }] : []),
  ]);
};

/**
 * Zero delays are dropped with the other falsy parts, yet a single number stays clear: 30 is the
 * delay of the goals and 20 that of the streak.
 */
const describeDay = (day: Visit[]) =>
  day
    .map(({ device, does, isOnline, goalsAfter, streakAfter }) =>
      [device, does, !isOnline && 'offline', goalsAfter, streakAfter].filter(Boolean).join(' '),
    )
    .join(' + ') || 'nobody';

/** Both devices begin with a streak of 5, the last day of which is the first of the month. */
const countStreaks = (story: Visit[][]) => {
  let [current, highest] = [5, 5];
  let missed = 0;
  // Two days of study, a missed one and another of study take the streak from 5 to 6, 7 and then
  // 1, with 7 as the highest. Several visits on one day count once.
  for (const day of story) {
    if (day.some(({ does }) => does === 'studies')) {
      current = missed > 0 ? 1 : current + 1;
      highest = Math.max(highest, current);
      missed = 0;
    } else missed += 1;
    // This comes after the counting, as a reset is the last visit of its day and wipes out what
    // was studied before it.
    if (day.some(({ does }) => does === 'resets')) [current, highest] = [0, 0];
  }
  // The last day is still going on.
  return { currentStreak: missed > 1 ? 0 : current, maxStreak: highest };
};

/**
 * Without a delay there is no timer at all, so awaiting the result goes on in a microtask.
 */
const wait = (milliseconds: number) =>
  milliseconds ? new Promise((resolve) => setTimeout(resolve, milliseconds)) : undefined;

/** Answers what the server and the device that was opened last make of it. */
const live = async (story: Visit[][]) => {
  const bed = startProgressStore();
  const { store } = bed;
  const before = {
    currentStreak: 5,
    maxStreak: 5,
    dailyStreakDate: '2024-05-01T03:00:00.000+02:00',
    resetAt: '',
  };
  let kept: Partial<UserLanguageProgress> = before;
  let connection = AT_ONCE;
  jest.mocked(requestDailyGoals).mockImplementation(async () => {
    await wait(connection.goalsAfter);
    return goals;
  });
  jest.mocked(fetchUserProgress).mockImplementation(async () => {
    // The answer is picked before the wait, so a reset in the meantime leaves the old record on
    // its way to the device.
    const answer = connection.isOnline ? kept : { response: 'SERVER_ERROR', status: false };
    await wait(connection.streakAfter);
    return answer as typeof before;
  });
  jest.mocked(saveUserProgress).mockImplementation(async (progress) => {
    if (!connection.isOnline) throw new Error('offline');
    const { unsavedStreaks: _unsaved, ...record } = progress as Partial<UserLanguageProgress>;
    // A save with another reset time than the server's is ignored, or numbers from before a reset
    // would come back.
    if (record.resetAt !== kept.resetAt) return;
    // The highest streak never falls through a save, even if the saving device knows of a lower
    // one.
    kept = { ...record, maxStreak: Math.max(kept.maxStreak!, record.maxStreak!) };
  });
  bed.setProgress(before);
  await pass();

  const deeds = {
    looks: () => undefined,
    studies: () => store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] })),
    resets: () => {
      const resetAt = new Date().toISOString();
      // What was asked before may be answered after.
      connection = AT_ONCE;
      kept = { currentStreak: 0, maxStreak: 0, dailyStreakDate: '', resetAt };
      store.dispatch(expireDailyGoals({ langPairCode: german }));
      store.dispatch(userProgressActions.initialize({ langPairCode: german }));
    },
  };
  // The detour through JSON makes a copy that shares no objects with the store.
  const keep = () => JSON.parse(JSON.stringify(store.getState()));
  const devices = { phone: keep(), tablet: keep() };
  const visit = async ({ device, does, ...over }: Visit) => {
    connection = over;
    const { dailyGoals, userProgress } = devices[device] as ReturnType<typeof store.getState>;
    store.dispatch({ type: RESTORE_STATE, payload: { dailyGoals, userProgress } });
    AppVisibilityApi.onVisibilityChange('active');
    // Before a reset no time is given, so that answers which take 20 or 30 are still out when the
    // data is wiped. Otherwise 50 is longer than either delay.
    await pass(does === 'resets' ? 0 : 50);
    deeds[does]();
    await pass(50);
    devices[device] = keep();
  };

  for (const [index, day] of story.entries()) {
    // Index 0 is the second of May, the day after the last one of the starting streak.
    setNow(`2024-05-${String(index + 2).padStart(2, '0')}T10:00:00+02:00`);
    for (const each of day) await visit(each);
  }
  // Twice, as what has been joined may not be added again.
  for (const device of ['phone', 'tablet', 'phone', 'tablet'] as const) {
    await visit({ ...AT_ONCE, device, does: 'looks' });
  }
  // The tablet made the last visit, so the store holds its state here.
  return [kept, store.getState().userProgress[german]];
};

test('whatever two devices do, the streak is that of the days on which the learner studied', async () => {
  const wrong: object[] = [];
  for (let seed = 1; seed <= STORIES; seed += 1) {
    const story = tellStory(seed);
    const streaks = countStreaks(story);
    const found = (await live(story)).map((progress) => ({
      currentStreak: progress?.currentStreak,
      maxStreak: progress?.maxStreak,
    }));
    // Each story ends on the real clock. The hook after the test covers a story that throws
    // midway.
    jest.useRealTimers();
    // Comparing as text needs the same order of keys on both sides. A missing number is left out
    // of the text and so counts as a difference.
    if (found.some((each) => JSON.stringify(each) !== JSON.stringify(streaks))) {
      wrong.push({ story: story.map(describeDay), streaks, found });
    }
  }
  // Failures are gathered instead of stopping at the first, so the report shows every failing
  // story with its expected and found numbers.
  expect(wrong).toEqual([]);
}, 120_000);
