import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

type Piece = { text: string; element: ReactElement };

const CLOSING_MARK = /^[\s.,;:!?…)\]»”’、。，！？；：」』）]/;

/** Chinese and Japanese lines end anywhere. */
const UNSPACED = /[\u3040-\u30ff\u3400-\u9fff]/;

/** As "l'" and "acqua", or a blank for a word and the ending that follows it. */
const areWrittenTogether = (before: string, text: string) =>
  !/\s$/.test(before) && !UNSPACED.test(before + text);

type Props = { pieces: readonly Piece[]; isRTL?: boolean };

/**
 * The pieces of a wrapping row. None of its lines begins with a blank, with a mark that closes the one
 * before, or within a word.
 */
export const TextPieces = ({ pieces, isRTL = false }: Props) => {
  const groups: Piece[][] = [];
  for (const piece of pieces.filter(({ text }) => text)) {
    const group = groups.at(-1);
    const before = group?.at(-1)?.text ?? '';
    if (group && (CLOSING_MARK.test(piece.text) || areWrittenTogether(before, piece.text))) {
      group.push(piece);
    } else groups.push([piece]);
  }
  return groups.map((group, index) => {
    const [first] = group;
    const key = `${index}${first!.text}`;
    if (group.length === 1) return <Fragment key={key}>{first!.element}</Fragment>;
    return (
      <View key={key} style={[styles.group, isRTL && styles.reversed]}>
        {group.map(({ element, text }, place) => {
          const isMark = place > 0 && CLOSING_MARK.test(text);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text keep their places
            <Fragment key={`${place}${text}`}>
              {isMark ? element : <View style={styles.word}>{element}</View>}
            </Fragment>
          );
        })}
      </View>
    );
  });
};

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
  reversed: { flexDirection: 'row-reverse' },
  word: { flexShrink: 1 },
});
