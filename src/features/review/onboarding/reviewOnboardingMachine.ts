/*
 * Moves through the onboarding pages in a fixed order and performs the side effects on entry to a
 * state. CLOSE is handled at the root and so works from each page. Both endings go back, but only
 * the completion is remembered, tracked and followed by onComplete.
 */
import { setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { userCompletedReviewOnboarding } from '#/state/preferences';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';
import {
  trackReviewOnboardingCompleted,
  trackReviewOnboardingStarted,
} from './reviewOnboardingTrackers';

type Context = {
  /** Called when the learner has read all, after the pages are gone. */
  onComplete: () => void;
};

/**
 * Going back comes first; otherwise it would close whatever onComplete opens. The state is final,
 * so a second press can't run this twice.
 */
const onReviewOnboardingComplete = ({ onComplete }: Context) => {
  navigationApi.goBack();
  store.dispatch(userCompletedReviewOnboarding());
  trackReviewOnboardingCompleted();
  onComplete();
};

const onReviewOnboardingClose = () => navigationApi.goBack();

/** Five pages that explain how learners grade themselves. */
export const reviewOnboardingMachine = setup({
  types: {
    context: {} as Context,
    events: {} as { type: 'CLOSE' | 'NEXT_STEP' },
    input: {} as Partial<Context>,
  },
}).createMachine({
  id: 'reviewOnboardingMachine',
  // The default lets the completion call the callback without a check.
  context: ({ input: { onComplete = noop } }) => ({ onComplete }),
  initial: 'welcome',
  on: { CLOSE: '.close' },
  states: {
    welcome: { entry: () => trackReviewOnboardingStarted(), on: { NEXT_STEP: 'explanation' } },
    explanation: { on: { NEXT_STEP: 'firstGoal' } },
    firstGoal: { on: { NEXT_STEP: 'secondGoal' } },
    secondGoal: { on: { NEXT_STEP: 'recap' } },
    recap: { on: { NEXT_STEP: 'complete' } },
    complete: { type: 'final', entry: ({ context }) => onReviewOnboardingComplete(context) },
    close: { type: 'final', entry: onReviewOnboardingClose },
  },
});
