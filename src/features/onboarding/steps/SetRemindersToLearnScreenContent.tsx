/*
 * Lays out a full page that asks about reminders: headings, an info box and the chosen time scroll
 * in the upper part, and two buttons stay fixed below. It holds no state of its own. The time
 * comes down as a prop, and presses go up through callbacks, so a newly picked time shows only
 * after the parent passes a new selectedTime.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { from24To12HourTimeString } from '#/features/reminders/reminderTimes';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TextButton } from '#/ui-kit/TextButton';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';

/**
 * Kept apart from the button props so that the scrolling section and the bottom section each take
 * just what they use; the screen itself takes both sets.
 */
type TimeProps = {
  /** "HH:mm" */
  selectedTime: string;
  onOpenTimePicker: () => void;
};

type ButtonsProps = {
  /**
   * Carries no time, so the handler has to use the value the parent already holds as selectedTime.
   */
  onSetReminders: () => void;
  onSkip: () => void;
};

/**
 * The conversion to 12-hour text is for display only. The prop stays in 24-hour form, and the
 * press reports nothing but the wish to change it.
 */
const OpenTimePickerButton = ({ selectedTime, onOpenTimePicker }: TimeProps) => (
  <TouchableOpacity onPress={onOpenTimePicker} style={styles.timeButton}>
    <Text style={styles.time}>{from24To12HourTimeString(selectedTime)}</Text>
  </TouchableOpacity>
);

/**
 * The scroller's flex of 1 takes the height the buttons leave over, so long translations or large
 * system fonts scroll here instead of pushing the buttons off the page.
 */
const RemindersInfoAndButtonSection = (props: TimeProps) => (
  <ScrollView bounces={false} contentContainerStyle={styles.info} style={styles.scroller}>
    <View>
      <Text accessibilityRole="header" style={[styles.heading, styles.bold]}>
        {t('SET_REMINDERS_TO_LEARN.SET_YOURSELF_FOR_SUCCESS')}
      </Text>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('SET_REMINDERS_TO_LEARN.GET_REMINDERS_TO_LEARN')}
      </Text>
    </View>
    <View style={styles.box}>
      <Text style={styles.text}>{t('SET_REMINDERS_TO_LEARN.BEST_TIME_TO_LEARN_INFORMATION')}</Text>
    </View>
    <Text style={[styles.text, styles.bold]}>
      {t('SET_REMINDERS_TO_LEARN.REMIND_ME_TO_LEARN_AT')}
    </Text>
    <OpenTimePickerButton {...props} />
    <Text style={styles.note}>{t('SET_REMINDERS_TO_LEARN.CHANGE_IN_SETTINGS_NOTE')}</Text>
  </ScrollView>
);

/**
 * Sits outside the ScrollView, so both choices stay in view wherever the text is scrolled.
 */
const BottomButtonsSection = ({ onSetReminders, onSkip }: ButtonsProps) => (
  <View style={styles.buttons}>
    <TavrelButton
      onPress={onSetReminders}
      size="big"
      testId="ConfigureRemindersToLearnButton"
      text={t('SET_REMINDERS_TO_LEARN.REMIND_ME')}
    />
    <TextButton
      fontStyle={styles.skip}
      onPress={onSkip}
      style={styles.skipButton}
      testId="SkipConfiguringRemindersToLearnButton"
      text={t('SET_REMINDERS_TO_LEARN.SKIP_FOR_NOW')}
    />
  </View>
);

/** Asks whether the learner wants to be reminded; whoever shows it keeps the time. */
export const SetRemindersToLearnScreenContent = ({
  selectedTime,
  onOpenTimePicker,
  onSetReminders,
  onSkip,
}: TimeProps & ButtonsProps) => {
  // The insets become padding on the page, not margin, so the background still reaches the screen
  // edges. With a top inset of 47, the content starts 47 points down while the colour begins at 0.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <RemindersInfoAndButtonSection
        selectedTime={selectedTime}
        onOpenTimePicker={onOpenTimePicker}
      />
      <BottomButtonsSection onSetReminders={onSetReminders} onSkip={onSkip} />
    </View>
  );
};

/**
 * bold sets nothing but the font family, so in a style array it has to follow heading or text,
 * whose own family it replaces.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: colorNames.ghost_white },
  scroller: { flex: 1 },
  info: { gap: 18, paddingHorizontal: 24, paddingVertical: 32 },
  heading: { color: palette.shark, fontFamily: config.font, fontSize: 25, lineHeight: 34 },
  bold: { fontFamily: config.font_bold },
  box: { padding: 16, borderRadius: 12, backgroundColor: palette.green_100 },
  text: { color: palette.shark, fontFamily: config.font, fontSize: 17, lineHeight: 25 },
  timeButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: 44,
    borderColor: palette.shark,
    borderRadius: 10,
    borderWidth: 1,
    backgroundColor: palette.white,
  },
  time: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18 },
  note: { color: palette.gunpowder, fontFamily: config.font, fontSize: 14, lineHeight: 20 },
  buttons: { gap: 8, paddingHorizontal: 24, paddingVertical: 16 },
  skipButton: { alignSelf: 'center' },
  skip: { fontFamily: config.font_medium, fontSize: 16 },
});
