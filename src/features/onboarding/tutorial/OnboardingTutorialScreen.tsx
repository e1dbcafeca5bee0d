/*
 * Connects the tutorial machine to the screen. The machine's state goes down as a view, a word and
 * a loading flag, and each callback comes back as an event, so the decisions stay in the machine.
 */
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { noop } from '#/ui-kit/noop';
import { useBackButton } from '#/ui-kit/useBackButton';
import { OnboardingTutorialScreenContent } from './OnboardingTutorialScreenContent';
import {
  getOnboardingTutorialView,
  getShouldShowOnboardingActivityIndicator,
  onboardingTutorialMachine,
} from './onboardingTutorialMachine';

type OnboardingTutorialParams = {
  /** Leads on whoever has finished. */
  onComplete?: () => void;
  /** Leads on whoever leaves early. */
  onSkip?: () => void;
};

export const OnboardingTutorialScreen = ({
  route: { params },
}: {
  route: { params?: OnboardingTutorialParams };
}) => {
  const { onComplete = noop, onSkip = noop } = params ?? {};
  // The input is read once, when the machine is created; callbacks from later route params are not
  // picked up.
  const [state, send] = useMachine(onboardingTutorialMachine, { input: { onComplete, onSkip } });

  // The machine's popups answer through this send, so it has to be handed over before one of them
  // opens.
  useEffect(() => send({ type: 'SET_SEND', send }), [send]);

  // Returning true claims the press, so the screen is not popped. While reviewing or on the
  // complete screen the machine has no answer to this event, and the press does nothing.
  useBackButton(() => {
    send({ type: 'OPEN_LEAVE_CONFIRMATION' });
    return true;
  });

  return (
    <OnboardingTutorialScreenContent
      view={getOnboardingTutorialView(state)}
      shouldShowActivityIndicator={getShouldShowOnboardingActivityIndicator(state)}
      onboardingWord={state.context.onboardingWord}
      startTutorial={() => send({ type: 'START_LOADING' })}
      skipTutorial={() => send({ type: 'SKIP_TUTORIAL' })}
      onImagesSelected={(images) => send({ type: 'SELECT_IMAGES', images })}
      invokeReview={() => send({ type: 'START_REVIEW_SESSION' })}
      onComplete={() => send({ type: 'FINISH_ONBOARDING_FLOW' })}
    />
  );
};
