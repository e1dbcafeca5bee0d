import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { PushNotificationsSVG } from '#/ui-kit/drawings/PushNotificationsSVG';
import { ModalXButton } from '#/ui-kit/ModalXButton';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { TavrelToggle } from '#/ui-kit/TavrelToggle';
import type { NotificationPermissionStatus } from './localPushNotifications';
import { RemindersTimePicker } from './RemindersTimePicker';
import { navigateToAndroidAlarmPermissions, navigateToAppSettings } from './systemSettings';
import { useNotificationTimePicker } from './useNotificationTimePicker';

type Params = {
  /** What the opener knows already; the modal reads it anew. */
  initialPermissionState?: NotificationPermissionStatus;
};

/** Turns the daily reminders on and off, and sets their time. */
export const NotificationTimePicker = ({ modal }: ModalProps<Params>) => {
  const picker = useNotificationTimePicker(modal.getParam('initialPermissionState'));
  const { isDenied, isWheelLive } = picker;
  return (
    <TavrelModalWrapper
      isBackButtonEnabled
      shouldQueueClose={picker.isSaved}
      onModalClosed={picker.onClosed}
    >
      {({ closeModal }) => (
        <View style={styles.card}>
          <ModalXButton onPress={closeModal} />
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            <Text accessibilityRole="header" style={styles.title}>
              {t('NOTIFICATION_PICKER.title')}
            </Text>
            <Text style={styles.body}>{t('NOTIFICATION_PICKER.body')}</Text>
            <PushNotificationsSVG height={60} />
            <TouchableOpacity
              accessibilityRole="switch"
              accessibilityLabel={t('NOTIFICATION_PICKER.toggle')}
              aria-checked={picker.isSwitchOn}
              disabled={isDenied}
              onPress={picker.onToggleNotifications}
              style={styles.switchRow}
            >
              <Text style={styles.switchLabel}>{t('NOTIFICATION_PICKER.toggle')}</Text>
              <View aria-hidden style={styles.display}>
                <TavrelToggle value={picker.isSwitchOn} />
              </View>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              aria-hidden={!isDenied}
              disabled={!isDenied}
              onPress={navigateToAppSettings}
              style={styles.line}
            >
              {isDenied ? (
                <Text style={styles.link}>{t('NOTIFICATION_PICKER.settingsWarning')}</Text>
              ) : null}
            </TouchableOpacity>
            {picker.isAlarmWarningShown ? (
              <TouchableOpacity
                accessibilityRole="button"
                onPress={navigateToAndroidAlarmPermissions}
                style={styles.line}
              >
                <Text style={styles.link}>{t('NOTIFICATION_PICKER.alarmPermissionsText')}</Text>
              </TouchableOpacity>
            ) : null}
            <RemindersTimePicker
              initialTime={picker.initialTime}
              disabled={!isWheelLive}
              onTimeSelected={picker.onTimeSelected}
              style={[styles.wheel, !isWheelLive && styles.dimmed]}
            />
            <TavrelButton
              size="big"
              disabled={!picker.canSave}
              text={t('NOTIFICATION_PICKER.button')}
              onPress={picker.onSave}
            />
          </ScrollView>
        </View>
      )}
    </TavrelModalWrapper>
  );
};

const styles = StyleSheet.create({
  card: {
    width: 0.8 * config.device_width,
    maxHeight: '94%',
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  content: {
    alignItems: 'center',
    paddingHorizontal: responsiveValue({ all: 24, smallPhone: 16 }),
    paddingTop: responsiveValue({ all: 44, smallPhone: 32 }),
    paddingBottom: responsiveValue({ all: 24, smallPhone: 14 }),
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: responsiveValue({ all: 20, smallPhone: 17 }),
    textAlign: 'center',
  },
  body: {
    marginTop: 8,
    marginBottom: responsiveValue({ all: 16, smallPhone: 8 }),
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: responsiveValue({ all: 15, smallPhone: 13 }),
    textAlign: 'center',
  },
  switchRow: {
    width: '100%',
    minHeight: 44,
    marginTop: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  switchLabel: { color: palette.shark, fontFamily: config.font_medium, fontSize: 17 },
  display: { pointerEvents: 'none' },
  line: { width: '100%', minHeight: 40, justifyContent: 'center' },
  link: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 14,
    textAlign: 'center',
    textDecorationLine: 'underline',
  },
  wheel: {
    alignSelf: 'stretch',
    marginBottom: responsiveValue({ all: 20, smallPhone: 12 }),
    borderColor: palette.alto,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  dimmed: { opacity: 0.5 },
});
