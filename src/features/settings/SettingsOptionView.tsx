/*
 * Lays out one row of the settings. `SettingsOptionFrame` gives the height, the press and the
 * chevron around whatever it is handed; `SettingsOptionView` puts a text in front of the children
 * and passes the remaining props to that frame. A row with other contents can use the frame
 * directly.
 */
import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
} from 'react-native';
import { SharpArrowSVG } from '#/ui-kit/drawings/SharpArrowSVG';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { concatTestIds, testIdProps } from '#/ui-kit/testIds';

export type SettingsOptionProps = {
  optionText?: string;
  /** Without it the row can't be pressed. */
  onClick?: () => void;
  /** Stands after the text: a switch, mostly. */
  children?: ReactNode;
  /**
   * Applied after the row's own text style, so it wins where both set the same thing.
   */
  textStyle?: StyleProp<TextStyle>;
  /** The row leads to another screen. */
  navIndicator?: boolean;
  /**
   * Joined with "Option" to make the test id of the row.
   */
  testIdPrefix?: string;
};

/**
 * Leaves out the text and its style, which the frame knows nothing about.
 */
type FrameProps = Pick<
  SettingsOptionProps,
  'children' | 'navIndicator' | 'onClick' | 'testIdPrefix'
>;

/** What all rows of the settings share: their height, the press and the chevron at the end. */
export const SettingsOptionFrame = ({
  children,
  navIndicator = false,
  onClick,
  testIdPrefix,
}: FrameProps) => {
  const testId = testIdProps(concatTestIds([testIdPrefix, 'Option']));
  // Built once, so that the pressable and the plain row can't come to differ in what they hold.
  const content = (
    <>
      {children}
      {navIndicator ? <SharpArrowSVG height={16} strokeWidth={12} style={styles.chevron} /> : null}
    </>
  );
  // Only a row with a handler is announced as a button; the other is a plain view of the same
  // style, so the heights match.
  return onClick ? (
    <TouchableOpacity accessibilityRole="button" onPress={onClick} style={styles.row} {...testId}>
      {content}
    </TouchableOpacity>
  ) : (
    <View style={styles.row} {...testId}>
      {content}
    </View>
  );
};

export const SettingsOptionView = ({
  children,
  optionText,
  textStyle,
  ...frameProps
}: SettingsOptionProps) => (
  <SettingsOptionFrame {...frameProps}>
    <Text style={[styles.text, textStyle]}>{optionText}</Text>
    {children}
  </SettingsOptionFrame>
);

/**
 * `flexShrink` lets a long text give way to what follows it instead of pushing it out of the row.
 * The arrow is turned by half a circle to serve as the chevron.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: verticalScale(60),
    paddingHorizontal: scale(20),
  },
  text: { ...getMediumFontForSize(15), flexShrink: 1, color: palette.shark },
  chevron: { transform: [{ rotate: '180deg' }] },
});
