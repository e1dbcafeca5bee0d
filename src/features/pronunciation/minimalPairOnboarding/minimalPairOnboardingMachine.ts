/*
 * Leads through four pages to a yes or no question, then to a page that fits the answer and on to
 * the end. Each step forward fills one more dot, and the question can't be left forward without an
 * answer. CLOSE is handled at the root, so it works from every page; it only goes back, without
 * marking the onboarding as completed or calling onComplete.
 */
import { assign, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { minimalPairOnboardingCompleted } from '#/state/commonActions';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';
import {
  trackMinimalPairOnboardingAnswered,
  trackMinimalPairOnboardingStarted,
} from './minimalPairOnboardingTrackers';

export type AnswerChoice = 'yes' | 'no';

type Context = {
  /** Of the dot that is filled. */
  activeIndex: number;
  /**
   * Undefined until the first tap on an answer. Another tap replaces it as long as the question is
   * open.
   */
  answerChoice?: AnswerChoice;
  /**
   * For the button on the screen. The machine doesn't rely on it, since the guards on screen5 hold
   * back an early event too.
   */
  isNavigationDisabled: boolean;
  /** Called when the learner has read all, after the pages are gone. */
  onComplete: () => void;
};

/**
 * The completion is in the store before the callback runs, so onComplete can already count on it.
 */
const complete = ({ onComplete }: Context) => {
  store.dispatch(minimalPairOnboardingCompleted());
  navigationApi.goBack();
  onComplete();
};

/** Lets learners find out by themselves that they don't hear every difference. */
export const minimalPairOnboardingMachine = setup({
  types: {
    context: {} as Context,
    events: {} as
      | { type: 'NAVIGATE_NEXT' | 'CLOSE' }
      | { type: 'SELECT_ANSWER'; answer: AnswerChoice },
    input: {} as Partial<Pick<Context, 'onComplete'>>,
  },
  actions: {
    fillNextDot: assign(({ context }) => ({ activeIndex: context.activeIndex + 1 })),
    // The assertion holds because both transitions with this action are guarded by an answer being
    // there.
    trackAnswer: ({ context }) => trackMinimalPairOnboardingAnswered(context.answerChoice!),
  },
  guards: {
    // Tested after isYes, so on screen5 it passes for no alone. Swapping the two transitions would
    // send a yes to the wrong page.
    hasAnswered: ({ context }) => context.answerChoice !== undefined,
    isYes: ({ context }) => context.answerChoice === 'yes',
  },
}).createMachine({
  id: 'minimalPairOnboardingMachine',
  context: ({ input: { onComplete = noop } }) => ({
    activeIndex: 0,
    isNavigationDisabled: false,
    onComplete,
  }),
  initial: 'screen1',
  on: { CLOSE: '.close' },
  states: {
    screen1: {
      // Runs once for each start of the machine, as no transition leads back to screen1.
      entry: () => trackMinimalPairOnboardingStarted(),
      on: { NAVIGATE_NEXT: { target: 'screen2', actions: 'fillNextDot' } },
    },
    screen2: { on: { NAVIGATE_NEXT: { target: 'screen3', actions: 'fillNextDot' } } },
    screen3: { on: { NAVIGATE_NEXT: { target: 'screen4', actions: 'fillNextDot' } } },
    screen4: {
      on: {
        NAVIGATE_NEXT: {
          target: 'screen5',
          actions: ['fillNextDot', assign({ isNavigationDisabled: true })],
        },
      },
    },
    screen5: {
      on: {
        SELECT_ANSWER: {
          actions: assign(({ event }) => ({
            answerChoice: event.answer,
            isNavigationDisabled: false,
          })),
        },
        NAVIGATE_NEXT: [
          { guard: 'isYes', target: 'answeredYes', actions: ['trackAnswer', 'fillNextDot'] },
          { guard: 'hasAnswered', target: 'answeredNo', actions: ['trackAnswer', 'fillNextDot'] },
        ],
      },
    },
    answeredYes: { on: { NAVIGATE_NEXT: 'complete' } },
    answeredNo: { on: { NAVIGATE_NEXT: 'complete' } },
    // Final, so that a second tap while the pages go does nothing.
    complete: { type: 'final', entry: ({ context }) => complete(context) },
    close: { type: 'final', entry: () => navigationApi.goBack() },
  },
});
