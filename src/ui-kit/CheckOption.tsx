/*
 * Draws one answer as a radio button whose circle and line colours follow `isChosen`. It keeps no
 * state: the parent holds the choice and has to clear the other answers itself.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from './config';
import { SmallCircleCheckSVG } from './drawings/SmallCircleCheckSVG';
import { getColorWithAlpha } from './getColorWithAlpha';
import { palette } from './palette';
import { responsiveValue } from './responsive';

type Props = {
  text: string;
  isChosen: boolean;
  /**
   * Also called when the answer is already chosen, so the parent decides whether a second press
   * changes anything.
   */
  onPress: () => void;
};

/** One of several answers below each other, with a line under it. */
export const CheckOption = ({ text, isChosen, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isChosen}
    onPress={onPress}
    style={styles.option}
  >
    <SmallCircleCheckSVG
      width={22}
      height={22}
      fill={isChosen ? config.color_negative : getColorWithAlpha(palette.shark, 0.07)}
      stroke={isChosen ? palette.shark : getColorWithAlpha(palette.shark, 0.22)}
    />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

/**
 * A minimum and not a fixed height, so long answers can wrap: two lines of 22 with 12 of padding
 * and the line of 1 need 57, more than either minimum.
 */
const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: responsiveValue({ all: 48, smallPhone: 44 }),
    paddingVertical: 6,
    borderColor: palette.grey_200,
    borderWidth: 0,
    borderBottomWidth: 1,
  },
  text: {
    flex: 1,
    marginLeft: 12,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
  },
});
