/*
 * Runs the achievements logic against a real test store, with the document service, analytics and
 * remote flags mocked. `follow` signs a learner in and returns handles to play later snapshots and
 * to read the stored data and tracked events. The tests then check what is celebrated, what
 * survives failed or malformed data, when following ends, and how badges are grouped.
 */
import type { UserAchievementsData } from '@tavrel/models';
import { isFreeForNews } from '#/navigation/isFreeForNews';
import { modalApi } from '#/navigation/modalApi';
import { getDocument, onDocument } from '#/platform/cloudDocuments';
import { analytics } from '#/services/analytics';
import { getShouldShowAchievements } from '#/services/remoteConfigFlags';
import { selectGetAchievementsData } from '#/state/achievements';
import { resetApp } from '#/state/commonActions';
import { setUserID } from '#/state/credentials';
import { signedIntoFirebase } from '#/state/firebaseState';
import { updateAvailableLanguages } from '#/state/main';
import { updateUserLocalPreferences } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { topModal } from '../progressTestBed';
import { achievementsLogic } from './achievementsLogic';
import { getDisplayableAchievementsGroupedByCategory } from './getDisplayableAchievementsGroupedByCategory';

jest.mock('#/navigation/isFreeForNews');
jest.mock('#/platform/cloudDocuments');
jest.mock('#/services/analytics');
jest.mock('#/services/remoteConfigFlags');
jest.mock('#/services/olderServiceClient');

const german = 'en-US_de-DE';
const item = (id: string, hiddenUntilEarned = false, category = 1) => ({
  id,
  category,
  hiddenUntilEarned,
  orderInSubCategory: 1,
  subCategoryId: 1,
});
/**
 * Holds one entry for each way of being shown or left out: a plain badge, one with a category that
 * is no number, one hidden until earned, one with an unsupported id, and one in a second category.
 */
const catalogue = [
  item('seeTranslation'),
  { id: 'readFlashtip', category: 'unknown' },
  item('undoReviewAnswer', true),
  item('flownToTheMoon'),
  item('completedFirstReview', false, 2),
];
/**
 * The position serves as timestamp: earned('a', 'b') gives a the timestamp 0 and b the timestamp
 * 1.
 */
const earned = (...ids: string[]) => ids.map((id, timestamp) => ({ id, timestamp }));

/**
 * The mocks are set before the store starts, and sign-in is dispatched last because following
 * reads the user id as soon as it begins. Resetting onDocument also forgets earlier subscriptions,
 * so `arrive` can't reach a listener from a previous test.
 */
const follow = async (first: UserAchievementsData = {}, isShown = true) => {
  const stop = jest.fn();
  jest.mocked(getShouldShowAchievements).mockReturnValue(isShown);
  jest.mocked(onDocument).mockReset().mockReturnValue(stop);
  jest.mocked(getDocument).mockImplementation(
    async (collection) =>
      ({
        exists: true,
        data: collection === 'user-achievements' ? first : { metadata: catalogue },
      }) as never,
  );
  jest.mocked(analytics.track).mockClear();
  modalApi.closeAllModals();
  const { store } = startAppStore(achievementsLogic);
  store.dispatch(resetApp());
  store.dispatch(setUserID({ userID: 'ada' } as never));
  store.dispatch(updateAvailableLanguages([{ code: german, learn_lang: 'German' } as never]));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: german }));
  store.dispatch(signedIntoFirebase());
  await settle();
  return {
    store,
    stop,
    data: () => selectGetAchievementsData(store.getState()),
    // Plays a snapshot to the listener of the newest subscription, which is the third argument of
    // onDocument. It then waits on resolved promises, not on a timer, so the celebration can get
    // through its awaits even under fake timers.
    arrive: async (data: unknown) => {
      const [, , next] = jest.mocked(onDocument).mock.calls.at(-1) ?? [];
      next?.({ exists: true, data: data as never, hasPendingWrites: false });
      for (let step = 0; step < 10; step += 1) await Promise.resolve();
    },
    tracked: () => jest.mocked(analytics.track).mock.calls.map(([event]) => event),
  };
};

/**
 * Undefined when the top modal carries no achievements, which differs from an empty list.
 */
const celebrated = () =>
  (topModal().params?.achievements as unknown as { id: string }[] | undefined)?.map(({ id }) => id);

// The first test turns fake timers on, and they would otherwise carry over into the tests after
// it.
afterEach(() => jest.useRealTimers());
beforeEach(() => {
  for (const kind of ['log', 'error'] as const) jest.spyOn(console, kind).mockReturnValue();
});

test('celebrates what is new, once and together, where the learner is free for it', async () => {
  const known = { accountAchievements: earned('languageLearner') };
  const { arrive, data, tracked } = await follow(known);
  await arrive(known);
  expect(tracked()).toEqual([]);

  // Three entries are new: two for the account and one for Italian. The repeated undoReviewAnswer
  // is tracked twice, as account and language are compared apart, but celebrated once.
  const next = {
    accountAchievements: earned('languageLearner', 'undoReviewAnswer', 'flownToTheMoon'),
    languageAchievements: { 'en-US_it-IT': earned('undoReviewAnswer') },
  };
  const isFree = jest.mocked(isFreeForNews).mockReturnValue(false);
  jest.useFakeTimers();
  await arrive(next);
  expect(tracked()).toEqual(Array(3).fill('ach_user_earned_achievement'));
  // Arrives while the first celebration still waits, so its badge joins that one. Of the four new
  // entries two badges remain, since flownToTheMoon is not supported and undoReviewAnswer came
  // twice.
  await arrive({ ...next, languageAchievements: { [german]: earned('completedFirstReview') } });
  expect(data().languageAchievements).toEqual({ [german]: earned('completedFirstReview') });
  jest.advanceTimersByTime(60_000);
  expect(topModal().name).toBeUndefined();
  isFree.mockReturnValue(true);
  jest.advanceTimersByTime(1000);
  expect(topModal().name).toBe('AchievementsEarnedCelebrationModal');
  expect(celebrated()).toEqual(['undoReviewAnswer', 'completedFirstReview']);
});

// The last column is the number of events expected. With seeTranslation stored, only
// undoReviewAnswer is new, which gives 1; with nothing stored, the first snapshot is taken over
// silently, which gives 0.
test.each([
  ['stored badges are no news', earned('seeTranslation'), 1],
  ['on a new phone nothing is', [], 0],
])('a failed read takes no badge away: %s', async (_case, stored, news) => {
  const { arrive, data, store, tracked } = await follow({ accountAchievements: stored });
  jest.mocked(getDocument).mockRejectedValueOnce(new Error('offline'));
  // Clearing the calls makes the subscription after the failed read calls[0], whose fourth
  // argument is the error listener.
  jest.mocked(onDocument).mockClear();
  jest.mocked(analytics.track).mockClear();
  store.dispatch(signedIntoFirebase());
  await settle();
  expect(data().accountAchievements).toEqual(stored);
  jest.mocked(onDocument).mock.calls[0]![3]?.(new Error('offline') as never);
  expect(data().accountAchievements).toEqual(stored);
  await arrive({ accountAchievements: earned('seeTranslation', 'undoReviewAnswer') });
  expect(tracked()).toHaveLength(news);
});

test('follows one learner at a time, and nobody while the feature is off', async () => {
  const { arrive, data, stop, store, tracked } = await follow();
  expect(tracked()).toEqual(['ach_user_wo_language_learner_achievement']);
  // A second sign-in ends the first subscription before it opens its own, hence one stop; the
  // reset ends the second, hence two.
  store.dispatch(signedIntoFirebase());
  await settle();
  expect(stop).toHaveBeenCalledTimes(1);
  store.dispatch(resetApp());
  expect(stop).toHaveBeenCalledTimes(2);
  await arrive({ accountAchievements: earned('seeTranslation') });
  expect(data().accountAchievements).toEqual([]);

  await follow({}, false);
  expect(onDocument).not.toHaveBeenCalled();
});

test('what makes no sense is left out, and takes nothing else away', async () => {
  const { arrive, data } = await follow({ accountAchievements: earned('seeTranslation') });
  // A list that is no list leaves the stored one in place, while a bad entry within a list is
  // dropped alone.
  await arrive({ accountAchievements: 'all' });
  expect(data().accountAchievements).toEqual(earned('seeTranslation'));
  await arrive({ accountAchievements: [null, ...earned('seeTranslation', 'readFlashtip')] });
  expect(data().accountAchievements).toEqual(earned('seeTranslation', 'readFlashtip'));
});

test('shows the badges of the account and of this language by category', async () => {
  await follow({
    accountAchievements: earned('seeTranslation'),
    languageAchievements: { 'en-US_it-IT': earned('completedFirstReview') },
  });
  const { achievements, earnedAchievementsCount } =
    await getDisplayableAchievementsGroupedByCategory();
  // completedFirstReview was earned for Italian and the learner is on German, so it is shown as
  // unearned and not counted.
  expect(earnedAchievementsCount).toBe(1);
  expect(
    Object.entries(achievements).map(([category, list]) => [
      category,
      ...list.map(({ id, earned: isEarned }) => [id, isEarned]),
    ]),
  ).toEqual([
    ['1', ['seeTranslation', true]],
    ['2', ['completedFirstReview', false]],
  ]);
  expect(achievements[2]![0]!.description).toBe('Complete your first review for German');
});
