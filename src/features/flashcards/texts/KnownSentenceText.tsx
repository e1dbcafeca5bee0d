import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import type { HighlightedPiece } from './getWordOccurrenceInSentence';
import { KnownWordText } from './KnownWordText';
import { highlightColor, sentenceTextStyles } from './sentenceTextStyles';

type Props = {
  splitWords: readonly HighlightedPiece[];
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  textWrapperStyle?: StyleProp<ViewStyle>;
};

/** The translation of a sentence; neighbouring highlighted pieces share one rounded box. */
export const KnownSentenceText = ({
  splitWords,
  textStyle,
  containerStyle,
  textWrapperStyle,
}: Props) => (
  <View style={[sentenceTextStyles.row, containerStyle]}>
    {splitWords.map(({ word, isHighlighted }, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text keep their places
        key={index}
        style={[
          textWrapperStyle,
          isHighlighted && [
            styles.highlight,
            !splitWords[index - 1]?.isHighlighted && styles.highlightStart,
            !splitWords[index + 1]?.isHighlighted && styles.highlightEnd,
          ],
        ]}
      >
        <KnownWordText
          text={word}
          style={[sentenceTextStyles.text, textStyle, isHighlighted && styles.highlightedText]}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  highlight: {
    flexWrap: 'nowrap',
    // The words keep one line, whether highlighted or not.
    marginVertical: -2,
    paddingVertical: 2,
    backgroundColor: highlightColor,
  },
  // A pale translation would vanish on the green.
  highlightedText: { color: colorNames.mine_shaft },
  highlightStart: { borderBottomLeftRadius: 5, borderTopLeftRadius: 5, paddingLeft: 4 },
  highlightEnd: { borderBottomRightRadius: 5, borderTopRightRadius: 5, paddingRight: 4 },
});
