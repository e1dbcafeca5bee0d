/*
 * Hides a translation behind an icon until the learner asks for it. Pressing sets a local flag,
 * and the next render returns the text in place of the button.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { TranslationIconSvg } from '#/ui-kit/drawings/TranslationIconSvg';
import { palette } from '#/ui-kit/palette';

/** A small button that gives way to the translation, for good. */
export const RevealedTranslation = ({ translation }: { translation: string }) => {
  // Nothing sets it back to false. The flag belongs to the mounted instance, so a remount hides
  // the text again, while a new translation in the same instance shows at once.
  const [isRevealed, setIsRevealed] = useState(false);
  if (isRevealed) return <Text style={styles.translation}>{translation}</Text>;
  return (
    <TouchableOpacity
      accessibilityLabel="Translate"
      accessibilityRole="button"
      hitSlop={10}
      onPress={() => setIsRevealed(true)}
      style={styles.button}
    >
      <TranslationIconSvg width={18} height={18} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 26,
    height: 26,
    backgroundColor: palette.white,
    borderRadius: 13,
  },
  translation: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'left',
  },
});
