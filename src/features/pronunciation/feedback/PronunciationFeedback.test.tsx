/*
 * Runs the feedback screen against a real store with the recorder, the services and the navigation
 * replaced. The replacements write what they receive into shared variables, and the tests read
 * those or call the captured functions to play the recorder and the server. A test first opens the
 * screen, then submits a take, then settles the pending answer, in that order, since each step
 * captures the function that the next one calls.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { setUserID } from '#/state/credentials';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import type { Take } from './AudioRecordingForPronunciation';
import { getWordStyling } from './PronunciationAccuracyMeter';
import { PronunciationFeedbackScreenV2 } from './PronunciationFeedbackScreenV2';

/**
 * Jest lifts its mock calls above the imports and lets their factories refer to outer variables
 * only when the names begin with mock.
 */
let mockRecord: (take: Take | undefined) => void;
let mockAnswer: (answer: object | undefined) => void;
let mockRequests: object[] = [];
let mockUploads: string[] = [];
let mockRoutes: string[] = [];

jest.mock('./AudioRecordingForPronunciation', () => ({
  // Hands the screen's own callback to the test, so a take can arrive without a microphone.
  AudioRecordingForPronunciation: (props: { onTakeChange: typeof mockRecord }) => {
    mockRecord = props.onTakeChange;
    return null;
  },
}));
jest.mock('#/services/olderServiceClient', () => ({
  getPronunciationFeedbackV2: (request: object) => {
    mockRequests.push(request);
    // Stays pending until the test answers, which leaves time to look at the cover or to leave the
    // screen.
    return new Promise((resolve) => {
      mockAnswer = resolve;
    });
  },
  getPronunciationFeedbackExample: async () => ({
    audio: 'https://example.org/hola.wav',
    knownText: 'Hello, friend.',
    learnText: 'Hola, amigo.',
  }),
}));
jest.mock('#/services/firebaseApp', () => ({
  firebaseApp: { uploadFile: async (_file: string, path: string) => mockUploads.push(path) },
}));
jest.mock('#/services/analytics', () => ({ analytics: { track: () => {} } }));
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: {
    // The last entry of the array is the current route, and going back pops it.
    getCurrentRoute: () => ({ name: mockRoutes.at(-1) }),
    goBack: () => mockRoutes.pop(),
  },
}));
jest.mock('#/platform/sound', () => ({ setPlaybackCategory: async () => {} }));
jest.mock('#/ui-kit/Spinner', () => ({ Spinner: 'Spinner' }));
jest.mock('#/features/flashcards/audio/AudioButton', () => ({ AudioButton: 'AudioButton' }));

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const feedback = { feedbackText: 'Well said.', id: '1', transcription: '', wordsAccuracy: [] };

/**
 * Empties the shared records and the modal stack, which would otherwise carry over from the test
 * before. The user and the language pair go into the store before the render: an upload without a
 * user throws, and the screen draws nothing without a pair.
 */
const open = async (params?: object) => {
  mockRequests = [];
  mockUploads = [];
  mockRoutes = ['Home', 'PronunciationFeedback'];
  modalApi.closeAllModals();
  const { store } = startAppStore();
  store.dispatch(setUserID({ userID: 'ada' }));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  const view = await render(
    <Provider store={store}>
      <SafeAreaInsetsContext.Provider value={insets}>
        <PronunciationFeedbackScreenV2 route={{ params }} />
      </SafeAreaInsetsContext.Provider>
    </Provider>,
  );
  return view;
};
const submit = async () => {
  // The fraction is there to show the rounding up: 1234.2 is sent as 1235.
  await act(async () => mockRecord({ path: '/takes/take.m4a', duration: 1234.2 }));
  await userEvent.press(screen.getByText('Get Feedback'));
};
/**
 * Settling inside act lets the state updates that follow finish before the next expectation.
 */
const answer = (data: object | undefined) => act(async () => mockAnswer(data));
const listModals = () => modalStackState.get().map(({ name }) => name);

test('a typed phrase gives way to an example, whose sheet takes the learner back', async () => {
  await open();
  await userEvent.press(screen.getByText(/enter the phrase/));
  await userEvent.type(screen.getByLabelText('Enter a phrase'), 'Adiós');
  await userEvent.press(screen.getByText('See an example'));
  await submit();
  expect(mockRequests).toEqual([
    { duration: 1235, phrase: 'Hola, amigo.', recording: mockUploads[0] },
  ]);
  expect(mockUploads[0]).toMatch(/^audio\/ada\/[\da-f-]{36}\.m4a$/);
  // The query folds the line break after the colon into a space, and the final dot demands at
  // least one character of a tip.
  expect(screen.getByText(/^Quick Spanish tip: ./)).toBeTruthy();
  await answer(feedback);
  expect(screen.queryByText(/^Quick Spanish tip/)).toBeNull();
  expect(listModals()).toEqual(['SwipeUpModal']);
  const { runOnClose } = modalStackState.get()[0]!.params as { runOnClose: () => void };
  // Closing twice must leave only one route, so Home has to survive the second call.
  runOnClose();
  runOnClose();
  expect(mockRoutes).toEqual(['Home']);
});

test('a card brings its phrase along; an answer without feedback is a failure', async () => {
  await open({ isReviewSessionFlashcard: true, practicePhraseInfo: { phrase: 'gato' } });
  expect(screen.queryByText('See an example')).toBeNull();
  await submit();
  expect(mockRequests).toMatchObject([{ phrase: 'gato', workflow: 'review' }]);
  // An empty text counts as no feedback, so the error message appears and no sheet opens.
  await answer({ ...feedback, feedbackText: '' });
  expect(screen.getByText(/^Oops! Something went wrong/)).toBeTruthy();
  expect(listModals()).toEqual([]);
});

test('an answer that comes after the learner has left opens nothing', async () => {
  const { unmount } = await open();
  await submit();
  // With nothing typed and no card, the request carries neither a phrase nor a workflow.
  expect(mockRequests).toEqual([{ duration: 1235, recording: mockUploads[0] }]);
  // Plays the learner going back while the request is still pending.
  mockRoutes.pop();
  await unmount();
  await answer(feedback);
  expect(listModals()).toEqual([]);
  expect(mockRoutes).toEqual(['Home']);
});

// The scores lie on both sides of each limit, with halves to show that a band reaches up to its
// end and not just to the last whole number.
test.each([
  [40.5, '#FF4D4D'],
  [41, '#FFD700'],
  [80.5, '#FFD700'],
  [81, '#4CAF50'],
])('a score of %d is shown in %s', (score, color) => expect(getWordStyling(score)).toBe(color));
