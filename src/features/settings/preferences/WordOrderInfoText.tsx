/*
 * Stacks a title, an example picture and a Markdown text as the content of the info modal that the
 * word order row opens. Its texts are white, so it needs a dark surface behind it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { WordOrderDemoImage } from './WordOrderDemoImage';

/** Explains the cards that ask for a word's place. */
export const WordOrderInfoText = () => (
  <View style={styles.column}>
    <Text style={styles.title}>{t('WORD_ORDER_FLASHCARDS')}</Text>
    <WordOrderDemoImage style={styles.below} />
    <View style={styles.below}>
      <Markdown styles={markdownStyles}>{t('WORD_ORDER_FLASHCARDS_INFO_TEXT')}</Markdown>
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingBottom: 32 },
  title: {
    color: palette.white,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 38,
    textAlign: 'center',
  },
  below: { marginTop: 24 },
});

/**
 * Kept apart from styles because Markdown takes a set of styles by element, with body as the base
 * for its text.
 */
const markdownStyles = StyleSheet.create({
  body: { color: palette.white, fontFamily: config.font, fontSize: 16, lineHeight: 30 },
});
