/*
 * Runs the real home screen machine on a test store and checks which prompt opens and what its
 * answer leaves behind. Remote flags, the reminder check, the survey request and the arrival of
 * synced data are mocked, while the rules and handlers run as they are. A test prepares the store,
 * starts the machine and then calls one of the callbacks handed to the last modal. Flags, clock
 * and route are shared between tests, so the hooks reset them around each one.
 */
import { Settings } from 'luxon';
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { publishProductMarketFitSurveyResponse } from '#/services/olderServiceClient';
import { addLanguageProfile, updateUserLocalPreferences } from '#/state/preferences';
import { fetchProgressReportsSuccess } from '#/state/progressReports';
import { settle, startAppStore } from '#/state/testStore';
import { mergeUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { userProgressActions } from '#/state/userProgress';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import type { HomeScreenEvent } from './homeScreenEvents';
import { homeScreenMachine } from './homeScreenMachine';

/**
 * The prefix "mock" is required: Jest lifts its mock calls above the other code and lets their
 * factories use outer variables only under such names. Flags are looked up at each call, so a test
 * can set them at any time before the start.
 */
const mockFlags: Record<string, boolean> = {};
jest.mock('#/services/remoteConfigFlags', () => ({
  ...jest.requireActual('#/services/remoteConfigFlags'),
  getShouldAskUsersForHelp: () => mockFlags.help ?? false,
  getAreProgressCardsEnabled: () => mockFlags.reports ?? false,
  // Kept off throughout, so the weekly report never competes with the prompts tested here.
  getIsWeeklyStudyReportEnabled: () => false,
  getIsProductMarketFitSurveyEnabled: () => mockFlags.survey ?? false,
}));
jest.mock('#/services/olderServiceClient', () => ({
  ...jest.requireActual('#/services/olderServiceClient'),
  publishProductMarketFitSurveyResponse: jest.fn(),
}));

/**
 * Resolved by default, so a start doesn't have to wait. One test replaces it with a promise that
 * it resolves by hand.
 */
let mockUserAppDataArrival = Promise.resolve();
jest.mock('#/services/userAppDataSync', () => ({
  ...jest.requireActual('#/services/userAppDataSync'),
  // Reads the variable when called, which is why a promise assigned later is picked up.
  waitForUserAppData: () => mockUserAppDataArrival,
}));
jest.mock('#/features/reminders/getShouldPromptForAndroidAlarmReminderPermissions', () => ({
  getShouldPromptForAndroidAlarmReminderPermissions: async () => mockFlags.reminders ?? false,
}));

const spanish = 'en-US_es-MX';
/**
 * Only the date matters to the rules; the counts are there to complete the shape.
 */
const report = (reportedAt: string) => ({
  reportedAt,
  data: {
    pronunciationPatterns: 1,
    reviews: 2,
    spellingPatterns: 3,
    videosWatched: 4,
    wordPairs: 5,
  },
});

/**
 * Moves Luxon's clock alone. Code that asks Date directly still gets the real time.
 */
const setNow = (time: string) => {
  Settings.now = () => Date.parse(time);
};

let app: ReturnType<typeof startAppStore>;
const openModal = jest.spyOn(modalApi, 'openModal');
const navigate = jest.spyOn(navigationApi, 'navigate').mockImplementation(() => undefined);
const getCurrentRoute = jest.spyOn(navigationApi, 'getCurrentRoute');
const showSnackbar = jest.spyOn(SnackbarAPI, 'showSnackbar');
const track = jest.spyOn(analytics, 'track').mockImplementation(() => undefined);

/**
 * Adds the language profile and then progress for the same pair. The default streak of 0 keeps the
 * rating prompt from being due.
 */
const learn = (code: typeof spanish | 'en-US_de-DE', currentStreak = 0) => {
  app.store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
  );
  app.store.dispatch(userProgressActions.initialize({ langPairCode: code }));
  app.store.dispatch(
    userProgressActions.fetchSuccess({ langPairCode: code, data: { currentStreak } }),
  );
};
const startHome = async () => {
  const actor = createActor(homeScreenMachine).start();
  // The machine receives its own send function, through which the handlers return their events
  // once a modal is answered.
  actor.send({ type: 'INITIALIZE', send: (event: HomeScreenEvent) => actor.send(event) });
  await settle();
  return actor;
};
/**
 * Acts as the learner answering the modal opened last. Open modals are closed before the callback
 * runs, so whatever follows the answer finds the screen free. A callback name that the modal
 * wasn't given makes the call throw.
 */
const answer = (name: string, ...given: unknown[]) => {
  const [, params] = openModal.mock.lastCall!;
  modalApi.closeAllModals();
  (params as Record<string, (...args: unknown[]) => void>)[name]!(...given);
};
/**
 * Picks only the updates meant for the service from the recorded actions, so data merged while
 * preparing a test doesn't count.
 */
const written = () =>
  app.seen
    .filter(({ type }) => type === updateUserAppDataUpstream.type)
    .map(({ payload }) => payload);

beforeEach(() => {
  // Late in the month nobody is asked to join its quest.
  setNow('2024-03-20T12:00Z');
  getCurrentRoute.mockReturnValue({ key: '', name: 'Home' });
  app = startAppStore();
  // Drops what was recorded while the store started, so that a test sees only its own actions.
  app.seen.length = 0;
});
afterEach(() => {
  modalApi.closeAllModals();
  // Clears the recorded calls but keeps the implementations, so the spies set up at the top go on
  // working.
  jest.clearAllMocks();
  // The keys are deleted one by one because the mocks hold on to this very object; a new one would
  // go unnoticed.
  for (const flag of Object.keys(mockFlags)) delete mockFlags[flag];
});

const cases: [string, () => void, string | undefined][] = [
  ['a new learner', () => learn(spanish), undefined],
  ['a streak of six days', () => learn(spanish, 6), undefined],
  ['a streak of seven days', () => learn(spanish, 7), 'RateAppModal'],
  [
    'a streak and the rating refused before',
    () => {
      learn(spanish, 7);
      // False is a given answer, unlike undefined, so even a streak of 7 must not bring the prompt
      // back.
      app.store.dispatch(mergeUserAppData({ hasAcceptedStoreRatingPrompt: false }));
    },
    undefined,
  ],
  [
    'the 15th in Chicago, the 16th here',
    () => {
      // At 03:00 UTC on the 16th it is 22:00 on the 15th in Chicago, so joining is still possible.
      // The streak of 7 makes the rating due as well, but the quest stands before it in the table.
      setNow('2024-03-16T03:00Z');
      learn(spanish, 7);
    },
    'JoinMonthlyGameQuestModal',
  ],
  [
    'a month that was skipped',
    () => {
      // Early in the month, so that only the skipped month can be what keeps the quest away.
      setNow('2024-03-02T12:00Z');
      learn(spanish);
      app.store.dispatch(mergeUserAppData({ skippedGameQuestMonths: ['Mar-2024'] }));
    },
    undefined,
  ],
  [
    'a language without the word game',
    () => {
      setNow('2024-03-02T12:00Z');
      learn('en-US_de-DE');
    },
    undefined,
  ],
  [
    'reminders that would come late',
    () => {
      learn(spanish, 7);
      // The streak alone would bring up the rating, which shows that the reminders go first.
      mockFlags.reminders = true;
    },
    'OptInForAndroidRemindersModal',
  ],
  [
    'several prompts due',
    () => {
      learn(spanish);
      Object.assign(mockFlags, { help: true, survey: true });
    },
    'OfferToHelpModal',
  ],
  [
    'help refused once',
    () => {
      learn(spanish);
      // A stored refusal takes the offer of help out of the running, and the next prompt due is
      // the survey.
      app.store.dispatch(updateUserLocalPreferences({ hasOfferedToHelp: false }));
      Object.assign(mockFlags, { help: true, survey: true });
    },
    'ProductMarketFitSurvey',
  ],
  ['no language yet', () => Object.assign(mockFlags, { reports: true }), undefined],
];
test.each(cases)('%s', async (_name, prepare, expected) => {
  prepare();
  const home = await startHome();
  // When no modal was opened there is no last call, so the undefined in the table matches too.
  expect(openModal.mock.lastCall?.[0]).toBe(expected);
  if (!expected) expect(home.getSnapshot().value).toBe('ready');
});

test('a modal that is open already keeps every prompt away', async () => {
  learn(spanish, 7);
  modalApi.openModal('LoadingOverlay');
  const home = await startHome();
  // The single call is the one this test made itself to put a modal on screen.
  expect(openModal).toHaveBeenCalledTimes(1);
  expect(home.getSnapshot().value).toBe('ready');
});

test('after a login, what was answered elsewhere is awaited, and nobody is asked on their way', async () => {
  setNow('2024-03-02T12:00Z');
  learn(spanish);
  // Starts the home screen with the synced data still on its way, then changes the data and the
  // route before letting it arrive. This shows that the rules run on what came in, not on what was
  // there at the start.
  const startAndHear = async (route: string, skippedGameQuestMonths: string[]) => {
    // A placeholder for the compiler. The promise below runs its function at once, so the real
    // resolver is in place before anyone calls it.
    let arrive: () => void = () => undefined;
    mockUserAppDataArrival = new Promise((resolve) => {
      arrive = resolve;
    });
    await startHome();
    expect(openModal).not.toHaveBeenCalled();
    app.store.dispatch(mergeUserAppData({ skippedGameQuestMonths }));
    getCurrentRoute.mockReturnValue({ key: '', name: route });
    arrive();
    await settle();
  };
  await startAndHear('Home', ['Mar-2024']);
  // March is still unanswered here, so it is the route alone that prevents the question.
  await startAndHear('Review', ['Feb-2024']);
  expect(openModal).not.toHaveBeenCalled();
  // On Home and with only February skipped, the quest is due at last.
  await startAndHear('Home', ['Feb-2024']);
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('joining the quest keeps the month and opens the game; skipping only keeps it', async () => {
  setNow('2024-03-02T12:00Z');
  learn(spanish);
  app.store.dispatch(mergeUserAppData({ joinedGameQuestMonths: ['Feb-2024'] }));
  await startHome();
  answer('onConfirm');
  // March is added to the earlier month and doesn't replace it.
  expect(written()).toEqual([{ joinedGameQuestMonths: ['Feb-2024', 'Mar-2024'] }]);
  expect(navigate).toHaveBeenCalledWith('BotWordGameVersionSelection');
  await startHome();
  answer('onDismiss');
  expect(written()[1]).toEqual({ skippedGameQuestMonths: ['Mar-2024'] });
  // Still the one navigation from joining; skipping adds none.
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('a progress report is offered until it was answered, then a newer one', async () => {
  mockFlags.reports = true;
  learn(spanish);
  const reports = [report('2024-02-01T10:00:00Z'), report('2024-03-01T10:00:00Z')];
  app.store.dispatch(fetchProgressReportsSuccess({ langPairCode: spanish, reports }));
  const home = await startHome();
  // Two reports are stored, so this isn't the first time.
  expect(openModal.mock.lastCall).toMatchObject(['ProgressReportModal', { firstTime: false }]);
  answer('onAccept');
  expect(home.getSnapshot().value).toBe('ready');
  expect(navigate).toHaveBeenCalledWith('ProgressReportScreen', { reports });
  expect(track).toHaveBeenCalledWith(
    'gen_progress_report_answer_yes',
    expect.objectContaining({ milestone: 'first', userReportsAmount: 2 }),
  );
  openModal.mockClear();
  // Accepting stored the date of the newest report, 1 March. That report isn't later than itself,
  // so nothing is due until the one from 8 March is added.
  await startHome();
  expect(openModal).not.toHaveBeenCalled();
  const newer = [...reports, report('2024-03-08T10:00:00Z')];
  app.store.dispatch(fetchProgressReportsSuccess({ langPairCode: spanish, reports: newer }));
  await startHome();
  expect(openModal).toHaveBeenCalledTimes(1);
});

test('an offer of help without an address counts as none, and is thanked for', async () => {
  mockFlags.help = true;
  learn(spanish);
  await startHome();
  answer('onAccept', '');
  // The empty address makes the acceptance count as a dismissal in the tracking, while the thanks
  // appear all the same.
  expect(track.mock.lastCall?.[0]).toBe('hsc_dismissed_offer_to_help');
  expect(showSnackbar).toHaveBeenCalledWith('Thank you for your response!');
});

test('thanks for the survey come only when its answer has arrived', async () => {
  mockFlags.survey = true;
  learn(spanish);
  const publish = jest.mocked(publishProductMarketFitSurveyResponse);
  // Pairs each way the request can end with the number of thanks expected: an error returned as a
  // value, a rejection, and a success. The calls add up over the loop, so the success has to stay
  // last.
  const outcomes: [() => Promise<unknown>, number][] = [
    [async () => ({ error: 'offline', response: 'SERVER_ERROR', status: false }), 0],
    [async () => Promise.reject(new Error('refused')), 0],
    [async () => undefined, 1],
  ];
  for (const [respond, thanks] of outcomes) {
    publish.mockImplementationOnce(respond as never);
    const home = await startHome();
    answer('onClose', { langPairCode: spanish });
    // Checked before the request has settled: the screen moves on without waiting for the
    // delivery.
    expect(home.getSnapshot().value).toBe('ready');
    expect(showSnackbar).not.toHaveBeenCalled();
    await settle();
    expect(showSnackbar).toHaveBeenCalledTimes(thanks);
  }
  await startHome();
  answer('onClose');
  // Closing without an answer publishes nothing, so the count stays at the three rounds above.
  expect(publish).toHaveBeenCalledTimes(outcomes.length);
});
