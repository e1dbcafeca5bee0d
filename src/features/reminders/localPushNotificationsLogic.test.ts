/*
 * Drives the reminder logic through a test store and reads back what the phone would have pending.
 * The platform stub collects requests in mockPending and empties it on "cancel all", so an
 * expectation sees what the latest rebuild left behind. Each test starts with the clock at 09:00
 * on the sixth, an Android phone that allows exact alarms, one current language and a server that
 * brings no session unless the test says otherwise.
 */
import type { AnyFlashcard } from '@tavrel/models';
import { DateTime, Settings } from 'luxon';
import { outdateRequestedSessionsLogic } from '#/features/review/retrieveReviewSession';
import { toReviewSession } from '#/features/review/reviewSessionRecord';
import { device } from '#/platform/device';
import type { NotificationRequest } from '#/platform/localNotifications';
import { getExactAlarmSetting } from '#/platform/notificationSettings';
import { preferencesLogic } from '#/services/preferences/preferencesLogic';
import { rescheduleLocalPushNotifications, resetApp } from '#/state/commonActions';
import { updateAvailableLanguages } from '#/state/main';
import {
  updateLanguagePreferences,
  updateLocalPushNotifications,
  updateUserLocalPreferences,
  userPreferencesResetData,
} from '#/state/preferences';
import {
  fetchReviewSessionSucceeded,
  flashcardAnswered,
  reviewSessionCompleted,
  updateReviewSessionFlashcards,
} from '#/state/reviewSession';
import { availableLanguages } from '#/state/sampleLanguages';
import { settle, startAppStore } from '#/state/testStore';
import { localPushNotificationsLogic } from './localPushNotificationsLogic';

const mockPending: NotificationRequest[] = [];
jest.mock('#/platform/localNotifications', () => ({
  scheduleNotification: async (request: NotificationRequest) => void mockPending.push(request),
  // Emptied in place, because the stub and the tests share this one array.
  cancelAllNotifications: async () => void mockPending.splice(0),
}));
jest.mock('#/platform/notificationSettings', () => ({ getExactAlarmSetting: jest.fn() }));
jest.mock('#/services/analytics');
jest.mock('#/services/log');
const mockFetchSession = jest.fn();
jest.mock('#/services/serviceClient', () => ({
  invokeInServer: async (method: string) =>
    method === 'createReviewSession' ? mockFetchSession() : undefined,
}));
jest.mock('#/services/olderServiceClient', () => ({}));
jest.mock('#/features/review/preloadReviewMedia', () => ({}));

const spanish = 'en-US_es-ES';
const language = availableLanguages.find(({ code }) => code === spanish)!;

const srs = { easiness_factor: 2.5, interval: 1, repetition: 0, images: [] };
const premade = { ...srs, order_in_set: 1, premade_id: 1, set_id: 1 };
const word = {
  word_audio_url: '',
  word_ipa_txt: '',
  word_known_txt: '',
  word_learn_id: '1',
  word_learn_txt: 'perro',
};
const dog = { ...srs, ...word, id: 'a', type: 'WORD_TO_ANY', backs: [] };
const spelling = { ...premade, ...word, id: 'b', type: 'SPELLING' };
const letter = { ...premade, ...word, id: 'c', type: 'ALPHABET', letter_learn_txt: 'P' };
const pair = {
  ...premade,
  id: 'd',
  type: 'MINIMAL_PAIR',
  word1_audio_url: '',
  word1_known_txt: '',
  word1_ipa_txt: '',
  word1_txt: 'pero',
  word2_audio_url: '',
  word2_known_txt: '',
  word2_ipa_txt: '',
  word2_txt: 'perro',
};
const sessionOf = (...flashcards: object[]) =>
  toReviewSession(language, {
    flashcards: flashcards as AnyFlashcard[],
    sentences: [],
    tags: [],
  });

let app: ReturnType<typeof startAppStore>;
// What a rebuild fetches starts the next one.
const settleAll = async () => {
  for (let round = 0; round < 5; round++) await settle();
};
/**
 * The actions go out back to back and only then is there a wait, so the rebuilds started by one
 * call overlap.
 */
const dispatch = async (...actions: Parameters<typeof app.store.dispatch>[0][]) => {
  for (const action of actions) app.store.dispatch(action);
  await settleAll();
};
const cache = (...flashcards: object[]) =>
  fetchReviewSessionSucceeded({ langPairCode: spanish, reviewSession: sessionOf(...flashcards) });
/**
 * Rescheduling looks only at the type of these two actions, so an empty payload is enough.
 */
const answered = flashcardAnswered({} as never);
const completed = reviewSessionCompleted({} as never);
/**
 * Gives lines such as '06 10:00 word_to_any', with ' daily' at the end when the request repeats.
 */
const getPending = () =>
  mockPending.map(({ date, userData, repeat }) => {
    const { type } = (userData as { tavrelOmbrinMetadata: { type: string } }).tavrelOmbrinMetadata;
    return `${DateTime.fromJSDate(date).toFormat('dd HH:mm')} ${type}${repeat ? ' daily' : ''}`;
  });

beforeEach(async () => {
  // The hour matters: at 09:00 the usual reminder time of 10:00 is still ahead, so the first
  // reminder falls on the same day.
  Settings.now = () => new Date(2024, 4, 6, 9).getTime();
  Object.assign(device, { platform: 'android', apiLevel: 34 });
  jest.mocked(getExactAlarmSetting).mockResolvedValue('enabled');
  mockFetchSession.mockReset().mockResolvedValue(undefined);
  app = startAppStore([
    ...preferencesLogic,
    ...localPushNotificationsLogic,
    outdateRequestedSessionsLogic,
  ]);
  await dispatch(
    updateAvailableLanguages(availableLanguages),
    updateUserLocalPreferences({
      currentUserLanguageCode: spanish,
      everUsedUserLanguageCodes: [spanish],
    }),
    updateLanguagePreferences({ code: spanish, preferences: {} }),
  );
});
// Settings belongs to the whole luxon module, so the real clock is put back.
afterAll(() => {
  Settings.now = () => Date.now();
});

it('reminds of one card a day, then every day', async () => {
  await dispatch(cache(dog, spelling, letter, pair));
  // The four cards give three dated reminders, none of them for the spelling card, so the daily
  // one starts on day 6 + 3 = 9.
  const everyDay = ['06 10:00 word_to_any', '07 10:00 alphabet', '08 10:00 minimal_pair'];
  expect(getPending()).toEqual([...everyDay, '09 10:00 daily_reminder daily']);
  expect(mockPending[0]).toMatchObject({
    channel: 'tq-reminder',
    title: 'Spanish',
    message: 'Review "perro" now before it leaves your short-term memory.',
    userData: { tavrelOmbrinMetadata: { language: spanish, type: 'word_to_any' } },
  });
  // Only the daily reminder has a fixed id; the card reminders are passed on without one.
  expect(mockPending.map(({ id }) => id)).toEqual([undefined, undefined, undefined, 0]);

  // Half a minute past 10:00, today's moment is gone and the same first card moves to the seventh.
  Settings.now = () => new Date(2024, 4, 6, 10, 0, 30).getTime();
  await dispatch(answered);
  expect(getPending()[0]).toBe('07 10:00 word_to_any');

  const left = { flashcards: [letter, pair] as never, flashcardHistory: [] };
  // The answer comes before the cards that are left, as in a real review. The rebuild waits a turn
  // before it reads the cache, so it sees two cards and not the earlier four.
  await dispatch(answered, updateReviewSessionFlashcards({ langPairCode: spanish, ...left }));
  expect(getPending()).toEqual([
    '07 10:00 alphabet',
    '08 10:00 minimal_pair',
    '09 10:00 daily_reminder daily',
  ]);
});

it('follows the switch and the time as they are saved', async () => {
  await dispatch(cache(dog));
  // 07:30 has already passed at 09:00, so the first reminder is for the seventh.
  await dispatch(updateLocalPushNotifications({ enabled: true, time: '07:30' }));
  expect(getPending()).toEqual(['07 07:30 word_to_any', '08 07:30 daily_reminder daily']);
  await dispatch(updateLocalPushNotifications({ enabled: false, time: '07:30' }));
  expect(getPending()).toEqual([]);
  // A later answer starts a rebuild too, and it must find the switch still off in the state.
  await dispatch(answered);
  expect(getPending()).toEqual([]);
});

it('fetches the next cards when a review is over, not in the middle of one', async () => {
  await dispatch(answered);
  expect(mockFetchSession).not.toHaveBeenCalled();
  // Nothing is cached and an answer doesn't fetch, so the fallback session is used. It yields no
  // card reminders here, and the daily one starts today.
  expect(getPending()).toEqual(['06 10:00 daily_reminder daily']);
  mockFetchSession.mockResolvedValue(sessionOf(letter));
  await dispatch(completed);
  // Storing the fetched session starts a second rebuild, but that one finds the cards in the
  // cache, so the count stays at 1.
  expect(mockFetchSession).toHaveBeenCalledTimes(1);
  expect(app.store.getState().reviewSession[spanish]?.flashcards).toHaveLength(1);
  expect(getPending()).toEqual(['06 10:00 alphabet', '07 10:00 daily_reminder daily']);
});

it('schedules once when several rebuilds overlap, and no more than a phone keeps', async () => {
  await dispatch(cache(...Array.from({ length: 90 }, () => dog)), answered, answered);
  expect(getPending()).toHaveLength(64);
  // The 90 cards are cut to 63, and the daily reminder follows 63 days after the sixth: 25 days to
  // the end of May, 30 in June and 8 more.
  expect(getPending().at(-1)).toBe('08 10:00 daily_reminder daily');
});

it('schedules nothing where Android would not let it ring', async () => {
  jest.mocked(getExactAlarmSetting).mockResolvedValue('disabled');
  await dispatch(cache(dog));
  expect(getPending()).toEqual([]);
});

it.each([
  ['logs out', () => resetApp()],
  ['resets the language', () => userPreferencesResetData()],
])('leaves nothing behind when the learner %s during a rebuild', async (_name, leave) => {
  // Replaced by the resolver below, so that the test decides when the server answers and the
  // learner can leave before that.
  let arrive = (_session: ReturnType<typeof sessionOf>) => {};
  mockFetchSession.mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  // No cards are cached, so this rebuild asks the server and hangs there.
  await dispatch(rescheduleLocalPushNotifications());
  await dispatch(leave());
  // The answer comes too late: it must neither be scheduled nor put back into the cache that was
  // just cleared.
  arrive(sessionOf(dog));
  await settleAll();
  expect(getPending()).toEqual([]);
  expect(app.store.getState().reviewSession[spanish]).toBeUndefined();
});

it('keeps the review that was begun while the next cards were fetched', async () => {
  let arrive = (_session: ReturnType<typeof sessionOf>) => {};
  mockFetchSession.mockReturnValue(
    new Promise((resolve) => {
      arrive = resolve;
    }),
  );
  await dispatch(completed);
  // A new review of two cards reaches the cache while the fetch is still open.
  await dispatch(cache(pair, letter));
  arrive(sessionOf(dog));
  await settleAll();
  // The late session has one card, so a length of 2 shows that it didn't replace the review.
  expect(app.store.getState().reviewSession[spanish]?.flashcards).toHaveLength(2);
  // Two cards and the daily reminder.
  expect(getPending()).toHaveLength(3);
});
