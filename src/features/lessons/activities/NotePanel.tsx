import { StyleSheet, View } from 'react-native';
import { MarkdownTopicInfoRenderer } from '#/features/grammar/markdown/MarkdownTopicInfoRenderer';

type Props = { content: string; backgroundColor: string };

/** A note of a lesson, written in markdown. */
export const NotePanel = (props: Props) => (
  <View style={styles.panel}>
    <MarkdownTopicInfoRenderer {...props} />
  </View>
);

const styles = StyleSheet.create({ panel: { overflow: 'hidden', borderRadius: 14 } });
