import * as GemUtils from '@tavrel/utils/GemUtils';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { bug } from '#/services/debugTrace';
import { getFuriganaStyle, getScriptTextStyle, type ReadableTextProps } from './wordTextStyles';

type Props = ReadableTextProps & {
  /** The reading is the whole word followed by its reading in brackets, not part by part. */
  isReadingWholeWord?: boolean;
};

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

const getParts = ({ text, reading, hideReading, isReadingWholeWord }: Props) => {
  if (hideReading || !reading) return undefined;
  if (isReadingWholeWord) {
    const furigana = reading.match(/\[([^[\]]+)\]/)?.[1];
    return furigana ? [{ text, furigana }] : undefined;
  }
  try {
    const parts = GemUtils.gemToParts(reading);
    // A reading of something else must not stand in the word's place.
    const read = parts.map((part) => part.text).join('');
    return withoutBlanks(read) === withoutBlanks(text) ? parts : undefined;
  } catch (error) {
    bug(error);
    return undefined;
  }
};

/** No line begins with one of these. */
const CHARACTER_WITH_PUNCTUATION = /.[、。！？」』）…ー]*/gsu;

/** Each character is a text of its own, so that the word wraps between any two. */
const Characters = ({ text, style }: { text: string; style: TextStyle }) =>
  (text.match(CHARACTER_WITH_PUNCTUATION) ?? []).map((character, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a character has nothing else to be known by
    <Text key={index} style={style}>
      {character}
    </Text>
  ));

export const JapaneseText = (props: Props) => {
  const { text, style, readingTextStyle, containerStyle } = props;
  const textStyle = getScriptTextStyle(style);
  const parts = getParts(props);

  return (
    <View style={[styles.row, containerStyle]}>
      {parts ? (
        parts.map((part, index) => {
          const key = `${index}${part.text}`;
          return part.furigana ? (
            <View key={key} style={[styles.column, { backgroundColor: textStyle.backgroundColor }]}>
              <Text style={[textStyle, getFuriganaStyle(textStyle.fontSize), readingTextStyle]}>
                {part.furigana}
              </Text>
              <Text style={textStyle}>{part.text}</Text>
            </View>
          ) : (
            <Characters
              key={key}
              text={part.text}
              style={{ ...textStyle, alignSelf: 'flex-end' }}
            />
          );
        })
      ) : (
        <Characters text={text} style={{ ...textStyle, alignSelf: 'flex-start' }} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    maxWidth: '100%',
    alignItems: 'flex-end',
    justifyContent: 'flex-start',
  },
  column: { alignItems: 'center', paddingHorizontal: 2 },
});
