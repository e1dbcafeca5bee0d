/*
 * Checks that one learner's data never reaches the next, by running the real store logic against a
 * mocked document service. The mocks hand the test both ends: it decides when a first answer
 * arrives and when a subscription reports a change. Two learners then sign in and out in turn,
 * with answers that come too late on purpose.
 */
import { triggerHaptic } from '#/platform/haptics';
import { resetApp, triggerHapticFeedback } from '#/state/commonActions';
import { clearTokens, setUserID } from '#/state/credentials';
import { signedIntoFirebase } from '#/state/firebaseState';
import { hapticFeedbackLogic } from '#/state/hapticFeedbackLogic';
import { settle, startAppStore } from '#/state/testStore';
import { UserAppDataFirebaseService } from './UserAppDataFirebaseService';
import { userAppDataLogic } from './userAppDataLogic';

jest.mock('./analytics');
jest.mock('#/platform/haptics', () => ({ triggerHaptic: jest.fn() }));
jest.mock('./UserAppDataFirebaseService', () => ({
  UserAppDataFirebaseService: { getUserAppData: jest.fn(), subscribe: jest.fn() },
}));

const service = jest.mocked(UserAppDataFirebaseService);

const start = () => {
  const { store } = startAppStore([...userAppDataLogic, ...hapticFeedbackLogic]);
  // Signing in takes two steps: the user ID is stored first, then Firebase is reported as ready.
  const signIn = (userID: string) => {
    store.dispatch(setUserID({ userID }));
    store.dispatch(signedIntoFirebase());
  };
  const logOut = () => {
    store.dispatch(clearTokens());
    store.dispatch(resetApp());
  };
  return { logOut, signIn, store };
};

test('the app follows the document of whoever is signed in, and of nobody else', async () => {
  const { logOut, signIn, store } = start();
  // Collects the user IDs whose subscription was ended, in that order.
  const ended: string[] = [];
  const listeners: Record<string, (data: object) => void> = {};
  service.subscribe.mockImplementation((userId, onData) => {
    listeners[userId] = onData;
    return () => void ended.push(userId);
  });
  // Keeps the resolvers instead of answering, so that Ana's document can arrive after Ben has
  // signed in.
  const answers: ((data: object) => void)[] = [];
  service.getUserAppData.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));

  signIn('ana');
  logOut();
  signIn('ben');
  // Index 0 is the request made for Ana, who has left; its 1 must not show up beside or instead of
  // Ben's 2.
  answers[0]!({ streakGoalInDays: 1 });
  answers[1]!({ streakGoalInDays: 2 });
  await settle();
  // Ana's late answer must not start a subscription either.
  expect(Object.keys(listeners)).toEqual(['ben']);
  expect(store.getState().userAppData.streakGoalInDays).toBe(2);

  // A change that comes through the subscription has to reach the haptic logic by way of the
  // store.
  listeners.ben!({ hasDisabledHapticFeedback: true });
  store.dispatch(triggerHapticFeedback('notificationError'));
  expect(triggerHaptic).not.toHaveBeenCalled();

  logOut();
  expect(ended).toEqual(['ben']);
  // A listener may still be called after its subscription ended; the state must stay as the reset
  // left it.
  listeners.ben!({ streakGoalInDays: 3 });
  expect(store.getState().userAppData).toEqual({ hasSeenReviewSessionStatsFeature: false });
  // Ben's wish for no haptics went with him, so the same action now gets through.
  store.dispatch(triggerHapticFeedback('notificationError'));
  expect(triggerHaptic).toHaveBeenCalledWith('notificationError');
});
