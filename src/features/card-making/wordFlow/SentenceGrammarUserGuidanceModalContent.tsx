/*
 * Draws the heading and message of the guidance on sentence grammar. It takes no props and holds
 * no state; closing is left to the sheet around it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';

export const SentenceGrammarUserGuidanceModalContent = () => (
  <View style={styles.page}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('SENTENCE_GRAMMAR.guidanceModalHeading')}
    </Text>
    <Text style={styles.text}>{t('SENTENCE_GRAMMAR.guidanceModalMessage')}</Text>
  </View>
);

/**
 * Font sizes and the line height go through `scale`, so they change together, while the gap and
 * side paddings are fixed. `alignSelf: 'stretch'` lets the message fill the width although the
 * page centres its children.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: 20,
    marginVertical: verticalScale(10),
    paddingHorizontal: 12,
    backgroundColor: palette.white,
  },
  title: {
    // The sheet's cross stands beside it.
    paddingHorizontal: 20,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(20),
    textAlign: 'center',
  },
  text: {
    alignSelf: 'stretch',
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(17),
    lineHeight: scale(23),
  },
});
