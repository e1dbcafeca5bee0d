/*
 * Draws a Markdown string in the app's own font and colours, between side margins that scale with
 * the screen.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { MVS, scale, verticalScale } from '#/ui-kit/scaling';

/** The tutor's text. It is drawn as plain text components, so nothing in it can run. */
export const MarkdownRenderer = ({ content }: { content: string }) => (
  <View style={styles.margins}>
    <Markdown styles={markdownStyles}>{content}</Markdown>
  </View>
);

/**
 * Stretching gives the text the full width of a parent that centres its children.
 */
const styles = StyleSheet.create({
  margins: { alignSelf: 'stretch', marginHorizontal: scale(30) },
});

/**
 * The body entry sets the look of the text, and the others only space the blocks apart.
 */
const markdownStyles = StyleSheet.create({
  body: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    letterSpacing: 0.15,
    lineHeight: MVS(21),
  },
  paragraph: { marginTop: 0, marginBottom: verticalScale(4) },
  bullet_list: { marginBottom: verticalScale(2) },
  ordered_list: { marginBottom: verticalScale(2) },
  list_item: { marginBottom: verticalScale(2) },
});
