/*
 * Supplies the bodies of two modals, one for a wrong answer and one for a repeated card. Both take
 * their wrapper and text look from the shared modal styles and add only centring, so a change to
 * those styles reaches both.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { dismissibleModalContentStyles } from '#/ui-kit/dismissibleModalContentStyles';
import { UnderlinedText } from './UnderlinedText';

const { text, wrapper } = dismissibleModalContentStyles;

/**
 * The middle line is a row, because its underlined half and its plain half are two components that
 * must read as one line.
 */
export const ReviewAnswerIncorrectModalContent = () => (
  <View style={[wrapper, styles.centered]}>
    <UnderlinedText style={text} text={t('REVIEW_INCORRECT_MODAL.underlinedTextStart')} />
    <View style={styles.line}>
      <UnderlinedText style={text} text={t('REVIEW_INCORRECT_MODAL.underlinedTextSharedLine')} />
      <Text style={text}>{t('REVIEW_INCORRECT_MODAL.regularTextSharedLine')}</Text>
    </View>
    <Text style={text}>{t('REVIEW_INCORRECT_MODAL.regularTextRemainder')}</Text>
  </View>
);

export const ReviewRepetitionModalContent = () => (
  <View style={[wrapper, styles.centered]}>
    <Text style={text}>{t('REVIEW_REPETITION_MODAL.text')}</Text>
  </View>
);

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  line: { flexDirection: 'row' },
});
