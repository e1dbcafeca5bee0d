/*
 * Runs the onboarding machine against a test store, with navigation and tracking faked. The fakes
 * and the callback write into one list, so the test pins the order of these effects and not merely
 * that they happened.
 */
import { createActor } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { userCompletedReviewOnboarding } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { reviewOnboardingMachine } from './reviewOnboardingMachine';

jest.mock('#/services/analytics');

const follow = (...events: ('CLOSE' | 'NEXT_STEP')[]) => {
  const steps: string[] = [];
  const { seen } = startAppStore();
  jest.spyOn(navigationApi, 'goBack').mockImplementation(() => steps.push('back'));
  jest.mocked(analytics.track).mockImplementation((name) => {
    steps.push(name.replace('nug_review_onboarding_', ''));
  });
  const onComplete = () => steps.push('next screen');
  // Starting the actor already tracks the first event, so the fakes must be in place by now.
  const actor = createActor(reviewOnboardingMachine, { input: { onComplete } }).start();
  for (const type of events) actor.send({ type });
  const isRemembered = seen.some(({ type }) => type === userCompletedReviewOnboarding.type);
  return { steps, isRemembered };
};

test('only whoever reads all pages is done with them, and goes on', () => {
  const next = 'NEXT_STEP';
  // Four presses lead to the recap and the fifth completes. Closing after four goes back too, but
  // without a completion or a next screen.
  expect(follow(next, next, next, next, next)).toEqual({
    steps: ['started', 'back', 'completed', 'next screen'],
    isRemembered: true,
  });
  expect(follow(next, next, next, next, 'CLOSE')).toEqual({
    steps: ['started', 'back'],
    isRemembered: false,
  });
});
