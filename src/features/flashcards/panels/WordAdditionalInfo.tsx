/*
 * Returns its lines in a fragment, so the parent's layout places them; textStyle changes the first
 * line only.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { scale } from '#/ui-kit/scaling';
import type { WordRecord } from './wordRecord';

type Props = { word: WordRecord; textStyle?: StyleProp<TextStyle> };

/** How the word sounds, what it means and which gender it has. */
export const WordAdditionalInfo = ({ word, textStyle }: Props) => {
  // With ipa_txt kat and known_txt cat the line reads [kat] • cat; without the first it is just
  // cat. A missing gender leaves no line.
  const { ipa_txt, known_txt, word_learn_gender } = word;
  return (
    <>
      <Text style={[styles.text, textStyle]}>
        {ipa_txt ? `[${ipa_txt}] \u2022 ${known_txt}` : known_txt}
      </Text>
      {word_learn_gender ? (
        <Text style={styles.gender}>{word_learn_gender.toLocaleUpperCase()}</Text>
      ) : null}
    </>
  );
};

const styles = StyleSheet.create({
  text: {
    color: colorNames.tundora,
    fontFamily: config.font,
    fontSize: scale(16),
    letterSpacing: -0.24,
  },
  gender: {
    color: config.color_light_grey_text,
    fontFamily: config.font,
    fontSize: scale(14),
  },
});
