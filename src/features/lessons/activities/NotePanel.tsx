import { StyleSheet, View } from 'react-native';
import { MarkdownTopicInfoRenderer } from '#/features/grammar/markdown/MarkdownTopicInfoRenderer';
import { verticalScale } from '#/ui-kit/scaling';

type Props = { content: string; backgroundColor: string };

/** A note of a lesson, written in markdown. */
export const NotePanel = (props: Props) => (
  <View style={styles.panel}>
    <View style={styles.text}>
      <MarkdownTopicInfoRenderer {...props} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { overflow: 'hidden', borderRadius: 14 },
  // Long texts end with some room of their own, which a panel doesn't need.
  text: { marginBottom: -verticalScale(10) },
});
