/*
 * Invites the learner to review the cards just prepared: a heading, two texts and a picture scroll
 * above a fixed button. It keeps no state, and the button's press goes straight to invokeReview.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImgLoader } from '#/images/ImgLoader';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { onboardingStyles } from './onboardingStyles';

/**
 * The button stands outside the ScrollView, so it stays reachable when scaled text outgrows a
 * small screen.
 */
export const OnboardingReviewPrompt = ({ invokeReview }: { invokeReview: () => void }) => {
  // The bottom inset gets 24 more, so an inset of 34 gives 58, and a device without one still
  // keeps the button 24 off the edge.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom + 24 }]}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <Text accessibilityRole="header" style={styles.header}>
          {t('ONBOARDING_REVIEW_PROMPT_HEADER')}
        </Text>
        <Text style={styles.subtext}>{t('ONBOARDING_REVIEW_PROMPT_SUBTEXT')}</Text>
        <ImgLoader
          source="onboarding_review_prompt_help"
          width={verticalScale(268)}
          height={verticalScale(236)}
        />
        <Text style={styles.message}>{t('ONBOARDING_REVIEW_PROMPT_MESSAGE')}</Text>
      </ScrollView>
      <TavrelButton
        containerStyle={onboardingStyles.button}
        onPress={invokeReview}
        size="big"
        text={t('ONBOARDING_REVIEW_PROMPT_REVIEW')}
      />
    </View>
  );
};

/**
 * Shared base for the three text styles. It is spread first, so a style can override it, and the
 * const assertion keeps 'center' a literal that the style types accept.
 */
const text = { color: palette.shark, textAlign: 'center' } as const;

/**
 * The content sets no flexGrow, so short content stays at the top and the space is left between it
 * and the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 24 },
  content: { alignItems: 'center', gap: 14, paddingVertical: verticalScale(32) },
  header: { ...text, fontFamily: config.font_medium, fontSize: scale(25), lineHeight: scale(33) },
  subtext: { ...text, fontFamily: config.font, fontSize: scale(20), lineHeight: scale(28) },
  message: { ...text, fontFamily: config.font, fontSize: scale(16), lineHeight: scale(26) },
});
