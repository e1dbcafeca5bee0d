/*
 * Steers a retry dialog: `alert` waits for an event, `attempting` runs the primary action,
 * `dismissing` the secondary one, and `closed` ends the machine. A failed attempt returns to
 * `alert` with one attempt fewer.
 */
import { assign, fromPromise, setup } from 'xstate';

type Action = () => Promise<unknown>;

export type AlertToCriticalInput = {
  /** Starts without any retry. */
  criticalOnly?: boolean;
  onPrimaryActionPressed?: Action;
  onSecondaryActionPressed?: Action;
};

interface Context extends Omit<AlertToCriticalInput, 'criticalOnly'> {
  attemptsRemaining: number;
}

/**
 * The count drops on leaving `attempting`, from 2 to 1 to 0 after two failures; the guard then
 * ignores `RETRY`.
 */
const ATTEMPTS = 2;

/**
 * A missing action rejects like a failing one, so it uses up an attempt, or simply closes when
 * dismissing.
 */
const runAction = fromPromise<unknown, Action | undefined>(async ({ input: action }) => {
  if (!action) throw new Error('There is no action to run');
  return action();
});

/** Offers an action again until the attempts are used up; then only the way out is left. */
export const alertToCriticalMachine = setup({
  types: {
    context: {} as Context,
    input: {} as AlertToCriticalInput,
    events: {} as { type: 'RETRY' } | { type: 'DISMISS' },
  },
  actors: { attemptModalAction: runAction, dismissModal: runAction },
  guards: { hasAttempts: ({ context }) => context.attemptsRemaining !== 0 },
}).createMachine({
  id: 'alertToCritical',
  // `criticalOnly` isn't kept; it lives on as a count of 0.
  context: ({ input: { criticalOnly, ...actions } }) => ({
    ...actions,
    attemptsRemaining: criticalOnly ? 0 : ATTEMPTS,
  }),
  initial: 'alert',
  states: {
    alert: {
      on: {
        DISMISS: 'dismissing',
        RETRY: { guard: 'hasAttempts', target: 'attempting' },
      },
    },
    attempting: {
      invoke: {
        src: 'attemptModalAction',
        input: ({ context }) => context.onPrimaryActionPressed,
        onDone: 'closed',
        onError: 'alert',
      },
      exit: assign({ attemptsRemaining: ({ context }) => context.attemptsRemaining - 1 }),
    },
    dismissing: {
      invoke: {
        src: 'dismissModal',
        // Success and failure both lead to `closed`, so a failing action can't hold the dialog
        // open.
        input: ({ context }) => context.onSecondaryActionPressed,
        onDone: 'closed',
        onError: 'closed',
      },
    },
    closed: { type: 'final' },
  },
});
