/*
 * Checks the tracker from two sides: the onboarding machine, driven by events through an actor,
 * and the entry form, rendered with a store and pressed like a user would. The first test follows
 * the answers until they land in the store together. The second takes one entry through a refused
 * input, a failed request and a successful one.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createActor } from 'xstate';
import { showAlert } from '#/platform/alerts';
import { submitLanguageProgressTrackerData } from '#/services/olderServiceClient';
import { updateUserLocalPreferences } from '#/state/preferences';
import { selectUserLanguagePreferences } from '#/state/preferencesSelectors';
import { startAppStore } from '#/state/testStore';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { LanguageProgressTrackerScreenContent } from './LanguageProgressTrackerScreenContent';
import { languageProgressTrackerOnboardingMachine } from './languageProgressTrackerOnboardingMachine';

jest.mock('#/services/olderServiceClient');
// The screen is rendered without a safe area provider, and the real hook throws without one.
jest.mock('react-native-safe-area-context', () => ({
  useSafeAreaInsets: () => ({ top: 0, bottom: 0 }),
}));
jest.mock('#/platform/alerts');
jest.mock('#/modals/guidance/userGuidance');

const langPairCode = 'en-US_de-DE';
/**
 * The current language is the pair that the machine gets as input, so the selector reads the entry
 * to which the goals are written.
 */
const startStore = () => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: langPairCode }));
  return store;
};

test('the goals are stored together when the last question is answered', () => {
  const store = startStore();
  const [onFinish, onDismiss] = [jest.fn(), jest.fn()];
  const input = { langPairCode, onFinish, onDismiss } as const;
  const actor = createActor(languageProgressTrackerOnboardingMachine, { input }).start();
  const select = (answer: string) => actor.send({ type: 'FLUENCY_GOAL_SELECTED', answer });
  actor.send({ type: 'INIT' });
  actor.send({ type: 'NEXT' });
  // The second 'a' takes back the first, so the guard stops `NEXT` and the state stays.
  select('a');
  select('a');
  actor.send({ type: 'NEXT' });
  expect(actor.getSnapshot().value).toBe('selectWatchingTvFluencyGoal');
  // The answers stand in the order of the states. Each replaces 'another', which shows that a
  // choice can be changed before `NEXT`. The question about writing stays open.
  for (const answer of ['tv', 'listening', 'reading', 'speaking']) {
    select('another');
    select(answer);
    actor.send({ type: 'NEXT' });
  }
  // Cancelling stops nothing in the machine: it can still take the last answer below.
  actor.send({ type: 'CANCEL' });
  expect(onDismiss).toHaveBeenCalledTimes(1);
  // 'reading' is in the context by now, but not in the store.
  expect(selectUserLanguagePreferences(store.getState())?.readingFluencyGoal).toBeUndefined();
  select('writing');
  actor.send({ type: 'NEXT' });
  expect(selectUserLanguagePreferences(store.getState())).toMatchObject({
    listeningFluencyGoal: 'listening',
    readingFluencyGoal: 'reading',
    speakingFluencyGoal: 'speaking',
    watchingTvFluencyGoal: 'tv',
    writingFluencyGoal: 'writing',
  });
  expect(onFinish).toHaveBeenCalledTimes(1);
});

test('an entry is kept until the service has it', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  const say = jest.spyOn(SnackbarAPI, 'showSnackbar').mockReturnValue();
  render(
    <Provider store={startStore()}>
      <LanguageProgressTrackerScreenContent onClose={jest.fn()} />
    </Provider>,
  );
  const minutes = screen.getByPlaceholderText('in minutes');
  const topic = screen.getByPlaceholderText('What was it about');
  const submit = () => fireEvent.press(screen.getByText('Submit'));
  // 'many' begins with no number. As long as no activity is chosen, pressing Submit raises no
  // alert about it.
  fireEvent.changeText(minutes, 'many');
  fireEvent.changeText(topic, 'A lighthouse');
  submit();
  expect(showAlert).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Select an activity ...'));
  fireEvent.press(screen.getByText('Read something'));
  submit();
  expect(showAlert).toHaveBeenCalledWith('Error', expect.any(String), expect.anything());
  expect(submitLanguageProgressTrackerData).not.toHaveBeenCalled();

  fireEvent.changeText(minutes, '1.5 hours');
  // Rejects one call only, so the second press succeeds with the same text, typed once.
  jest.mocked(submitLanguageProgressTrackerData).mockRejectedValueOnce(new Error('offline'));
  submit();
  await waitFor(() => expect(say).toHaveBeenCalledWith(expect.stringMatching(/^Sorry/)));
  expect(topic.props.value).toBe('A lighthouse');
  submit();
  await waitFor(() => expect(say).toHaveBeenCalledWith('Your submission has been published.'));
  expect(submitLanguageProgressTrackerData).toHaveBeenLastCalledWith({
    activity: 'Read something',
    time: 1.5,
    topic: 'A lighthouse',
  });
  // A success empties the field; the failure above had left it filled.
  expect(screen.getByPlaceholderText('What was it about').props.value).toBe('');
});
