/*
 * Lays out a settings row as icon, text and children inside the shared SettingsOptionFrame. The
 * icon is a button that calls onIconTapped, and the props not used here go on to the frame.
 */
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { moderateScale, scale } from '#/ui-kit/scaling';
import { SettingsOptionFrame, type SettingsOptionProps } from '../SettingsOptionView';

type Props = SettingsOptionProps & {
  Icon: ComponentType<SvgProps & { iconColor?: string }>;
  /**
   * The icon is drawn as a button even without this, and a tap on it then does nothing.
   */
  onIconTapped?: () => void;
};

/** A row that begins with an icon, which has a press of its own. */
export const SettingsOptionViewWithIcon = ({
  Icon,
  children,
  onIconTapped,
  optionText,
  textStyle,
  ...frameProps
}: Props) => (
  <SettingsOptionFrame {...frameProps}>
    <TouchableOpacity
      accessibilityLabel={`Info: ${optionText}`}
      accessibilityRole="button"
      onPress={onIconTapped}
      style={styles.icon}
    >
      <Icon iconColor={palette.grey_200} width={24} height={24} />
    </TouchableOpacity>
    <Text style={[styles.text, textStyle]}>{optionText}</Text>
    {children}
  </SettingsOptionFrame>
);

/**
 * The 24 point icon sits centred in a box of 40, which leaves 8 points on each side. The margin of
 * -8 takes back the left ones, so the icon lines up with the row's edge.
 */
const styles = StyleSheet.create({
  icon: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: -8,
  },
  text: {
    ...getMediumFontForSize(moderateScale(14)),
    flex: 1,
    marginLeft: scale(2),
    color: palette.shark,
  },
});
