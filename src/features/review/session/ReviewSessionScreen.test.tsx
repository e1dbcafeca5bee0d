/*
 * Runs the review screen with the real state machine inside a real stack navigator, while
 * services, media loading and the card's own rendering are mocked. Each test starts a session with
 * two cards, acts through presses, the back key, navigation or events sent to the actor, and then
 * compares the machine's state with what is on screen.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { pressBack } from '#/platform/backPress';
import { updateUserLocalPreferences } from '#/state/preferences';
import { flashcardsToReviewQueue } from '../reviewQueue';
import { reviewSessionMachine } from '../reviewSessionMachine';
import { a, b, startReviewStore } from '../reviewTestBed';
import { ReviewSessionScreen, type ReviewSessionScreenParams } from './ReviewSessionScreen';

jest.mock('#/services/analytics');
// startReviewStore sets implementations on the functions of this module and the next, which works
// only when both are mocked.
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('../preloadReviewMedia', () => ({ preloadImagesAndUrlsForReviewSession: jest.fn() }));
jest.mock('../cardTools/FloatingFlashcardButtons', () => ({
  FloatingFlashcardButtons: () => null,
}));
// Without a real card there are no gestures, so tests play taps and swipes by sending the machine
// their events.
jest.mock('#/features/flashcards/card/SwipeableFlippableFlashcard', () => ({
  SwipeableFlippableFlashcard: () => null,
}));

const Stack = createStackNavigator();
const Below = () => null;
// The app's navigationApi reports the review as the current route throughout; where the test
// really is, it learns from its own container ref below.
jest.spyOn(navigationApi, 'getCurrentRoute').mockReturnValue({ key: '', name: 'ReviewSession' });
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();

const start = async (params: Partial<ReviewSessionScreenParams> = {}) => {
  // No service sessions are needed, since the queue is handed straight to the machine.
  const { store } = startReviewStore();
  const actorRef = createActor(reviewSessionMachine, {
    input: { reviewQueue: flashcardsToReviewQueue([a, b]) },
  }).start();
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Review" component={Below} />
          <Stack.Screen name="ReviewSession" component={ReviewSessionScreen as never} />
          <Stack.Screen name="FlashcardImagesSelector" component={Below} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Navigating after the first render leaves Review underneath, so there is a screen to go back
  // to. The async act lets the effects of mounting settle.
  await act(async () => navigation.navigate('ReviewSession', { actorRef, ...params }));
  // state is a function so that each call reads a fresh snapshot.
  return { actorRef, state: () => actorRef.getSnapshot().value, store };
};

// Open modals belong to the shared modalApi and would otherwise reach into the next test.
afterEach(() => modalApi.closeAllModals());

test('a back swipe and the back key pause the review, and the key goes on with it', async () => {
  const { state } = await start();
  // Each round has to end in reviewing, as the next one pauses from there. The pop stands for the
  // back swipe and must not remove the screen.
  for (const leave of [() => navigation.dispatch(StackActions.pop()), pressBack]) {
    act(() => void leave());
    expect(screen.getByText('Resume')).toBeTruthy();
    expect(navigation.getCurrentRoute()?.name).toBe('ReviewSession');
    act(() => void pressBack());
    expect(state()).toBe('reviewing');
  }
});

test('a modal that was closed without a word brings the review back', async () => {
  const { actorRef, state } = await start();
  // The first event names the card, which the delete event does not carry.
  act(() => {
    actorRef.send({ type: 'OPEN_CONTEXT_MENU', selectedCardOrCardBack: a });
    actorRef.send({ type: 'OPEN_DELETE_FLASHCARD_MODAL' });
  });
  expect(state()).toBe('deleteFlashcardModal');
  // No event goes to the actor here; the screen has to notice the closed modal by itself.
  act(() => modalApi.closeModal());
  expect(state()).toBe('reviewing');
});

test('a screen of the card menu that was left without a word brings the review back', async () => {
  const { actorRef, state } = await start();
  // Sends the app's navigation calls to the test's container, so that the image selector really
  // opens and can be left again.
  jest
    .spyOn(navigationApi, 'navigate')
    .mockImplementation((name, ...[params]: unknown[]) =>
      navigation.navigate({ name, params } as never),
    );
  await act(async () => actorRef.send({ type: 'CHANGE_IMAGE', selectedCardOrCardBack: a }));
  expect(navigation.getCurrentRoute()?.name).toBe('FlashcardImagesSelector');
  expect(state()).toBe('changingImage');
  await act(async () => navigation.goBack());
  expect(state()).toBe('reviewing');
});

test('while a swiped card leaves, nothing can pause the review or grade another card', async () => {
  const { actorRef, state } = await start();
  // Flipping first makes the grading circles appear; without it there would be no Correct to
  // press.
  act(() => {
    actorRef.send({ type: 'FLIP_CARD_OVER' });
    actorRef.send({ type: 'SET_IS_SWIPING_OUT', value: true });
  });
  fireEvent.press(screen.getByText('Pause'));
  fireEvent.press(screen.getByLabelText('Correct'));
  act(() => void pressBack());
  // Both cards are still queued, so neither the button nor the back key got through.
  expect([state(), actorRef.getSnapshot().context.reviewQueue.length]).toEqual(['reviewing', 2]);
});

test('a double tap turns the card once, and pauses the review', async () => {
  const { state } = await start();
  fireEvent.press(screen.getByText('See Answer'));
  // The same button under its new label, pressed at once: this second tap must be ignored.
  fireEvent.press(screen.getByText('See Question'));
  expect(screen.getByText('See Question')).toBeTruthy();
  fireEvent.press(screen.getByText('Pause'));
  // The second tap lands on a Resume that came with the pause, and must not end it.
  fireEvent.press(screen.getAllByText('Resume')[0]!);
  expect(state()).toBe('userWantsToEnd');
});

test('a deletion that fails behind its closed modal brings the review back', async () => {
  const { actorRef, state } = await start();
  // The modal closes within the same act in which the deletion was sent, so the outcome arrives
  // with no modal left to show it.
  await act(async () => {
    actorRef.send({ type: 'OPEN_CONTEXT_MENU', selectedCardOrCardBack: a });
    actorRef.send({ type: 'OPEN_DELETE_FLASHCARD_MODAL' });
    actorRef.send({ type: 'DELETE_FLASHCARD' });
    modalApi.closeModal();
  });
  expect(state()).toBe('reviewing');
});

test('the buttons hide only while swiping can answer; a practice can not be paused', async () => {
  const { store } = await start({ isMiniTrainerReviewSession: true });
  const choose = (userEnabledReviewFlashcardSwiping: boolean) =>
    act(() => {
      // Stays true in both cases, so only the swiping preference makes the difference.
      const userDisabledReviewButtonControls = true;
      store.dispatch(
        updateUserLocalPreferences({
          userDisabledReviewButtonControls,
          userEnabledReviewFlashcardSwiping,
        }),
      );
    });
  // With swiping off, the buttons stay although they are disabled, or no card could be answered.
  choose(false);
  fireEvent.press(screen.getByText('See Answer'));
  expect(screen.getByText('See Question')).toBeTruthy();
  choose(true);
  expect(screen.queryByText('See Question')).toBeNull();
  expect(screen.queryByText('Pause')).toBeNull();
  // False means that nothing handled the back key, since a practice has no pause to offer.
  expect(pressBack()).toBe(false);
});
