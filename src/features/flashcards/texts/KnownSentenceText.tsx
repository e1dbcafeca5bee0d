/*
 * Lays out a translation in two layers: pieces with no space between them are gathered in a group
 * that stays on one line, and the groups wrap as a row. Each piece is drawn by its index in the
 * whole list and not in its group, so highlighting sees a neighbour even when that one stands in
 * another group.
 */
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

/** A line may end only behind a space: "don't" stays whole, and so does "ears." */
const toUnbrokenGroups = (pieces: readonly HighlightedPiece[]) => {
  const groups: number[][] = [];
  for (const index of pieces.keys()) {
    // The pieces "don", "'", "t " and "know" give [0, 1, 2] and [3], as only "t " ends with a
    // blank. Index 0 opens the first group, so there is a last group for each later index to join;
    // an empty list gives no groups.
    if (index > 0 && !/\s$/.test(pieces[index - 1]!.word)) groups.at(-1)!.push(index);
    else groups.push([index]);
  }
  return groups;
};

/** The translation of a sentence; neighbouring highlighted pieces share one rounded box. */
export const KnownSentenceText = ({
  splitWords,
  textStyle,
  containerStyle,
  textWrapperStyle,
}: Props) => {
  // The box is rounded and padded only at the ends of a highlighted run: with pieces 1 and 2
  // highlighted, 1 gets the left corners and 2 the right ones. Past either end of the list the
  // neighbour is undefined and counts as plain, which closes the box there.
  const renderPiece = (index: number) => {
    const { word, isHighlighted } = splitWords[index]!;
    return (
      <View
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
    );
  };
  return (
    <View style={[sentenceTextStyles.row, containerStyle]}>
      {toUnbrokenGroups(splitWords).map((group) => (
        <View key={group[0]} style={styles.group}>
          {group.map(renderPiece)}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  group: { flexDirection: 'row' },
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
