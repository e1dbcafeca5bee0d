/*
 * Draws a short coloured tag for a word's gender, such as [n] for neuter. Label and colour come
 * from two separate maps.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { getMediumItalicFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { genderColorMap } from '../texts/genderColorMap';

const genderDisplayNameMap: Readonly<Record<string, string>> = {
  masculine: '[m]',
  feminine: '[f]',
  neuter: '[n]',
  'masculine/feminine': '[f/m]',
  'de - masculine/feminine': '[de - f/m]',
  'het - neuter': '[het - n]',
};

type Props = { gender?: string; style?: StyleProp<TextStyle> };

export const WordGenderTagComponent = ({ gender = '', style }: Props) => {
  const label = genderDisplayNameMap[gender];
  const backgroundColor = genderColorMap[gender];
  // A gender must have an entry in both maps, so a new one added to only one of them shows no tag.
  if (!label || !backgroundColor) return null;
  return <Text style={[styles.tag, { backgroundColor }, style]}>{label}</Text>;
};

/**
 * Hiding the overflow lets the rounded corners clip the background of the text.
 */
const styles = StyleSheet.create({
  tag: {
    ...getMediumItalicFontForSize(18),
    overflow: 'hidden',
    marginLeft: 10,
    paddingHorizontal: 4,
    paddingVertical: 1,
    borderRadius: 3,
    color: palette.black,
  },
});
