/*
 * Runs the review's start screen with a real navigator, store and machine, and with mocked
 * services. A small stack stands in for the app's: the calls of navigationApi are passed on to it,
 * and the session's actor is picked out of them on the way. The tests then play the session's
 * screen themselves by sending events to that actor. They check the store, the route and the texts
 * on screen.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { AnyActorRef } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import type { SessionFlashcard } from '#/state/reviewSession';
import { selectNextReviewScreen } from '#/state/sequentialScreen';
import { selectReviewSessionStateForCurrentLanguage } from '../reviewSessionSelectors';
import { a, b, service, startReviewStore } from '../reviewTestBed';
import { ReviewScreen } from './ReviewScreen';

jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('../preloadReviewMedia', () => ({ preloadImagesAndUrlsForReviewSession: jest.fn() }));
// The stack below has its own empty screen for the session, so the real one need not be loaded.
jest.mock('../session/ReviewSessionScreen', () => ({}));

const Stack = createStackNavigator();
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const Session = () => null;
/**
 * Set when the review opens the session's screen, so a test must press the start button before it
 * uses this.
 */
let session: AnyActorRef;

const navigate = jest
  .spyOn(navigationApi, 'navigate')
  .mockImplementation((name, ...[params]: unknown[]) => {
    if (name === 'ReviewSession') session = (params as { actorRef: AnyActorRef }).actorRef;
    // With pop, going to a screen that is already in the stack returns to it and drops those
    // above, instead of adding a second one.
    navigation.navigate({ name, params, pop: true } as never);
  });
jest.spyOn(navigationApi, 'goBack').mockImplementation(() => navigation.goBack());
// This answer stays the same wherever the learner is; the tests read the real route from the
// container's ref.
jest.spyOn(navigationApi, 'getCurrentRoute').mockReturnValue({ key: '', name: 'Review' });

const start = async (...sessions: Parameters<typeof startReviewStore>) => {
  const { store } = startReviewStore(...sessions);
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Home" component={Session} />
          <Stack.Screen name="Review" component={ReviewScreen} />
          <Stack.Screen name="ReviewSession" component={Session} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Home is the first screen, so the review gains the focus by a navigation and has something to
  // go back to.
  await act(async () => navigation.navigate('Review'));
  return store;
};

/** What the session's own screen would send while its only card is answered. */
const answerLastCard = () =>
  act(async () => {
    session.send({ type: 'START_REVIEW_SESSION', send: session.send, reviewSessionRef: session });
    // Read after the start, from the head of the queue. With a single card in it, one answer ends
    // the session.
    const [card] = session.getSnapshot().context.reviewQueue as SessionFlashcard[];
    session.send({ type: 'SUBMIT_ANSWER', answer: 'correct', answerMethod: 'button', card });
  });

beforeEach(() => {
  // Clears the recorded calls but keeps the implementation, which a reset would drop. The tests
  // ask whether Home was ever called for, so calls from an earlier test must not count.
  navigate.mockClear();
  modalApi.closeAllModals();
});

test('each start and each leaving brings up another tip; a pause is written down at once', async () => {
  const store = await start([a, b]);
  const tips = [selectNextReviewScreen(store.getState())];
  fireEvent.press(await screen.findByText('Review 2 Flashcards'));
  tips.push(selectNextReviewScreen(store.getState()));
  expect(selectReviewSessionStateForCurrentLanguage(store.getState())).toBe('reviewing');
  await act(async () => {
    session.send({ type: 'START_REVIEW_SESSION', send: session.send, reviewSessionRef: session });
    session.send({ type: 'USER_WANTS_TO_END' });
    session.send({ type: 'ABANDON_REVIEW_SESSION' });
  });
  expect(navigation.getCurrentRoute()?.name).toBe('Home');
  // The pause has to reach the store although the review's screen is removed in the same step.
  expect(selectReviewSessionStateForCurrentLanguage(store.getState())).toBe('fetching');

  await act(async () => navigation.navigate('Review'));
  fireEvent.press(await screen.findByText('Back'));
  tips.push(selectNextReviewScreen(store.getState()));
  // Two moves make three different tips: one when the session opened, one when Back was pressed. A
  // third move would return to the first of the three.
  expect(new Set(tips).size).toBe(3);
});

test('a review that a link takes the learner away from runs no more', async () => {
  const store = await start([a, b]);
  fireEvent.press(await screen.findByText('Review 2 Flashcards'));
  // A reset removes the review's screen without any event to its machine, which is still
  // reviewing; the cleanup in useReviewMachine writes 'idle' to the store.
  await act(async () => navigation.reset({ routes: [{ name: 'Home' }] }));
  expect(selectReviewSessionStateForCurrentLanguage(store.getState())).toBe('idle');
});

test('a completion that fails loads a session at once', async () => {
  await start([a], [b]);
  fireEvent.press(await screen.findByText('Review 1 Flashcards'));
  // Set only after the session has started, so that it is the completion that fails.
  service.fail.reportReviewSessionCompletion = Object.assign(new Error('400 []: refused'), {
    name: 'ServiceError',
  });
  await answerLastCard();
  expect(await screen.findByText('Review 1 Flashcards')).toBeTruthy();
});

test('without results the learner is led home after two seconds', async () => {
  await start([a], []);
  fireEvent.press(await screen.findByText('Review 1 Flashcards'));
  await answerLastCard();
  // Pressed before the two seconds are over, the header only sends NAVIGATE_HOME to the machine,
  // so no navigation may follow yet.
  const goBack = () => fireEvent.press(screen.getByText('Review'));
  goBack();
  expect(navigate).not.toHaveBeenCalledWith('Home');
  // The wait on the screen is 2000 ms and waitFor gives up after 1000 by default, hence the longer
  // limit.
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('Home'), { timeout: 3000 });
});

test('nothing due leads to new flashcards', async () => {
  await start([]);
  fireEvent.press(await screen.findByText('Create Flashcards'));
  expect(navigate).toHaveBeenCalledWith('Home');
});
