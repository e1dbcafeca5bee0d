/*
 * Shows a button first and swaps it for the translation once it is pressed. The press starts the
 * entrance animation and tells the caller through `onReveal`; when the box has been laid out, it
 * is handed to the function from RevealContext. Nothing sets the state back, so the text stays
 * until the component unmounts.
 */
import { useContext, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, type View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { activityStyles } from './activityStyles';
import { RevealContext } from './revealContext';

type Props = { text: string; isLink?: boolean; onReveal?: () => void };

/** Keeps a translation until the learner asks for it. */
export const TranslationText = ({ text, isLink = false, onReveal }: Props) => {
  const [isRevealed, setIsRevealed] = useState(false);
  // Created once and kept, since a new value on a later render would lose the running animation.
  const [entrance] = useState(() => new Animated.Value(0));
  const box = useRef<View>(null);
  const showWhole = useContext(RevealContext);

  const reveal = () => {
    setIsRevealed(true);
    Animated.timing(entrance, { toValue: 1, duration: 300, useNativeDriver: true }).start();
    onReveal?.();
  };

  if (!isRevealed) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        onPress={reveal}
        style={[styles.button, !isLink && styles.pill]}
      >
        <Text style={[styles.label, isLink && styles.link]}>See translation</Text>
      </TouchableOpacity>
    );
  }
  // The box rises as it fades in: halfway, at 0.5, it sits 5 below its place at half opacity.
  const translateY = entrance.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View
      ref={box}
      onLayout={() => showWhole(box.current)}
      style={[activityStyles.box, { opacity: entrance, transform: [{ translateY }] }]}
    >
      <Text style={activityStyles.translation}>{text}</Text>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'center', paddingHorizontal: 18, paddingVertical: MVS(9) },
  pill: { borderRadius: 20, backgroundColor: palette.grey_200 },
  label: { color: palette.shark, fontFamily: config.font_medium, fontSize: MVS(15) },
  link: { color: palette.royal_blue, textDecorationLine: 'underline' },
});
