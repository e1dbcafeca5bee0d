/*
 * Draws a Chinese word with its pinyin centred above it, both on one background, with the style of
 * the reading derived from the word's font size.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getPinyinStyle, getScriptTextStyle, type ReadableTextProps } from './wordTextStyles';

export const MandarinText = ({
  text,
  reading,
  hideReading = false,
  style,
  readingTextStyle,
  containerStyle,
}: ReadableTextProps) => {
  const textStyle = getScriptTextStyle(style);
  // A reading of nothing but blanks counts as none, so no empty line is left above the word.
  if (hideReading || !reading?.trim())
    return <Text style={[textStyle, containerStyle]}>{text}</Text>;
  return (
    <View style={[styles.column, { backgroundColor: textStyle.backgroundColor }, containerStyle]}>
      <Text style={[textStyle, getPinyinStyle(textStyle.fontSize), readingTextStyle]}>
        {reading}
      </Text>
      <Text style={textStyle}>{text}</Text>
    </View>
  );
};

// The readings of two words would run into one without the space between them.
const styles = StyleSheet.create({ column: { alignItems: 'center', marginHorizontal: 3 } });
