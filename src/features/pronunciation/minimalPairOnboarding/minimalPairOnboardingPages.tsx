/*
 * Holds the contents of the onboarding pages, without the frame, dots and buttons that stay around
 * them. Small text and drawing helpers give the pages one look, and sizes shrink on small phones.
 * The question page is the one that uses its props: it hands the current answer and the callback
 * to two buttons, and the answer itself lives with the caller.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MinimalPairOnboardingCatWomanSvg } from '#/ui-kit/drawings/MinimalPairOnboardingCatWomanSvg';
import { MinimalPairOnboardingCoolGuySvg } from '#/ui-kit/drawings/MinimalPairOnboardingCoolGuySvg';
import { MinimalPairOnboardingEarSoundGuySvg } from '#/ui-kit/drawings/MinimalPairOnboardingEarSoundGuySvg';
import { MinimalPairOnboardingFourCatsSvg } from '#/ui-kit/drawings/MinimalPairOnboardingFourCatsSvg';
import { MinimalPairOnboardingSleepingCatSvg } from '#/ui-kit/drawings/MinimalPairOnboardingSleepingCatSvg';
import { MinimalPairOnboardingTanSleepingCatSvg } from '#/ui-kit/drawings/MinimalPairOnboardingTanSleepingCatSvg';
import { MinimalPairOnboardingTwoSleepingCatsSvg } from '#/ui-kit/drawings/MinimalPairOnboardingTwoSleepingCatsSvg';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { MediumAndBoldText } from '#/ui-kit/MediumAndBoldText';
import { palette } from '#/ui-kit/palette';
import { deviceQueries } from '#/ui-kit/responsive';
import type { AnswerChoice } from './minimalPairOnboardingMachine';

/**
 * Every page can be rendered with these props, though the others ignore them. A missing answer
 * means that nothing has been chosen yet.
 */
type PageProps = {
  answer?: AnswerChoice;
  selectAnswer: (answer: AnswerChoice) => void;
};

/**
 * Read once when the module loads, so the sizes below don't follow a later change.
 */
const { isSmallPhone } = deviceQueries;

const Medium = ({ children }: { children: ReactNode }) => (
  <Text style={[styles.text, styles.medium]}>{children}</Text>
);
const Bold = ({ children }: { children: ReactNode }) => (
  <Text style={[styles.text, styles.bold]}>{children}</Text>
);
/**
 * For texts whose parts differ in weight. The prop is called of because React keeps key for itself
 * and wouldn't pass it on.
 */
const Pieces = ({ of: key }: { of: string }) => (
  <MediumAndBoldText text={getContiguousI18NStrings(key)} basicText={styles.text} />
);
/**
 * The explanation style comes last, so its font size of 18 wins over the 20 of the basic text. The
 * line height of 27 stays.
 */
const Explanation = ({ children }: { children: ReactNode }) => (
  <Text style={[styles.text, styles.medium, styles.explanation]}>{children}</Text>
);
/**
 * Takes the component and not an element, so that the height is set here for all tall drawings:
 * 168 on small phones and 240 on others, with a top margin of 20 or 30.
 */
const Tall = ({ Drawing }: { Drawing: ComponentType<PictureDrawingProps> }) => (
  <Drawing height={isSmallPhone ? 168 : 240} style={styles.tall} />
);

/**
 * In the style array narrow follows page, so the side padding is 40 instead of 20. In the other
 * order it would have no effect.
 */
export const Screen1Content = () => (
  <View style={[styles.page, styles.narrow]}>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen1.text1')}</Medium>
    <Tall Drawing={MinimalPairOnboardingFourCatsSvg} />
    <View style={styles.gap} />
    <Pieces of="MINIMAL_PAIR_ONBOARDING.screen1.text2" />
  </View>
);

export const Screen2Content = () => (
  <View style={styles.page}>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen2.text1')}</Medium>
    <View style={styles.gap} />
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen2.text2')}</Medium>
    <Bold>{t('MINIMAL_PAIR_ONBOARDING.screen2.text3')}</Bold>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen2.text4')}</Medium>
    <Tall Drawing={MinimalPairOnboardingSleepingCatSvg} />
  </View>
);

/**
 * The side padding is 40 on small phones and 60 on others, in place of the 20 from page.
 */
export const Screen3Content = () => (
  <View style={[styles.page, styles.narrowest]}>
    <Pieces of="MINIMAL_PAIR_ONBOARDING.screen3.text1" />
    <Tall Drawing={MinimalPairOnboardingTanSleepingCatSvg} />
  </View>
);

/**
 * Shows text2 and text3 twice with the weight swapped: above the drawing text3 is bold, below it
 * text2 is. A change to either translation therefore shows in both places.
 */
export const Screen4Content = () => (
  <View style={styles.page}>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen4.text1')}</Medium>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen4.text2')}</Medium>
    <Bold>{t('MINIMAL_PAIR_ONBOARDING.screen4.text3')}</Bold>
    <Tall Drawing={MinimalPairOnboardingTwoSleepingCatsSvg} />
    <Bold>{t('MINIMAL_PAIR_ONBOARDING.screen4.text2')}</Bold>
    <Medium>{t('MINIMAL_PAIR_ONBOARDING.screen4.text3')}</Medium>
  </View>
);

/**
 * Indexed by the choice, so another AnswerChoice would need a colour here as well.
 */
const colorOfChosen = { yes: palette.pastel_green, no: palette.flamingo };

/**
 * The answer is what the learner has picked so far, the choice is what this button stands for.
 * With answer no, the yes button turns grey with its text at 0.4 opacity, and the no button turns
 * flamingo.
 */
const AnswerButton = ({ answer, choice, selectAnswer }: PageProps & { choice: AnswerChoice }) => {
  const isChosen = answer === choice;
  // The check for undefined keeps both buttons from looking rejected before the first tap.
  const isRejected = answer !== undefined && !isChosen;
  // Gives alto before any answer too, but the style below applies it only once there is one. Until
  // then the button keeps its dark background and white text.
  const backgroundColor = isChosen ? colorOfChosen[choice] : palette.alto;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={() => selectAnswer(choice)}
      style={[styles.answer, answer && { backgroundColor }]}
    >
      <Text
        style={[
          styles.answerText,
          answer && styles.answeredText,
          isRejected && styles.rejectedText,
        ]}
      >
        {choice === 'yes' ? t('YES') : t('NO')}
      </Text>
    </TouchableOpacity>
  );
};

/**
 * Both buttons get the same answer, so a tap on one restyles the other as well. The drawing's
 * height of 185 is repeated in the woman style, which keeps the dialog directly below her; change
 * them together.
 */
export const Screen5Content = (props: PageProps) => (
  <View style={styles.widePage}>
    <View style={styles.woman}>
      <MinimalPairOnboardingCatWomanSvg height={185} />
    </View>
    <View style={styles.dialog}>
      <Pieces of="MINIMAL_PAIR_ONBOARDING.screen5.text1" />
      <View accessibilityRole="radiogroup" style={styles.answers}>
        <AnswerButton {...props} choice="yes" />
        <AnswerButton {...props} choice="no" />
      </View>
    </View>
  </View>
);

/**
 * The drawing gets no height here, so it keeps its own size on small phones too.
 */
export const AnsweredYesContent = () => (
  <View style={[styles.page, styles.narrowest]}>
    <MinimalPairOnboardingCoolGuySvg />
    <View style={styles.wideGap} />
    <Bold>{t('MINIMAL_PAIR_ONBOARDING.screenYes.text1')}</Bold>
    <Explanation>{t('MINIMAL_PAIR_ONBOARDING.screenYes.text2')}</Explanation>
  </View>
);

/**
 * Has one paragraph more than the page for yes, and makes up for it on small phones with a gap of
 * 30 instead of 50.
 */
export const AnsweredNoContent = () => (
  <View style={[styles.page, styles.narrowest]}>
    <Tall Drawing={MinimalPairOnboardingEarSoundGuySvg} />
    <View style={isSmallPhone ? styles.gapOnSmallPhones : styles.wideGap} />
    <Bold>{t('MINIMAL_PAIR_ONBOARDING.screenNo.text1')}</Bold>
    <Explanation>{t('MINIMAL_PAIR_ONBOARDING.screenNo.text2')}</Explanation>
    <Explanation>{t('MINIMAL_PAIR_ONBOARDING.screenNo.text3')}</Explanation>
  </View>
);

/**
 * Pages read these styles when they render, so they may stand below them. The two answers take 258
 * in width together: twice 109, plus a margin of 10 on each side of both.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingHorizontal: 20 },
  widePage: { alignSelf: 'stretch', paddingHorizontal: 20 },
  narrow: { paddingHorizontal: 40 },
  narrowest: { paddingHorizontal: isSmallPhone ? 40 : 60 },
  text: {
    color: palette.shark,
    fontSize: 20,
    lineHeight: 27,
    letterSpacing: 0.2,
    textAlign: 'center',
  },
  medium: { fontFamily: config.font_medium },
  bold: { fontFamily: config.font_black },
  explanation: { marginTop: isSmallPhone ? 20 : 30, fontSize: 18 },
  tall: { marginTop: isSmallPhone ? 20 : 30 },
  gap: { height: 20 },
  wideGap: { height: 50 },
  gapOnSmallPhones: { height: 30 },
  woman: { alignItems: 'flex-end', height: 185 },
  dialog: {
    alignItems: 'center',
    padding: 24,
    borderWidth: 2,
    borderColor: palette.shark,
    borderRadius: 12,
    backgroundColor: palette.grey_50,
    boxShadow: `5px 5px 0 ${palette.shark}`,
  },
  answers: { flexDirection: 'row', marginTop: 30 },
  answer: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 109,
    height: 44,
    marginHorizontal: 10,
    borderRadius: 22,
    backgroundColor: palette.shark,
  },
  answerText: { color: palette.white, fontFamily: config.font_medium, fontSize: 16 },
  answeredText: { color: palette.black },
  rejectedText: { opacity: 0.4 },
});
