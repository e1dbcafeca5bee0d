/*
 * Shows the learner's preferences as rows with toggles, plus one row that opens the reminder
 * settings. The values come from the store through selectors, and each toggle dispatches its
 * change, so the new value returns by the same way. The only local state is whether the time
 * picker still has to open by itself, which happens once the notification permission is known.
 * Tapping the reminder row opens the same picker.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useNotificationsPermissions } from '#/features/reminders/useNotificationsPermissions';
import { modalApi } from '#/navigation/modalApi';
import {
  setEnabledWordOrderFlashcards,
  showReviewsDuringPronunciationLessons,
} from '#/state/preferences';
import {
  selectAreWordOrderFlashcardsEnabled,
  selectLocalPushNotificationsEnabled,
  selectLocalPushNotificationsTime,
  selectReviewsDuringPronunciationLessonsEnabled,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { InfoCircleAltSvg } from '#/ui-kit/drawings/InfoCircleAltSvg';
import { Toggle } from '#/ui-kit/Toggle';
import { SettingsOptionView } from '../SettingsOptionView';
import { SettingsSection } from '../SettingsSection';
import { getReminderLabel } from './getReminderLabel';
import { SettingsOptionViewWithIcon } from './SettingsOptionViewWithIcon';
import { WordOrderInfoText } from './WordOrderInfoText';

type Props = {
  /** Opens the reminder settings once, as soon as the permission is known. */
  openLocalPushNotificationTimeModal?: boolean;
};

export const SettingsPreferencesSection = ({
  openLocalPushNotificationTimeModal = false,
}: Props) => {
  // The preference is stored as a refusal, so a missing value means that haptics are on. The
  // toggle shows the opposite and turns it round again on writing: switching it off stores true.
  const hasDisabledHaptics = useSelector(selectUserAppData).hasDisabledHapticFeedback === true;
  const hasMiniReviews = useSelector(selectReviewsDuringPronunciationLessonsEnabled);
  const hasWordOrder = useSelector(selectAreWordOrderFlashcardsEnabled);
  const hasReminders = useSelector(selectLocalPushNotificationsEnabled);
  const reminderTime = useSelector(selectLocalPushNotificationsTime);
  // Undefined until the permission was read, which both the effect and the reminder label take
  // into account.
  const permission = useNotificationsPermissions();
  // Takes the prop only at the first render; a prop that turns true later doesn't open the picker.
  const [isPickerPending, setIsPickerPending] = useState(openLocalPushNotificationTimeModal);

  // Passes on the permission of the current render, so the picker starts from what this section
  // knows.
  const openTimePicker = () =>
    modalApi.openModal('NotificationTimePicker', { initialPermissionState: permission });

  // Runs after the first render and whenever the permission changes. With undefined it returns and
  // the request stays pending; with "denied" it opens the picker; a later "granted" finds nothing
  // pending and returns.
  useEffect(() => {
    if (!permission || !isPickerPending) return;
    // Clearing the request is what keeps the next change of the permission from opening the picker
    // a second time.
    setIsPickerPending(false);
    openTimePicker();
  }, [permission]);

  return (
    <SettingsSection headerText={t('PREFERENCES')}>
      <SettingsOptionView optionText={t('HAPTIC_FEEDBACK')}>
        <Toggle
          accessibilityLabel={t('HAPTIC_FEEDBACK')}
          value={!hasDisabledHaptics}
          onValueChange={(isOn) =>
            store.dispatch(updateUserAppDataUpstream({ hasDisabledHapticFeedback: !isOn }))
          }
        />
      </SettingsOptionView>
      <SettingsOptionViewWithIcon
        Icon={InfoCircleAltSvg}
        optionText={t('MINI_REVIEWS_ON_LEARN')}
        onIconTapped={() =>
          modalApi.openModal('InfoTextModal', { body: t('MINI_REVIEWS_ON_LEARN_INFO_TEXT') })
        }
      >
        <Toggle
          accessibilityLabel={t('MINI_REVIEWS_ON_LEARN')}
          value={hasMiniReviews}
          onValueChange={(isOn) => store.dispatch(showReviewsDuringPronunciationLessons(isOn))}
        />
      </SettingsOptionViewWithIcon>
      <SettingsOptionViewWithIcon
        Icon={InfoCircleAltSvg}
        optionText={t('WORD_ORDER_FLASHCARDS')}
        onIconTapped={() =>
          modalApi.openModal('InfoTextModal', { ModalContent: WordOrderInfoText })
        }
      >
        <Toggle
          accessibilityLabel={t('WORD_ORDER_FLASHCARDS')}
          value={hasWordOrder}
          onValueChange={(value) =>
            store.dispatch(setEnabledWordOrderFlashcards({ source: 'settings', value }))
          }
        />
      </SettingsOptionViewWithIcon>
      <SettingsOptionView
        optionText={getReminderLabel({
          isEnabled: hasReminders,
          permission,
          time: reminderTime,
        })}
        onClick={openTimePicker}
      />
    </SettingsSection>
  );
};
