import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { highlightSymbol } from './teachLetter/highlightSymbol';

type Props = { text: string; part?: string; style?: StyleProp<TextStyle> };

/** A text with one of its parts in colour, wherever it stands. */
export const HighlightedText = ({ text, part, style }: Props) => (
  <Text style={style}>
    {highlightSymbol(text, part).map((piece, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text
      <Text key={index} style={index % 2 === 1 && styles.part}>
        {piece}
      </Text>
    ))}
  </Text>
);

const styles = StyleSheet.create({
  part: { color: palette.royal_blue, fontFamily: config.font_bold },
});
