/*
 * Draws two prompts of a mini review, each a picture above translated text. Neither takes props or
 * holds state. Both build on the shared wrapper, which pushes its content to the bottom of the
 * free space, and differ in their own margins and in the Markdown used for the second practice
 * message.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { EarTrainingReviewIntroductionBrainIdeaSvg } from '#/ui-kit/drawings/EarTrainingReviewIntroductionBrainIdeaSvg';
import { EarTrainingReviewPracticeOkHandSvg } from '#/ui-kit/drawings/EarTrainingReviewPracticeOkHandSvg';
import { EarTrainingReviewPracticePairCardSvg } from '#/ui-kit/drawings/EarTrainingReviewPracticePairCardSvg';
import { Markdown } from '#/ui-kit/Markdown';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { miniReviewStyles } from './miniReviewStyles';

export const MiniReviewEarTrainingIntroduction = () => (
  <View style={miniReviewStyles.wrapper}>
    <View style={miniReviewStyles.svgWrapper}>
      <EarTrainingReviewIntroductionBrainIdeaSvg height={verticalScale(180)} />
    </View>
    <Text style={styles.text}>{t('EARTRAINING_MINI_REVIEW_INTRODUCTION.message')}</Text>
  </View>
);

/**
 * The local style comes after svgWrapper in each array, so its margin of 10 or 20 replaces the
 * scaled 32 from the shared styles.
 */
export const MiniReviewEarTrainingPractice = () => (
  <View style={miniReviewStyles.wrapper}>
    <View style={[miniReviewStyles.svgWrapper, styles.hand]}>
      <EarTrainingReviewPracticeOkHandSvg height={verticalScale(92)} />
    </View>
    <Text style={[styles.text, styles.firstMessage]}>
      {t('EARTRAINING_MINI_REVIEW_PRACTICE.message1')}
    </Text>
    <View style={[miniReviewStyles.svgWrapper, styles.pair]}>
      <EarTrainingReviewPracticePairCardSvg height={verticalScale(100)} />
    </View>
    <View style={styles.secondMessage}>
      <Markdown styles={markdown}>{t('EARTRAINING_MINI_REVIEW_PRACTICE.message2')}</Markdown>
    </View>
  </View>
);

const styles = StyleSheet.create({
  text: {
    color: palette.gunpowder,
    fontFamily: config.font_medium,
    fontSize: 20,
    lineHeight: 28,
    textAlign: 'center',
  },
  hand: { marginBottom: 10 },
  firstMessage: { marginBottom: 50 },
  pair: { marginBottom: 20 },
  secondMessage: { marginBottom: 40 },
});

/**
 * Reads styles.text while the module loads, so it has to stay below styles. Markdown text then
 * looks like the plain messages, apart from the black, heavier strong parts.
 */
const markdown = StyleSheet.create({
  body: styles.text,
  paragraph: { justifyContent: 'center', marginTop: 0, marginBottom: 0 },
  textgroup: { textAlign: 'center' },
  strong: { color: palette.black, fontFamily: config.font_black, fontWeight: '900' },
});
