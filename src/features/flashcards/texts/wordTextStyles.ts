/*
 * Works out text styles for scripts that need larger letters, and for the small readings that go
 * with them. The sizes of furigana and pinyin follow from the font size they are given, so they
 * grow with it.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { scale } from '#/ui-kit/scaling';

export type ScriptTextProps = {
  text: string;
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export type ReadableTextProps = ScriptTextProps & {
  reading?: string;
  hideReading?: boolean;
  readingTextStyle?: StyleProp<TextStyle>;
};

const DEFAULT_FONT_SIZE = scale(21);
/** Dense scripts need more room than Latin letters to be read as easily. */
const ENLARGEMENT = 1.25;

/**
 * Colour and font are defaults that the given style may replace, while the four margins are zero
 * whatever it says. A font size of 16 becomes 20 and a line height of 24 becomes 30; a missing
 * line height stays undefined.
 */
export const getScriptTextStyle = (style: StyleProp<TextStyle>) => {
  const given = StyleSheet.flatten(style) ?? {};
  return {
    color: 'black',
    fontFamily: config.font,
    ...given,
    fontSize: (given.fontSize ?? DEFAULT_FONT_SIZE) * ENLARGEMENT,
    lineHeight: given.lineHeight && given.lineHeight * ENLARGEMENT,
    marginBottom: 0,
    marginLeft: 0,
    marginRight: 0,
    marginTop: 0,
  };
};

/**
 * For a font size of 20 the line is 16 high, and furigana gets a font size of 12.5, pinyin about
 * 13.3.
 */
const getReadingStyle = (fontSize: number, reduction: number): TextStyle => ({
  fontSize: fontSize / reduction,
  lineHeight: fontSize / 1.25,
  textAlign: 'center',
});

export const getFuriganaStyle = (fontSize: number) => getReadingStyle(fontSize, 1.6);
export const getPinyinStyle = (fontSize: number): TextStyle => ({
  ...getReadingStyle(fontSize, 1.5),
  paddingLeft: 1,
});
