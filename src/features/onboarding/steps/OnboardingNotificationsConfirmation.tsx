/*
 * Lets the learner pick a reminder time on a wheel, then asks for permission to send
 * notifications. The wheel's animated value feeds a listener that keeps the centred slot in a ref,
 * and saving reads that ref. Saving comes first, the permission prompt second and going on last.
 * Both the end of the prompt and the skip button can lead on, and a flag lets only the first of
 * them through.
 */
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import {
  promptForPushNotificationsPermissions,
  shouldPromptForNotificationReminderPerms,
} from '#/features/reminders/pushPermissions';
import { HALF_HOUR_TIME_SLOTS as reminderTimeOptions } from '#/features/reminders/reminderTimes';
import { TimeWheel } from '#/features/reminders/TimeWheel';
import { getCentredSlot, getWheelValue } from '#/features/reminders/wheelGeometry';
import { log } from '#/services/log';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { LottieAnimation } from '#/ui-kit/LottieAnimation';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { TextButton } from '#/ui-kit/TextButton';
import { TavrelBlueCTAButton } from './TavrelBlueCTAButton';

type Props = {
  /** One of the half hours, "HH:mm". */
  defaultRemindersTime: string;
  onSave: (time: string) => void;
  /** Called when the learner has answered the question for permission, however. */
  onSetRemindersContinue: () => void;
  /**
   * Called only when nothing was saved; after a save the same button goes on instead.
   */
  onSkip: () => void;
};

/**
 * The texts serve as React keys too, so they must differ.
 */
const benefits = ['To keep your streak alive', 'Personalized reminders'];

export const OnboardingNotificationsConfirmation = ({
  defaultRemindersTime,
  onSave,
  onSetRemindersContinue,
  onSkip,
}: Props) => {
  // Looked up on the first render only, so a later change of the prop doesn't move the wheel. A
  // time that isn't in the list gives -1.
  const [defaultSlot] = useState(() => reminderTimeOptions.indexOf(defaultRemindersTime));
  const [wheelValue] = useState(() => new Animated.Value(getWheelValue(defaultSlot)));
  const [isProcessing, setIsProcessing] = useState(false);
  // A ref, since turning the wheel needs no new render. It starts at the default slot, so saving
  // without touching the wheel saves the default time.
  const slot = useRef(defaultSlot);
  // Set at once, unlike state, so a second call sees it even before the next render.
  const hasGoneOn = useRef(false);

  useEffect(() => {
    const listener = wheelValue.addListener(({ value }) => {
      slot.current = getCentredSlot(value);
    });
    // Without this the value would keep calling a listener of a screen that is gone.
    return () => wheelValue.removeListener(listener);
  }, [wheelValue]);

  /** Whoever doesn't wait for the question about permission has saved the time all the same. */
  const goOn = () => {
    if (hasGoneOn.current) return;
    hasGoneOn.current = true;
    onSetRemindersContinue();
  };

  const save = async () => {
    // Comes before the first await, so neither a failure nor a skipped prompt can lose the chosen
    // time.
    onSave(reminderTimeOptions[slot.current]!);
    // From here on the skip button calls goOn, because a time has been saved.
    setIsProcessing(true);
    try {
      // Where no prompt is due, this goes straight on.
      if (await shouldPromptForNotificationReminderPerms()) {
        await promptForPushNotificationsPermissions();
      }
    } catch (failure) {
      // A failure is only logged: reminders are optional, so it must not keep the learner on this
      // screen.
      log('warn', `No permission was asked for: ${getErrorMessage(failure)}`, 'ONBOARDING');
      setIsProcessing(false);
    }
    // Outside the try, so it runs after a yes, a no, no prompt at all or a failure. If the learner
    // has already skipped the wait, it does nothing.
    goOn();
  };

  return (
    <NotchAwareFullView>
      <TextButton
        text={t('SKIP')}
        style={styles.skip}
        fontStyle={styles.skipText}
        onPress={isProcessing ? goOn : onSkip}
      />
      <View style={styles.page}>
        <View style={styles.reasons}>
          <LottieAnimation animation="notifications_bell" autoplay loop width={120} height={120} />
          <Text accessibilityRole="header" style={styles.heading}>
            {t('GET_NOTIFIED')}
          </Text>
          <View style={styles.benefits}>
            {benefits.map((benefit) => (
              <View key={benefit} style={styles.benefit}>
                <Icon name="check-circle" size={scale(16)} color="#69C786" />
                <Text style={styles.benefitText}>{benefit}</Text>
              </View>
            ))}
          </View>
        </View>
        <TimeWheel value={wheelValue} defaultSlot={defaultSlot} style={styles.wheel} />
        <TavrelBlueCTAButton text={t('SAVE')} onPress={save} isProcessing={isProcessing} />
      </View>
    </NotchAwareFullView>
  );
};

/**
 * The wheel is 80 narrower than the device, which leaves 40 on each side: 295 on a width of 375.
 */
const styles = StyleSheet.create({
  skip: { alignSelf: 'flex-end', width: 'auto', paddingHorizontal: 24, paddingVertical: 14 },
  skipText: { fontFamily: config.font_medium, fontSize: 17 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'space-between', paddingBottom: 28 },
  reasons: { alignItems: 'center' },
  heading: {
    marginTop: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 26,
    textAlign: 'center',
  },
  benefits: { gap: 8, marginTop: 14 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  benefitText: { color: palette.gunpowder, fontFamily: config.font, fontSize: 17 },
  wheel: {
    width: config.device_width - 80,
    borderColor: palette.alto,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
});
