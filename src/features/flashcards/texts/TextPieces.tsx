import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

type Piece = { text: string; element: ReactElement };

const CLOSING_MARK = /^[\s.,;:!?…)\]»”’、。，！？；：」』）]/;

type Props = { pieces: readonly Piece[]; isRTL?: boolean };

/** The pieces of a wrapping row. None of its lines begins with a blank, or a mark that closes the one before. */
export const TextPieces = ({ pieces, isRTL = false }: Props) => {
  const groups: Piece[][] = [];
  for (const piece of pieces) {
    if (groups.length > 0 && CLOSING_MARK.test(piece.text)) groups.at(-1)!.push(piece);
    else if (piece.text) groups.push([piece]);
  }
  return groups.map(([word, ...marks], index) => {
    const key = `${index}${word!.text}`;
    if (marks.length === 0) return <Fragment key={key}>{word!.element}</Fragment>;
    return (
      <View key={key} style={[styles.group, isRTL && styles.reversed]}>
        <View style={styles.word}>{word!.element}</View>
        {marks.map(({ element, text }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text keep their places
          <Fragment key={`${place}${text}`}>{element}</Fragment>
        ))}
      </View>
    );
  });
};

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'flex-end', maxWidth: '100%' },
  reversed: { flexDirection: 'row-reverse' },
  word: { flexShrink: 1 },
});
