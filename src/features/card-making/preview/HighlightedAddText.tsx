import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { t } from '#/texts/i18n';

const MARK = '|mark|';

/** "Add 5 to Deck", with a line under the number wherever the language puts it. */
export const HighlightedAddText = ({
  count,
  style,
}: {
  count: number;
  style: StyleProp<TextStyle>;
}) => {
  const [before, ...after] = t('SENTENCE_PICKER_ADD_TO_DECK', { count: MARK }).split(MARK);
  return (
    <Text style={style}>
      {before}
      <Text style={styles.count}>{count}</Text>
      {after}
    </Text>
  );
};

const styles = StyleSheet.create({ count: { textDecorationLine: 'underline' } });
