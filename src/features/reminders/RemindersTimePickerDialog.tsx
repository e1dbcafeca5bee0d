import { useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import { RemindersTimePicker } from './RemindersTimePicker';
import { toTimeOnWheel } from './reminderTimes';

export type RemindersTimePickerDialogProps = {
  /** "HH:mm" */
  initialTime: string;
  onConfirm: (time: string) => void;
  onCancel: () => void;
  style?: StyleProp<ViewStyle>;
};

type ButtonProps = {
  text: string;
  color: string;
  testId: string;
  onPress: () => void;
};

const Button = ({ text, color, testId, onPress }: ButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={styles.button}
    {...testIdProps(testId)}
  >
    <Text style={[styles.buttonText, { color }]}>{text}</Text>
  </TouchableOpacity>
);

export const RemindersTimePickerDialog = ({
  initialTime,
  onConfirm,
  onCancel,
  style,
}: RemindersTimePickerDialogProps) => {
  const time = useRef(toTimeOnWheel(initialTime));
  return (
    <View style={[styles.card, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('SET_REMINDERS_TO_LEARN.REMIND_ME_TO_LEARN_AT')}
      </Text>
      <RemindersTimePicker
        initialTime={initialTime}
        onTimeSelected={(selected) => {
          time.current = selected;
        }}
        style={styles.wheel}
      />
      <View style={styles.gap} />
      <Button
        text={t('CONFIRM')}
        color={palette.blue}
        testId="ConfirmButton"
        onPress={() => onConfirm(time.current)}
      />
      <Button
        text={t('CANCEL')}
        color={palette.milano_red}
        testId="CancelButton"
        onPress={onCancel}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: 370,
    borderColor: palette.gunpowder,
    borderRadius: 16,
    borderWidth: 1,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  title: {
    marginVertical: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    textAlign: 'center',
  },
  wheel: { marginHorizontal: 32 },
  gap: { flex: 1 },
  button: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopColor: palette.alto,
    borderTopWidth: 1,
  },
  buttonText: { fontFamily: config.font_medium, fontSize: 18 },
});
