/*
 * Lays out one checkbox per kind of card and works out which of them holds the card in view.
 * Presses go straight to the onToggle of the kind, so the state stays with the caller.
 */
import { StyleSheet, View } from 'react-native';
import { FlashcardsControlSingle } from './FlashcardsControlSingle';
import type { PreviewCardType } from './flashcardKinds';

type KindControl = {
  title: string;
  types: readonly PreviewCardType[];
  available: boolean;
  enabled: boolean;
  onToggle: () => void;
};

type Props = { data: readonly KindControl[]; currentSelection?: PreviewCardType };

/** The kinds of cards side by side; a bar below one of them shows where the card in view belongs. */
export const FlashcardsControlPanel = ({ data, currentSelection }: Props) => (
  <View style={styles.row}>
    {data.map(({ title, types, available, enabled, onToggle }) => {
      // For the second of two types this is 1, and the bar marks its second segment. A kind
      // without the card in view gets -1, which is passed on as undefined so that no bar is drawn.
      const selected = currentSelection ? types.indexOf(currentSelection) : -1;
      return (
        <FlashcardsControlSingle
          key={title}
          title={title}
          available={available}
          count={available ? types.length : 0}
          enabled={enabled}
          selected={selected < 0 ? undefined : selected}
          onPress={onToggle}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', width: '100%' } });
