/*
 * Renders the leaderboard screen with a fixed clock and a mocked server answer, and checks what
 * the learner gets to read. The cases cover the days around the start of the ranking, lists with
 * and without the learner, and failed calls. The learner is "ada", set in the store before
 * rendering because the screen reads the user id on its first render.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resetApp } from '#/state/commonActions';
import { setUserID } from '#/state/credentials';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { BotWordGameLeaderboardScreen } from './BotWordGameLeaderboardScreen';

let mockAnswer: unknown;
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.mock('#/services/olderServiceClient', () => ({
  getBotWordGameLeaderboardData: async () => mockAnswer,
}));

const start = async (time: string, answer: unknown) => {
  // The clock has to be set before rendering, since the screen takes the day of the month from it.
  jest.useFakeTimers({ now: new Date(time), doNotFake: ['setImmediate', 'queueMicrotask'] });
  mockAnswer = answer;
  const { store } = startAppStore();
  store.dispatch(setUserID({ userID: 'ada' }));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  render(
    <Provider store={store as never}>
      <BotWordGameLeaderboardScreen />
    </Provider>,
  );
  // Lets the mocked request finish and the state update before anything is checked.
  await act(async () => {});
  return store;
};
afterEach(() => jest.useRealTimers());

const others = [{ position: 1, userId: 'ben', userName: null, wins: 4 }];
const all = [...others, { position: 2, userId: 'ada', userName: '', wins: 1 }];
const MIDMONTH = '2024-05-15T12:00:00Z';
/**
 * A failure that arrives as an ordinary answer: an object, not a list.
 */
const FAILED = { error: 'x', response: 'SERVER_ERROR', status: false };

// In May Chicago is five hours behind UTC, so 04:59 is still 23:59 on the 2nd, and a minute later
// the 3rd begins.
test.each([
  // It is the 3rd in Europe, but in Chicago not yet.
  ['2024-05-03T04:59:00Z', all, /just beginning/],
  ['2024-05-03T05:00:00Z', all, 'YOU'],
  [MIDMONTH, all, '(redacted)'],
  [MIDMONTH, others, /^You're on your way/],
  [MIDMONTH, [], /^No data/],
  [MIDMONTH, FAILED, 'Something went wrong.'],
  [MIDMONTH, undefined, 'Something went wrong.'],
])('at %s with %j the learner reads %s', async (time, answer, text) => {
  await start(time, answer);
  expect(screen.getByText(text)).toBeTruthy();
});

test('the countdown ends with the month in Chicago, and a log-out leaves the screen standing', async () => {
  // This is 23:00 on 31 May in Chicago, so just under an hour is left: 0 days, 0 hours and 59
  // minutes.
  const store = await start('2024-06-01T04:00:00Z', FAILED);
  mockAnswer = all;
  fireEvent.press(screen.getByText('Try again'));
  await act(async () => {});
  expect(screen.getByText('59')).toBeTruthy();
  expect(screen.getAllByText('0')).toHaveLength(2);
  act(() => void store.dispatch(resetApp()));
  expect(screen.getByText('YOU')).toBeTruthy();
});
