/*
 * A pill that reports when a finger goes down and when it lifts, so that the owner can time a
 * hold. Its own state serves the colours alone.
 */
import { useEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';

type Props = {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  backgroundColor: string;
  /**
   * Laid over backgroundColor, which the outer pill keeps, so a translucent colour darkens the
   * button instead of replacing its colour.
   */
  backgroundColorPressed: string;
  /** Changes the look only: the caller decides whether a press counts. */
  isDisabled: boolean;
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
};

export const HoldableButton = ({
  text,
  textStyle,
  backgroundColor,
  backgroundColorPressed,
  isDisabled,
  onPress,
  onPressIn,
  onPressOut,
}: Props) => {
  const [isHeld, setIsHeld] = useState(false);

  // A button disabled under a finger forgets the hold; otherwise it would look pressed as soon as
  // it was enabled again.
  useEffect(() => {
    if (isDisabled) setIsHeld(false);
  }, [isDisabled]);

  const outerColor = isDisabled ? palette.alto : backgroundColor;
  // Disabled wins over held: the inner pill then takes the grey of the outer one.
  const innerColor = !isDisabled && isHeld ? backgroundColorPressed : outerColor;
  return (
    <Pressable
      accessibilityRole="button"
      aria-disabled={isDisabled}
      onPress={onPress}
      onPressIn={() => {
        // Colour first, then the owner's callback, which is called in the disabled state too.
        setIsHeld(true);
        onPressIn?.();
      }}
      onPressOut={() => {
        setIsHeld(false);
        onPressOut?.();
      }}
      style={[styles.pill, styles.outer, { backgroundColor: outerColor }]}
    >
      <View style={[styles.pill, styles.inner, { backgroundColor: innerColor }]}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  pill: { borderRadius: 50 },
  outer: { width: '100%', flexDirection: 'row' },
  inner: { flex: 1, alignItems: 'center', paddingHorizontal: 20, paddingVertical: 12 },
  text: { ...getMediumFontForSize(18), color: palette.shark, textAlign: 'center' },
});
