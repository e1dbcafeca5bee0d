/*
 * Answers a haptic request by triggering the feedback type given in the action's payload, unless
 * the user's app data says that haptic feedback is disabled.
 */
import { triggerHaptic } from '#/platform/haptics';
import { triggerHapticFeedback } from './commonActions';
import { createLogic, type Logic } from './logic';
import { selectUserAppData } from './userAppData';

export const triggerHapticFeedbackProcedure = ({ type }: { type: string }): void =>
  triggerHaptic(type);

export const hapticFeedbackLogic: readonly Logic[] = [
  createLogic({
    type: triggerHapticFeedback.type,
    process: ({ action, getState }) => {
      if (selectUserAppData(getState()).hasDisabledHapticFeedback) return;
      triggerHapticFeedbackProcedure({ type: action.payload });
    },
  }),
];
