/*
 * Draws a centred icon, title, optional text and one button, for both the end of a lesson and the
 * error shown for an invalid one. It holds no state: what the button does is up to the caller, and
 * no confirmation is asked here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon, type IconName } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonButton } from '../LessonButton';

type Props = {
  icon: IconName;
  iconColor: string;
  title: string;
  /**
   * Left out or empty, it renders no text element, so the column's gap isn't doubled.
   */
  text?: string;
  buttonText: string;
  /**
   * Without it, undefined is passed on and LessonButton decides on the colour.
   */
  buttonColor?: string;
  onPress: () => void;
};

/** The last thing that the player shows: the lesson has ended, or can't be played. */
export const LessonMessageView = ({
  icon,
  iconColor,
  title,
  text,
  buttonText,
  buttonColor,
  onPress,
}: Props) => (
  <View style={styles.view}>
    <Icon name={icon} size={MVS(110)} color={iconColor} />
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {text ? <Text style={styles.text}>{text}</Text> : null}
    <LessonButton text={buttonText} color={buttonColor} onPress={onPress} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: MVS(14), padding: 24 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(28),
    textAlign: 'center',
  },
  text: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(18),
    lineHeight: MVS(27),
    textAlign: 'center',
  },
  button: { marginTop: MVS(16) },
});
