/*
 * Shows an error line, a drawing, a text and, where one is given, a button, and shrinks the
 * drawing while the keyboard takes up room. A single animated value, `room`, is 0 with the
 * keyboard up and 1 without it. The drawing's height and the margins are both interpolated from
 * it, so they move in step.
 */
import { type ComponentType, useEffect, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  Easing,
  KeyboardAvoidingView,
  ScrollView,
  StyleSheet,
  Text,
} from 'react-native';
import { useKeyboardVisible } from '#/platform/keyboard';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  errorText: string;
  text: string;
  SVGComponent: ComponentType<{ width?: DimensionValue; height?: DimensionValue }>;
  /**
   * The button appears only if this and `onButtonPress` are both given; an empty text hides it as
   * well.
   */
  buttonText?: string;
  onButtonPress?: () => void;
};

const { isSmallPhone } = deviceQueries;
/** With the keyboard up and without it. */
const HEIGHTS = isSmallPhone ? [60, 130] : [80, 150];
/**
 * Must keep the order of `HEIGHTS`, as both are output ranges for `room`. Halfway, at 0.5, a
 * larger phone gets a height of 115 and margins of 23.
 */
const MARGINS = isSmallPhone ? [14, 24] : [16, 30];

/** Says that nothing was found, and offers what can be done about it. */
export const NoResultsContent = ({
  errorText,
  text,
  SVGComponent,
  buttonText,
  onButtonPress,
}: Props) => {
  const isKeyboardVisible = useKeyboardVisible();
  // The initialiser function runs once, so the same value lives through all renders. It starts at
  // the present state of the keyboard, so nothing moves on the first show.
  const [room] = useState(() => new Animated.Value(isKeyboardVisible ? 0 : 1));

  // Starting a new timing on `room` stops the one that still runs and goes on from the value
  // reached, so quick changes of the keyboard cause no jump.
  useEffect(() => {
    // Height and margins are layout properties, which the native driver cannot animate; that is
    // why it is switched off.
    Animated.timing(room, {
      toValue: isKeyboardVisible ? 0 : 1,
      duration: 150,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: false,
    }).start();
  }, [isKeyboardVisible, room]);

  const height = room.interpolate({ inputRange: [0, 1], outputRange: HEIGHTS });
  const margin = room.interpolate({ inputRange: [0, 1], outputRange: MARGINS });

  return (
    <KeyboardAvoidingView behavior={config.isIos ? 'padding' : undefined} style={styles.area}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <Text style={styles.error}>{errorText}</Text>
        <Animated.View style={[styles.drawing, { height, marginVertical: margin }]}>
          <SVGComponent width="100%" height="100%" />
        </Animated.View>
        <Animated.Text style={[styles.text, { marginBottom: margin }]}>{text}</Animated.Text>
        {buttonText && onButtonPress ? (
          <TavrelButton palette="secondary" size="big" text={buttonText} onPress={onButtonPress} />
        ) : null}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, alignSelf: 'stretch' },
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: 20,
    paddingHorizontal: 40,
  },
  error: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: isSmallPhone ? 14 : 16,
    textAlign: 'center',
  },
  drawing: { alignSelf: 'stretch' },
  text: {
    // A long word then breaks in place of running out of the screen.
    alignSelf: 'stretch',
    color: palette.shark,
    fontFamily: config.font,
    fontSize: isSmallPhone ? 16 : 18,
    textAlign: 'center',
  },
});
