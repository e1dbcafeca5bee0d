/*
 * Draws a column of buttons from a list of options and reports the value of the pressed one. Which
 * option is marked comes from selectedOption, so a press changes the marking only once the parent
 * passes the new value back. The tint of the marked option goes through lightenTint first, and
 * showIcon puts SignalBars before the texts.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { lightenTint } from './lightenTint';
import { SignalBars } from './SignalBars';

type Props<Value> = {
  /**
   * Values serve as React keys, so they must be unique. The order sets the number of bars and the
   * test ids.
   */
  options: readonly { text: string; value: Value }[];
  onSelect: (value: Value) => void;
  selectedOption?: Value;
  /** Behind the selected option. */
  tintColor?: string;
  backgroundColor?: string;
  /** A signal before each text, one bar more from option to option. */
  showIcon?: boolean;
  /**
   * At 1 the tint gets the full lightening, at 0 it keeps its colour.
   */
  optionBrightnessStrength?: number;
};

/** One button an option, one under the other. */
export const GeneralMultipleSelection = <Value extends string | number>({
  options,
  onSelect,
  selectedOption,
  tintColor = palette.green_100,
  backgroundColor = palette.white,
  showIcon = false,
  optionBrightnessStrength = 1,
}: Props<Value>) => {
  // Comes last in the button's style array, so these two colours win over those of styles.option
  // while its size and shadow stay. tintColor has to be written as "#rrggbb", the form lightenTint
  // cuts into channels.
  const selectedStyle = {
    backgroundColor: lightenTint(tintColor, optionBrightnessStrength),
    borderColor: palette.gunpowder,
  };
  return (
    <View style={[styles.column, { backgroundColor }]}>
      {options.map(({ text, value }, index) => (
        <TavrelButton
          key={value}
          size="big"
          text={text}
          textStyle={[styles.text, showIcon && styles.textWithIcon]}
          prepend={showIcon ? () => <SignalBars level={index + 1} /> : undefined}
          containerStyle={[
            styles.option,
            showIcon && styles.optionWithIcon,
            value === selectedOption && selectedStyle,
          ]}
          testId={`option.index.${index}`}
          onPress={() => onSelect(value)}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { width: '100%', gap: 18 },
  option: {
    height: 60,
    paddingHorizontal: 14,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.alto,
    backgroundColor: palette.white,
    ...globalStyles.shadowLight,
  },
  // The icons stand one under the other.
  optionWithIcon: { alignItems: 'flex-start' },
  textWithIcon: { textAlign: 'left' },
  text: {
    color: palette.royal_blue,
    fontFamily: config.font_medium,
    fontSize: responsiveValue({ all: 16, smallPhone: 15 }),
    letterSpacing: 0,
  },
});
