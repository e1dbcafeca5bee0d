/*
 * Fills the congratulations modal with the learnt word in quotation marks, a line about it, a
 * picture and a closing message. It scrolls when the modal is too low for all of it.
 */
import type { SpecialWord } from '@tavrel/models';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { forceTextToLTR } from '#/features/flashcards/texts/forceTextToLTR';
import { getLearnTextFromWordOrSentenceWord } from '#/features/flashcards/texts/getLearnTextFromWordOrSentenceWord';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';

/**
 * The bold word is a Text nested in another Text, so it flows on the same line as the words after
 * it and inherits their size and colour; its own style changes the font family alone.
 */
export const OnboardingCompleteModalContent = ({
  onboardingWord,
}: {
  onboardingWord: SpecialWord;
}) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <Text style={styles.word}>
      <Text style={styles.bold}>
        {`\u201c${forceTextToLTR(getLearnTextFromWordOrSentenceWord(onboardingWord))}\u201d`}
      </Text>
      {t('ONBOARDING_TUTORIAL_COMPLETE_SUBTEXT')}
    </Text>
    <ImgLoader
      source="onboarding_complete"
      width={verticalScale(240)}
      height={verticalScale(235)}
    />
    <Text style={styles.message}>{t('ONBOARDING_TUTORIAL_COMPLETE_MESSAGE')}</Text>
  </ScrollView>
);

/**
 * The const assertion keeps textAlign as the literal 'center'. Without it the type would widen to
 * string, which the React Native style types reject.
 */
const text = { color: palette.shark, fontFamily: config.font, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  word: { ...text, fontSize: scale(20), lineHeight: scale(28) },
  bold: { fontFamily: config.font_bold },
  message: { ...text, fontSize: scale(18), lineHeight: scale(25) },
});
