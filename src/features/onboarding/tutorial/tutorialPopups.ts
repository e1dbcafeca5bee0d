/*
 * Opens the popups for a tutorial that can't go on and for a learner who wants to leave it. What a
 * button does is decided by the callbacks passed in.
 */
import { modalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { LeaveReviewSVG } from '#/ui-kit/drawings/LeaveReviewSVG';

/**
 * A function, so the texts are looked up at each call and not once at import.
 */
export const getLeaveTutorialProps = () => ({
  title: t('ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION'),
  description: t('ONBOARDING_LEAVE_TUTORIAL_ARE_YOU_SURE_MESSAGE'),
  keepButtonText: t('ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_COMPLETE'),
  leaveButtonText: t('ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_LEAVE'),
});

/**
 * With canBackOut false and a single button, pressing that button is the way on, and it runs
 * skipTutorial.
 */
export const openOnboardingMaintenancePopup = ({
  skipTutorial,
}: {
  skipTutorial: () => void;
}): void =>
  modalApi.openModal('Popup', {
    popupData: {
      canBackOut: false,
      imgSource: 'maintenance',
      title: t('ONBOARDING_TUTORIAL_ERROR_HEADER'),
      subtitle: t('ONBOARDING_TUTORIAL_ERROR_MESSAGE'),
      buttons: [{ onPress: skipTutorial, size: 'big', text: t('CLOSE') }],
    },
  });

export const openLeaveOnboardingConfirmationPopup = ({
  dismissLeave,
  skipTutorial,
}: {
  dismissLeave: () => void;
  skipTutorial: () => void;
}): void => {
  // Leaving comes first and has the tertiary palette; staying is the second button, with the
  // default look.
  const { title, description, keepButtonText, leaveButtonText } = getLeaveTutorialProps();
  modalApi.openModal('Popup', {
    popupData: {
      canBackOut: false,
      SvgComponent: LeaveReviewSVG,
      title,
      subtitle: description,
      buttons: [
        { onPress: skipTutorial, palette: 'tertiary', size: 'big', text: leaveButtonText },
        { onPress: dismissLeave, size: 'big', text: keepButtonText },
      ],
    },
  });
};
