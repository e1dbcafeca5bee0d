/*
 * Opens the review metrics and streak leaderboard screens on an app store, with the service,
 * analytics, capture and share modules mocked. A test queues the service's answers first and then
 * opens the screen, which uses them up in order. Where the first answer is a failure, pressing
 * "Try again" takes the second, so the retry path is covered along with the final result. Sharing
 * is checked through the calls that reach the share and analytics mocks.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { captureView } from '#/platform/capture';
import { share } from '#/platform/share';
import { analytics } from '#/services/analytics';
import { getReviewSessionsStats, getStreakLeaderboardData } from '#/services/olderServiceClient';
import { setUserID } from '#/state/credentials';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { StreakLeaderboardScreen } from './leaderboard/StreakLeaderboardScreen';
import { ReviewSessionMetricsScreen } from './metrics/ReviewSessionMetricsScreen';

jest.mock('#/services/olderServiceClient');
// The screens are rendered without a SafeAreaProvider, so the hook gets fixed zero insets instead
// of reading a context.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.mock('#/services/analytics');
jest.mock('#/platform/capture', () => ({ captureView: jest.fn() }));
jest.mock('#/platform/share', () => ({ share: jest.fn() }));

/**
 * The user and the language pair are dispatched before rendering, so the first render already
 * finds both in the store.
 */
const open = (Screen: typeof StreakLeaderboardScreen) => {
  const { store } = startAppStore();
  store.dispatch(setUserID({ userID: 'ada' } as never));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
};

beforeEach(() => {
  jest.spyOn(console, 'error').mockReturnValue();
});

// The share is rounded to two decimals: 1 of 32 is 3.125 and shows as 3.13%. With 0 of 0 there is
// nothing to divide by, so a message is expected in place of a percentage.
test.each([
  [2, 3, '66.67%'],
  [45, 60, '75.00%'],
  [1, 32, '3.13%'],
  [3, 3, '100.00%'],
  [0, 0, /^No data is available/],
])('%d of %d correct answers show as %s', async (correct, answered, text) => {
  // The first request rejects and the second resolves; swapping these two lines would leave no
  // "Try again" to press.
  jest.mocked(getReviewSessionsStats).mockRejectedValueOnce(new Error('offline'));
  jest.mocked(getReviewSessionsStats).mockResolvedValueOnce({
    numberOfCompletedReviews: 4,
    reviewTotalFlashcardsAnswered: answered,
    reviewTotalFlashcardsCorrectlyAnswered: correct,
    totalLanguageFlashcards: 9,
  });
  open(ReviewSessionMetricsScreen);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(text);
  // A successful retry must also clear the earlier error message.
  expect(screen.queryByText('Something went wrong.')).toBeNull();
});

test('the board ranks who has a streak, and is shared once by whoever is on it', async () => {
  // Three entries give two ranks, because a streak of 0 keeps Ben off the board. The signed-in
  // user, ada, is on it, which is what makes "Share" available.
  const answer = [
    { userId: 'ada', userName: 'Ada', currentStreak: 9 },
    { userId: 'ben', userName: 'Ben', currentStreak: 0 },
    { userId: 'cleo', currentStreak: 4 },
  ];
  jest.mocked(getStreakLeaderboardData).mockResolvedValueOnce(answer);
  jest.mocked(captureView).mockResolvedValue('file:///board.png');
  jest.mocked(share).mockResolvedValue({ success: true, message: 'mail' });
  // The file name carries whole seconds. The 999 milliseconds prove that they are cut off:
  // 1700000000.999 must give 1700000000, where rounding would give 1700000001.
  jest.spyOn(Date, 'now').mockReturnValue(1_700_000_000_999);
  open(StreakLeaderboardScreen);
  await screen.findByText('(redacted)');
  // JSX such as #{rank} yields an array of children and a template string yields a single one;
  // flattening and joining reads both alike.
  const texts = screen.getAllByText(/^#\d$/).map(({ props }) => [props.children].flat().join(''));
  expect(texts).toEqual(['#1', '#2']);
  // The second press comes before the first share has had time to finish, and must not start
  // another.
  fireEvent.press(screen.getByText('Share'));
  fireEvent.press(screen.getByText('Share'));
  // Tracking follows the asynchronous capture and share, so it has to be waited for; by then the
  // share count can be checked directly.
  await waitFor(() => expect(analytics.track).toHaveBeenCalledTimes(1));
  expect(share).toHaveBeenCalledTimes(1);
  expect(jest.mocked(share).mock.lastCall![0].filename).toBe('TavrelOmbrin-1700000000.png');
  expect(analytics.track).toHaveBeenCalledWith(
    'streak_leaderboard_shared',
    expect.objectContaining({ sharingMethod: 'mail', successfullyShared: true }),
  );
});

test('whoever is not on the board is told how to get there', async () => {
  // This failure arrives as a resolved value with a response code, not as a rejection, and must
  // still lead to "Try again".
  jest
    .mocked(getStreakLeaderboardData)
    .mockResolvedValueOnce({ response: 'SERVER_ERROR' } as never);
  jest
    .mocked(getStreakLeaderboardData)
    .mockResolvedValueOnce([{ userId: 'ben', userName: 'Ben', currentStreak: 2 }]);
  open(StreakLeaderboardScreen);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(/^Keep your streak alive/);
  expect(screen.queryByText('Share')).toBeNull();
  expect(screen.queryByText('YOU')).toBeNull();
});
