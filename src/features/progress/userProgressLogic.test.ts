/*
 * Runs the progress logic on a real store with mocked services, to check which streak the phone
 * shows and which one it saves. A test usually sets what the phone knows, what the server will
 * answer and what time it is, then dispatches an action or brings the app to the foreground.
 * `pass` lets the waiting work run before the results are read. Most cases turn on two records
 * that disagree, on answers that arrive late or not at all, or on a clock that was wrong.
 */
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { analytics } from '#/services/analytics';
import {
  checkBrokenStreak,
  fetchUserProgress,
  fetchUserStreakRankAndDates,
  fetchDailyGoals as requestDailyGoals,
  restoreBrokenStreak,
  saveUserProgress,
  updateBrokenStreak,
} from '#/services/olderServiceClient';
import { getIsStreakRepairFeatureEnabled } from '#/services/remoteConfigFlags';
import { fetchDailyGoals, fetchDailyGoalsSucceeded, flashcardsCreated } from '#/state/dailyGoals';
import { fetchStreakRankAndDates, userProgressActions } from '#/state/userProgress';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import {
  answerLater,
  german,
  goals,
  italian,
  pass,
  setNow,
  startProgressStore,
  topModal,
} from './progressTestBed';
import { keepDeliveringProgress } from './streak/keepDeliveringProgress';

jest.mock('#/navigation/isFreeForNews', () => ({ isFreeForNews: () => true }));
jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('#/services/remoteConfigFlags');

/**
 * Replaced before each test; `progress` looks it up at each call and so reads the store of the
 * running test.
 */
let bed: ReturnType<typeof startProgressStore>;
const save = jest.mocked(saveUserProgress);
const progress = (code: typeof german | typeof italian = german) =>
  bed.store.getState().userProgress[code];

/**
 * A streak day is written as 03:00 of that day at +02:00. Tests run on 1 May unless `setNow` moves
 * the clock: the last one expects its break at 08:00 UTC, which is 10:00 here.
 */
const TODAY = '2024-05-01T03:00:00.000+02:00';
const YESTERDAY = '2024-04-30T03:00:00.000+02:00';
const NEXT_MONTH = '2024-06-01T03:00:00.000+02:00';
const TWO_DAYS_AGO = '2024-04-29T03:00:00.000+02:00';

// The reset comes first because starting the store may already call the services, and answers left
// from an earlier test would reach it. Saves made during the start are then forgotten, so that a
// test counts from 0.
beforeEach(async () => {
  jest.resetAllMocks();
  bed = startProgressStore();
  await pass();
  save.mockClear();
});
// Keeps a test's clock from reaching into what runs after it.
afterEach(() => jest.useRealTimers());

/**
 * `maxStreak` is 40 whatever the streak, so a streak of 41 has to raise it. `isMatchedWithServer`
 * is left out; a test that needs it adds it.
 */
const record = (currentStreak: number, dailyStreakDate: string) => ({
  currentStreak,
  maxStreak: 40,
  dailyStreakDate,
});

// The last two columns are the streak shown afterwards and the number of saves. The server's 40
// beats the phone's 0 and needs no saving; an empty record on the server gets the phone's 0 in one
// save; both failures leave 0 and save nothing.
test.each([
  ['a longer streak comes from the server', record(40, TODAY), 40, 0],
  ['a new streak goes to the server', record(0, ''), 0, 1],
  ['an error answer changes nothing', undefined, 0, 0],
  ['a lost connection changes nothing', { response: 'SERVER_ERROR', status: false }, 0, 0],
])('on a new phone, %s', async (_case, answer, currentStreak, saves) => {
  jest.mocked(fetchUserProgress).mockResolvedValue(answer as never);
  bed.store.dispatch(userProgressActions.fetch());
  await pass();
  expect(progress()?.currentStreak).toBe(currentStreak);
  expect(save).toHaveBeenCalledTimes(saves);
});

// The server holds 40 in each case, and today counts once: after 30 April it makes 41 and a new
// maximum, on 1 May it adds nothing, and after 29 April a day is missing, so 1 is left beside the
// old maximum of 40.
test.each([
  ['continues the streak of the day before', YESTERDAY, 41, 41],
  ['is no second day when the server knows it', TODAY, 40, 40],
  ['begins anew after a missed day', TWO_DAYS_AGO, 1, 40],
])('a day reached before the server’s streak could be read %s', async (_case, date, now, max) => {
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass();
  // The reset mock has answered undefined so far. The day counts on the phone, but is not saved
  // while the server's streak is unknown, since a 1 could overwrite a 40.
  expect(progress()?.currentStreak).toBe(1);
  expect(save).not.toHaveBeenCalled();

  jest.mocked(fetchUserProgress).mockResolvedValue(record(40, date) as never);
  // Asking for goals repeats the read, because the entry is still unmatched.
  bed.store.dispatch(fetchDailyGoals({ shouldBlock: true }));
  await pass();
  expect(progress()).toMatchObject({ currentStreak: now, maxStreak: max, dailyStreakDate: TODAY });
  expect(save).toHaveBeenCalledTimes(1);
  expect(save.mock.lastCall![0]).toMatchObject({ currentStreak: now, maxStreak: max });
});

// 30 April stood at 40, so the flashcard makes 41, and its first save is rejected.
test('a streak day that did not reach the server goes there when there is a connection', async () => {
  bed.setProgress(record(40, YESTERDAY));
  jest.mocked(fetchUserProgress).mockResolvedValue(record(40, YESTERDAY) as never);
  save.mockRejectedValueOnce(new Error('offline'));
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass();
  // Drops the failed call from the list; what is counted below is the new delivery alone.
  save.mockClear();
  const stop = keepDeliveringProgress();
  // Within these 30 seconds the streak is delivered exactly once.
  await pass(30_000);
  stop();
  expect(save.mock.calls.map(([sent]) => sent.currentStreak)).toEqual([41]);
});

test('whoever comes back sees the streak day that another device has reached today', async () => {
  // Being matched, this entry would not be read again for new goals. The return to the foreground
  // reads it all the same.
  bed.setProgress({ ...record(40, YESTERDAY), isMatchedWithServer: true });
  jest.mocked(fetchUserProgress).mockResolvedValue(record(41, TODAY) as never);
  AppVisibilityApi.onVisibilityChange('active');
  await pass();
  expect(progress()).toMatchObject({ currentStreak: 41, dailyStreakDate: TODAY });
  // Today is already in the 41, so another flashcard on the same day adds nothing.
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass();
  expect(progress()?.currentStreak).toBe(41);
});

// The phone's record comes first, then the server's. On the same day the longer streak wins, 13
// over 1 in either direction. A 0 for the same day is a break and beats the 6. The record of 1
// June lies ahead of the clock, so the phone's 5 stays.
test.each([
  ['a repaired streak is taken over', record(1, TODAY), record(13, TODAY), 13],
  ['a longer streak here goes to the server', record(13, TODAY), record(1, TODAY), 13],
  ['a break that the server knows stays one', record(6, TWO_DAYS_AGO), record(0, TWO_DAYS_AGO), 0],
  ['a day that a wrong clock has named wins nothing', record(5, TODAY), record(1, NEXT_MONTH), 5],
])('after a look at another device, %s', async (_case, here, there, streak) => {
  bed.setProgress(here);
  jest.mocked(fetchUserProgress).mockResolvedValue(there);
  AppVisibilityApi.onVisibilityChange('active');
  await pass();
  expect(progress()).toMatchObject({
    currentStreak: streak,
    dailyStreakDate: here.dailyStreakDate,
  });
  // Without a save this would be undefined and fail, so the outcome has to be sent in each of the
  // cases.
  expect(save.mock.lastCall?.[0]).toMatchObject({ currentStreak: streak });
  expect(updateBrokenStreak).not.toHaveBeenCalled();
});

// The phone has 0 on 29 April, the server 12 on 30 April. The read comes before the day is
// counted, which gives 12 + 1 = 13 in a single save and never sends a 1.
test('a new day joins the streak that another device has repaired since the last look', async () => {
  bed.setProgress(record(0, TWO_DAYS_AGO));
  jest.mocked(fetchUserProgress).mockResolvedValue(record(12, YESTERDAY));
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass();
  expect(save.mock.calls.map(([sent]) => sent.currentStreak)).toEqual([13]);
});

// The last column is what the server holds after studying by the wrong clock. On 1 June many days
// seem missed, so a 1 is saved; 29 April lies before the last streak day, so 12 stays. With the
// right clock both end at 13 for 1 May.
test.each([
  ['a month ahead', '2024-06-01T10:00:00+02:00', record(1, NEXT_MONTH)],
  ['a day behind', '2024-04-29T10:00:00+02:00', record(12, YESTERDAY)],
])(
  'a start with the clock %s costs no streak, and leaves today to be reached',
  async (_case, wrongTime, meanwhile) => {
    bed.setProgress(record(12, YESTERDAY));
    // Plays the server: a read answers with the record that the latest save has left.
    let kept = record(12, YESTERDAY);
    jest.mocked(fetchUserProgress).mockImplementation(async () => kept);
    save.mockImplementation(async ({ currentStreak, dailyStreakDate }) => {
      kept = record(currentStreak, dailyStreakDate);
    });
    // Goals are asked for first and given time to arrive, so that the flashcard meets the day of
    // the clock just set.
    const study = async () => {
      bed.store.dispatch(fetchDailyGoals());
      await pass();
      bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
      await pass();
    };
    setNow(wrongTime);
    await study();
    expect(kept).toEqual(meanwhile);
    setNow('2024-05-01T11:00:00+02:00');
    await study();
    expect(kept).toEqual(record(13, TODAY));
  },
);

// The flashcard of 1 April comes before the streak day of 30 April and must not count: the end is
// 40 + 1 = 41, not 42.
test('a day that a clock a month behind has named adds none to a long streak', async () => {
  const kept = record(40, YESTERDAY);
  bed.setProgress(kept);
  const study = async () => {
    bed.store.dispatch(fetchDailyGoals());
    await pass();
    bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
    await pass();
  };
  setNow('2024-04-01T10:00:00+02:00');
  // The server refuses to answer by such a clock.
  jest.mocked(fetchUserProgress).mockResolvedValue(undefined);
  await study();
  setNow('2024-05-01T11:00:00+02:00');
  jest.mocked(fetchUserProgress).mockResolvedValue(kept);
  await study();
  expect(save.mock.lastCall![0]).toMatchObject({ currentStreak: 41, dailyStreakDate: TODAY });
});

// The flashcard is made at about 10:00. A reset at 09:00 lies before it, so the day counts as 1;
// one at 11:00 lies after it and wipes it out. `known` is the reset that the phone has heard of:
// none, or no field at all.
test.each([
  ['after it begins a new streak', '09:00', '', 1],
  ['before it is forgotten', '11:00', '', 0],
  ['before it is forgotten on a new phone', '11:00', undefined, 0],
])('what was reached on the day of a reset elsewhere, %s', async (_when, time, known, streak) => {
  bed.setProgress({ ...record(40, YESTERDAY), resetAt: known });
  const resetAt = new Date(`2024-05-01T${time}:00+02:00`).toISOString();
  const answer = { currentStreak: 0, maxStreak: 0, dailyStreakDate: '', resetAt };
  jest.mocked(fetchUserProgress).mockResolvedValue(answer);
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass();
  expect(progress()).toMatchObject({ currentStreak: streak, maxStreak: streak, resetAt });
});

// The reset, 20:00 on 1 May at +02:00, is older than the flashcard of 2 May at 10:00, so 40 falls
// away and the new day counts as 1.
test('a flashcard of the next day counts though another device has reset the language', async () => {
  bed.setProgress({ ...record(40, TODAY), resetAt: '' });
  setNow('2024-05-02T10:00:00+02:00');
  const resetAt = '2024-05-01T18:00:00.000Z';
  const answer = { currentStreak: 0, maxStreak: 0, dailyStreakDate: '', resetAt };
  jest.mocked(fetchUserProgress).mockResolvedValue(answer);
  // The goals take 30 ms, so the record with the reset can arrive before them; `pass(100)` below
  // outlasts both.
  jest
    .mocked(requestDailyGoals)
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 30, goals)));
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass(100);
  expect(progress()?.currentStreak).toBe(1);
});

// By goals dated 1 June, a streak last kept on 30 April would look broken. By the clock, 30 April
// was yesterday.
test('goals from a time zone or a clock that was ahead break no streak', async () => {
  const known = record(12, YESTERDAY);
  bed.setProgress(known);
  jest.mocked(fetchUserProgress).mockResolvedValue(known);
  bed.store.dispatch(
    fetchDailyGoalsSucceeded({ dailyGoalsTasks: [], date: NEXT_MONTH, langPairCode: german }),
  );
  await pass();
  expect(progress()?.currentStreak).toBe(12);
});

test('who looks at a streak that all know saves nothing over what others do meanwhile', async () => {
  const known = record(12, YESTERDAY);
  bed.setProgress(known);
  jest.mocked(fetchUserProgress).mockResolvedValue(known);
  AppVisibilityApi.onVisibilityChange('active');
  await pass();
  expect(save).not.toHaveBeenCalled();
});

// These tests turn on whether the days since the last visit were really missed, which the phone
// cannot know without the server.
describe('on a new study day', () => {
  const LOST = { response: 'SERVER_ERROR', status: false } as never;
  const breaks = () =>
    jest.mocked(analytics.track).mock.calls.filter(([event]) => event === 'Streak Break');
  const comeBack = () => bed.store.dispatch(fetchDailyGoals({ shouldBlock: true }));
  const createCard = () => bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));

  // Runs after the outer `beforeEach`, which has built the bed. The phone last saw 1 May and it is
  // now 4 May, so 2 and 3 May look missed.
  beforeEach(() => {
    bed.setProgress(record(6, TODAY));
    setNow('2024-05-04T10:00:00+02:00');
  });

  // With 8 on 3 May the streak holds, and today makes 9. With the last day on 1 May it drops to 0,
  // one break is tracked, and today makes 1.
  test.each([
    ['goes on where the learner studied on another device', '2024-05-03', 8, 0, 9],
    ['is broken when they studied nowhere', '2024-05-01', 0, 1, 1],
  ])('a streak %s', async (_when, lastDay, afterwards, brokenTimes, withToday) => {
    // 0 is the expected outcome, not what the server holds; there the unbroken 6 is still on
    // record.
    const known = record(afterwards || 6, `${lastDay}T03:00:00.000+02:00`);
    jest.mocked(fetchUserProgress).mockResolvedValue(known);
    comeBack();
    await pass();
    expect(progress()?.currentStreak).toBe(afterwards);
    expect(breaks()).toHaveLength(brokenTimes);
    createCard();
    await pass();
    expect(progress()?.currentStreak).toBe(withToday);
    expect(save.mock.lastCall![0].currentStreak).toBe(withToday);
  });

  test('a streak that went on elsewhere holds though its record arrives before the new goals', async () => {
    // Holds the goals back until the record has been merged. Their arrival starts another expiry
    // check, which must go by the 8 of 3 May and not by the old 6.
    const goals = answerLater<never>();
    jest.mocked(requestDailyGoals).mockReturnValue(goals.promise);
    jest.mocked(fetchUserProgress).mockResolvedValue(record(8, '2024-05-03T03:00:00.000+02:00'));
    AppVisibilityApi.onVisibilityChange('active');
    await pass();
    expect(progress()?.currentStreak).toBe(8);
    goals.resolve([] as never);
    await pass();
    expect(progress()?.currentStreak).toBe(8);
    expect(breaks()).toEqual([]);
  });

  test('an app that stood open overnight asks the server before the first flashcard counts', async () => {
    const answer = answerLater<never>();
    jest.mocked(fetchUserProgress).mockReturnValue(answer.promise);
    createCard();
    // While the read is open the flashcard does not count: neither 7 nor 1 may show. Then the 8
    // arrives and today makes 9.
    await pass();
    expect(progress()?.currentStreak).toBe(6);
    answer.resolve(record(8, '2024-05-03T03:00:00.000+02:00') as never);
    await pass();
    expect(progress()?.currentStreak).toBe(9);
    expect(breaks()).toEqual([]);
  });

  // The number is both the streak expected at the end and the switch for making a flashcard.
  test.each([
    ['nothing', 0],
    ['a flashcard', 1],
  ])(
    'a break without a connection is announced once there is one: after %s',
    async (_done, streak) => {
      jest.mocked(fetchUserProgress).mockResolvedValue(LOST);
      save.mockRejectedValue(new Error('offline'));
      comeBack();
      await pass();
      if (streak) createCard();
      await pass();
      // Offline, the old 6 stays if nothing was done, and a flashcard begins a new streak of 1. No
      // break is tracked yet, since the learner may have studied on another device.
      expect(progress()?.currentStreak).toBe(streak || 6);
      expect(breaks()).toEqual([]);

      jest.mocked(fetchUserProgress).mockResolvedValue(record(6, TODAY));
      save.mockResolvedValue(undefined);
      // Coming back three times shows that the break is not tracked again with each read.
      for (let times = 0; times < 3; times += 1) {
        comeBack();
        await pass();
      }
      expect(progress()?.currentStreak).toBe(streak);
      expect(breaks()).toHaveLength(1);
      // The break names the lost 6, even where the phone already shows the new 1.
      expect(breaks()[0]![1]).toMatchObject({ currentStreak: 6 });
    },
  );
});

test('what arrives after a switch of language stays with the language that was asked for', async () => {
  // Both requests are made for German and answered after the switch to Italian. Only these first
  // calls are held back; later ones get the default of the mock.
  const answers = { streak: answerLater<never>(), rank: answerLater<never>() };
  jest.mocked(fetchUserProgress).mockReturnValueOnce(answers.streak.promise);
  jest.mocked(fetchUserStreakRankAndDates).mockReturnValueOnce(answers.rank.promise);
  bed.store.dispatch(userProgressActions.fetch());
  bed.store.dispatch(fetchStreakRankAndDates({ langPairCode: german }));
  bed.learn(italian);
  await pass();
  answers.rank.resolve({ rank: 3, totalUsers: 9, streakDates: [] } as never);
  await pass();
  expect(progress()?.streakRankAndDates?.rank).toBe(3);
  answers.streak.resolve(record(40, TODAY) as never);
  await pass();
  // The 40 lands with German, and Italian keeps its 0.
  expect([progress()?.currentStreak, progress(italian)?.currentStreak]).toEqual([40, 0]);
  expect(progress(italian)?.streakRankAndDates).toBeUndefined();
});

// The server already has the 0, so this break needs no report. The new streak of 1 must wait until
// the save of 0 is through; if it were overtaken, the 0 could end up as the last word.
test('a broken streak and the new one reach the server one after the other', async () => {
  const first = answerLater<undefined>();
  save.mockReturnValueOnce(first.promise);
  jest.mocked(fetchUserProgress).mockResolvedValue(record(0, TWO_DAYS_AGO));
  bed.setProgress(record(6, TWO_DAYS_AGO));
  bed.store.dispatch(flashcardsCreated({ types: ['PIC_TO_WORD'] }));
  await pass(20);
  expect(save.mock.calls.map(([sent]) => sent.currentStreak)).toEqual([0]);
  first.resolve(undefined);
  await pass();
  expect(save.mock.calls.map(([sent]) => sent.currentStreak)).toEqual([0, 1]);
  expect(updateBrokenStreak).not.toHaveBeenCalled();
});

test('a break is told once all that was saved before it has arrived', async () => {
  jest.mocked(getIsStreakRepairFeatureEnabled).mockReturnValue(true);
  const saved = answerLater<undefined>();
  // Each save gets this same promise, so resolving it once lets them all through.
  save.mockReturnValue(saved.promise);
  bed.setProgress(record(6, TWO_DAYS_AGO));
  bed.learn(german);
  await pass(1000);
  expect(save).toHaveBeenCalled();
  expect(updateBrokenStreak).not.toHaveBeenCalled();
  saved.resolve(undefined);
  await pass(1000);
  expect(updateBrokenStreak).toHaveBeenCalledTimes(1);
});

test('a learner hears of a broken streak, and gets it back with the next flashcard', async () => {
  jest.mocked(getIsStreakRepairFeatureEnabled).mockReturnValue(true);
  const showSnackbar = jest.spyOn(SnackbarAPI, 'showSnackbar').mockReturnValue(undefined);
  bed.setProgress(record(6, TWO_DAYS_AGO));
  bed.learn(german);
  await pass(1000);
  // The text stops after the first digit of the seconds, which allows for the time that `pass` has
  // moved the clock.
  expect(updateBrokenStreak).toHaveBeenCalledWith({
    brokenAt: expect.stringContaining('2024-05-01T08:00:0'),
    currentStreak: 6,
    langPairCode: german,
    maxStreak: 40,
  });
  expect(topModal()).toMatchObject({
    name: 'DailyStreakBreakRepairTip',
    params: { brokenStreakValue: 6 },
  });

  jest.mocked(checkBrokenStreak).mockResolvedValueOnce({ brokenAt: '2024-05-01T08:00:00.000Z' });
  jest.mocked(restoreBrokenStreak).mockResolvedValueOnce(record(7, TODAY));
  // Two flashcards follow each other, yet the streak is restored to 7, the lost 6 and today, and
  // the learner is congratulated a single time.
  bed.store.dispatch(flashcardsCreated({ types: ['SPELLING'] }));
  await pass();
  bed.store.dispatch(flashcardsCreated({ types: ['SPELLING'] }));
  await pass(40);
  expect(restoreBrokenStreak).toHaveBeenCalledWith({
    dailyStreakDate: TODAY,
    langPairCode: german,
  });
  expect(progress()?.currentStreak).toBe(7);
  expect(showSnackbar.mock.calls).toEqual([
    ["Congratulations! You've restored your streak.", { duration: 3000 }],
  ]);
});
