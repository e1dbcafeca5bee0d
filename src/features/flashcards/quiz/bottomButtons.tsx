/*
 * Builds the bars of one or two buttons that sit at the bottom of a screen. The exported layouts
 * share one bar, which handles the safe area, and two button looks, primary and secondary. The
 * caller's texts and callbacks go straight to the buttons.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colorNames } from '#/ui-kit/colorNames';
import { ElevatedContainer } from '#/ui-kit/ElevatedContainer';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type ButtonProps = { text: string; onPress: () => void; style?: StyleProp<ViewStyle> };

const Primary = ({ style, ...button }: ButtonProps) => (
  <TavrelButton {...button} size="big" palette="primary-2" containerStyle={style} />
);

/**
 * The passed style comes last in the array, so it can override the secondary background.
 */
const Secondary = ({ style, ...button }: ButtonProps) => (
  <TavrelButton {...button} size="big" containerStyle={[styles.secondary, style]} />
);

/** The white bar across the bottom, beneath whatever scrolls. */
const Bar = ({ children }: { children: ReactNode }) => {
  // The larger of the two wins and they are not added: an inset of 34 gives 34, an inset of 0
  // gives 15.
  const { bottom } = useSafeAreaInsets();
  return (
    <ElevatedContainer containerStyle={[styles.bar, { paddingBottom: Math.max(15, bottom) }]}>
      {children}
    </ElevatedContainer>
  );
};

type OneButtonProps = { buttonText: string; onPressButton: () => void };
/**
 * Numbers follow the place on screen and not the rank: button 1 is the primary one in the column
 * but the secondary one in the row, so switching layouts means swapping the arguments too.
 */
type TwoButtonsProps = {
  button1Text: string;
  button2Text: string;
  onPressButton1: () => void;
  onPressButton2: () => void;
};

export const BottomOneButton = ({ buttonText, onPressButton }: OneButtonProps) => (
  <Bar>
    <Primary text={buttonText} onPress={onPressButton} />
  </Bar>
);

/** The more important button stands above the other. */
export const BottomTwoColumnButtons = ({
  button1Text,
  button2Text,
  onPressButton1,
  onPressButton2,
}: TwoButtonsProps) => (
  <Bar>
    <View style={styles.column}>
      <Primary text={button1Text} onPress={onPressButton1} />
      <Secondary text={button2Text} onPress={onPressButton2} />
    </View>
  </Bar>
);

/** The more important button stands to the right of the other. */
export const BottomTwoRowButtons = ({
  button1Text,
  button2Text,
  onPressButton1,
  onPressButton2,
}: TwoButtonsProps) => (
  <Bar>
    <View style={styles.row}>
      <Secondary text={button1Text} onPress={onPressButton1} style={styles.asWideAsText} />
      <Primary text={button2Text} onPress={onPressButton2} style={styles.asWideAsText} />
    </View>
  </Bar>
);

const styles = StyleSheet.create({
  bar: { backgroundColor: palette.white },
  column: { gap: 12 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  secondary: { backgroundColor: colorNames.catskill_white },
  asWideAsText: { width: 'auto', paddingHorizontal: 32 },
});
