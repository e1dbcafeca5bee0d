/*
 * Runs the deletion machine while the screen is mounted and draws the view that belongs to its
 * state. Touches, the back button and the swipe become events, and the machine alone decides
 * whether they count. States without a GO_BACK transition, such as deleting and success, simply
 * drop it.
 */
import { useMachine } from '@xstate/react';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { AccountDeletionErrorView } from './AccountDeletionErrorView';
import { AccountDeletionInProgressView } from './AccountDeletionInProgressView';
import { AccountDeletionMainView } from './AccountDeletionMainView';
import { AccountDeletionSuccessfulView } from './AccountDeletionSuccessfulView';
import { accountDeletionMachine } from './accountDeletionMachine';

export const AccountDeletionScreen = () => {
  const [{ context, value }, send] = useMachine(accountDeletionMachine);
  const goBack = () => send({ type: 'GO_BACK' });

  useBackButton(() => {
    goBack();
    // True reports the press as handled.
    return true;
  });
  useSwipeRightFromLeftGesture(goBack);

  switch (value) {
    case 'deleting':
      return <AccountDeletionInProgressView />;
    case 'success':
    // Keeps the success page up after the log-out has been started.
    case 'finished':
      return <AccountDeletionSuccessfulView />;
    case 'error':
      return <AccountDeletionErrorView onBack={goBack} />;
    // Both ready and countDown end here, so the held button is not remounted when the countdown
    // starts.
    default:
      return (
        <AccountDeletionMainView
          hasAccepted={context.hasAccepted}
          timeLeft={context.timeLeft}
          shouldShowTimeLeft={value === 'countDown'}
          shouldShowGoBackButton={false}
          onCheckboxToggle={() => send({ type: 'ACCEPTANCE_CHECKBOX_PRESSED' })}
          onButtonPressIn={() => send({ type: 'BUTTON_PRESSED' })}
          onButtonPressOut={() => send({ type: 'BUTTON_RELEASED' })}
          onGoBack={goBack}
        />
      );
  }
};
