/*
 * Guides the deletion through its states: a hold in ready starts countDown, an early release leads
 * back, and the last tick starts the request. Success logs the user out after a delay, while an
 * error can only be left by going back. An event without a transition in the current state is
 * ignored, and this is what blocks the way back during the countdown and the request.
 */
import { assign, fromCallback, fromPromise, raise, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { appLogOut } from '#/services/serverLogin';
import { trackUserAccountDeleted } from '#/services/settingsTrackers';
import { deleteUserAccount } from './deleteUserAccount';

/**
 * Both the starting value and the one restored by an early release, so a new hold begins at the
 * full time.
 */
const HOLD_SECONDS = 3;
const TICK_MS = 1000;
const LOG_OUT_DELAY_MS = 2000;

type DeletionContext = {
  hasAccepted: boolean;
  /** Seconds for which the button is still to be held. */
  timeLeft: number;
};

/**
 * The first group comes from the screen; the second the machine sends to itself, from the timer
 * and the delayed raise.
 */
type DeletionEvent =
  | { type: 'ACCEPTANCE_CHECKBOX_PRESSED' | 'BUTTON_PRESSED' | 'BUTTON_RELEASED' | 'GO_BACK' }
  | { type: 'DECREMENT_TIMER' | 'LOG_OUT' };

const logErrorToConsole = ({ event }: { event: { error: unknown } }) =>
  console.error('Unable to delete account:', event.error);

/** From the warnings to the log-out. Once the request is on its way there is no way back. */
export const accountDeletionMachine = setup({
  types: { context: {} as DeletionContext, events: {} as DeletionEvent },
  actors: {
    countdownTimer: fromCallback<DeletionEvent>(({ sendBack }) => {
      const timer = setInterval(() => sendBack({ type: 'DECREMENT_TIMER' }), TICK_MS);
      // Runs when countDown is left, by release or by the last tick. A new hold gets a new
      // interval and thus a full first second.
      return () => clearInterval(timer);
    }),
    deleteUserAccount: fromPromise(() => {
      trackUserAccountDeleted();
      // The outcome of this promise selects onDone or onError.
      return deleteUserAccount();
    }),
  },
  guards: {
    hasAcceptedTerms: ({ context }) => context.hasAccepted,
    // Compares with 1, not 0: the ticks take 3 to 2 and 2 to 1, and the third starts the deletion.
    // Zero is therefore never shown.
    hasTimeLeft: ({ context }) => context.timeLeft > 1,
  },
  actions: {
    navigateBack: () => navigationApi.goBack(),
    toggleHasAccepted: assign({ hasAccepted: ({ context }) => !context.hasAccepted }),
    resetTimer: assign({ timeLeft: HOLD_SECONDS }),
    decrementTimer: assign({ timeLeft: ({ context }) => context.timeLeft - 1 }),
    logoutAfterDelay: raise({ type: 'LOG_OUT' }, { delay: LOG_OUT_DELAY_MS }),
    appLogOut: () => void appLogOut(),
  },
}).createMachine({
  id: 'accountDeletionMachine',
  context: { hasAccepted: false, timeLeft: HOLD_SECONDS },
  initial: 'ready',
  states: {
    ready: {
      on: {
        GO_BACK: { actions: 'navigateBack' },
        ACCEPTANCE_CHECKBOX_PRESSED: { actions: 'toggleHasAccepted' },
        BUTTON_PRESSED: { guard: 'hasAcceptedTerms', target: 'countDown' },
      },
    },
    countDown: {
      invoke: { src: 'countdownTimer' },
      on: {
        BUTTON_RELEASED: { target: 'ready', actions: 'resetTimer' },
        DECREMENT_TIMER: [
          { guard: 'hasTimeLeft', actions: 'decrementTimer' },
          { target: 'deleting' },
        ],
      },
    },
    deleting: {
      invoke: {
        src: 'deleteUserAccount',
        onDone: 'success',
        onError: { target: 'error', actions: logErrorToConsole },
      },
    },
    success: {
      entry: 'logoutAfterDelay',
      on: { LOG_OUT: { target: 'finished', actions: 'appLogOut' } },
    },
    error: { on: { GO_BACK: { actions: 'navigateBack' } } },
    finished: { type: 'final' },
  },
});
