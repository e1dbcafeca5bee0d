/*
 * Hands a question to Markdown and centres it, so the text is read as Markdown source and not as
 * plain characters.
 */
import { StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';

/** A question whose part between double asterisks is bold. */
export const QuestionText = ({ text }: { text: string }) => (
  <View style={styles.wrapper}>
    <Markdown styles={markdown}>{text}</Markdown>
  </View>
);

const styles = StyleSheet.create({ wrapper: { width: '100%', alignItems: 'center' } });

/**
 * The paragraph's vertical margins are set to zero so that the question brings no space of its own
 * above or below.
 */
const markdown = StyleSheet.create({
  body: { color: palette.shark, fontFamily: config.font, fontSize: 20, lineHeight: 28 },
  paragraph: { justifyContent: 'center', marginTop: 0, marginBottom: 0 },
  textgroup: { textAlign: 'center' },
});
