/*
 * Three centred lines of translated text that explain switching word order cards off, laid out on
 * the shared styles for dismissible modals.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { CenteredContentRow } from '#/ui-kit/CenteredContentRow';
import { config } from '#/ui-kit/config';
import { dismissibleModalContentStyles } from '#/ui-kit/dismissibleModalContentStyles';
import { verticalScale } from '#/ui-kit/scaling';

export const DeactivateWordOrderModalContent = () => (
  <View style={dismissibleModalContentStyles.wrapper}>
    <CenteredContentRow>
      <Text style={styles.text}>{t('DEACTIVATE_WORD_ORDER.chunk1')}</Text>
    </CenteredContentRow>
    <Text style={[styles.text, styles.place]}>{t('DEACTIVATE_WORD_ORDER.chunk2')}</Text>
    <CenteredContentRow>
      <Text style={[styles.text, styles.bold]}>{t('DEACTIVATE_WORD_ORDER.chunk3')}</Text>
    </CenteredContentRow>
  </View>
);

/**
 * The font size follows the screen height but stops shrinking at 13: where verticalScale(14) gives
 * 12, the text is still 13. The later entries in each style array add only a margin or the bold
 * font.
 */
const styles = StyleSheet.create({
  text: { ...dismissibleModalContentStyles.text, fontSize: Math.max(13, verticalScale(14)) },
  place: { marginTop: 12 },
  bold: { fontFamily: config.font_bold },
});
