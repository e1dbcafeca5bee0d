/*
 * Shows a title for the language being learned, one block for each of four weeks and a button that
 * goes on. The weeks table drives the blocks: its number picks the drawing, the spoken label and
 * the text of the objective. The button stays outside the scroll view, so it is in reach at any
 * scroll position.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getTranslatedLearnLanguage } from '#/texts/getTranslatedLearnLanguage';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LearnCreateReviewCycleSvg } from '#/ui-kit/drawings/LearnCreateReviewCycleSvg';
import { NumberFourWithBorderSvg } from '#/ui-kit/drawings/NumberFourWithBorderSvg';
import { NumberOneWithBorderSvg } from '#/ui-kit/drawings/NumberOneWithBorderSvg';
import { NumberThreeWithBorderSvg } from '#/ui-kit/drawings/NumberThreeWithBorderSvg';
import { NumberTwoWithBorderSvg } from '#/ui-kit/drawings/NumberTwoWithBorderSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

type Props = {
  /**
   * While this is missing the whole screen is empty, the button included.
   */
  langPairCode?: LanguagePairCode;
  onNext: () => void;
};

/**
 * The keys are also the type of a week's number, so a week without a drawing doesn't compile.
 */
const numbers = {
  1: NumberOneWithBorderSvg,
  2: NumberTwoWithBorderSvg,
  3: NumberThreeWithBorderSvg,
  4: NumberFourWithBorderSvg,
};

type Week = {
  week: keyof typeof numbers;
  backgroundColor: string;
  badgeColor: string;
};

/**
 * Shown in this order. The number is the React key and the end of the translation key too, as in
 * weekObjectives.3, so a further week needs a drawing and a text of its own.
 */
const weeks: readonly Week[] = [
  { week: 1, backgroundColor: palette.green_100, badgeColor: palette.pastel_green },
  { week: 2, backgroundColor: palette.light_orange, badgeColor: palette.cream_can },
  { week: 3, backgroundColor: palette.light_blue, badgeColor: palette.dodger_blue },
  { week: 4, backgroundColor: palette.light_red, badgeColor: palette.persimmon_red },
];

/**
 * The badge is a single accessible element with its own label, because the number is a drawing
 * that a screen reader couldn't read as text.
 */
const Block = ({ week, backgroundColor, badgeColor, objective }: Week & { objective: string }) => {
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const NumberDrawing = numbers[week];
  return (
    <View style={[styles.block, { backgroundColor }]}>
      <View
        accessible
        accessibilityLabel={`${t('WEEK')} ${week}`}
        style={[styles.badge, { backgroundColor: badgeColor }]}
      >
        <Text style={styles.week}>{t('WEEK')}</Text>
        <View style={styles.disc}>
          <NumberDrawing height={verticalScale(29)} />
        </View>
      </View>
      <Text style={styles.objective}>{objective}</Text>
    </View>
  );
};

/** What the first four weeks are about. */
export const NearTermFluencyGoalScreenContent = ({ langPairCode, onNext }: Props) => {
  // Must stay above the early return, since React needs the same hooks to run on every render,
  // with or without a language.
  const { top, bottom } = useSafeAreaInsets();
  if (!langPairCode) return null;
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <LearnCreateReviewCycleSvg />
        <Text accessibilityRole="header" style={styles.title}>
          {t('FLUENCY_GOALS_SCREEN.title', { language: getTranslatedLearnLanguage(langPairCode) })}
        </Text>
        {weeks.map((week) => (
          <Block
            key={week.week}
            {...week}
            objective={t(`FLUENCY_GOALS_SCREEN.weekObjectives.${week.week}`)}
          />
        ))}
      </ScrollView>
      <TouchableOpacity accessibilityRole="button" onPress={onNext} style={styles.button}>
        <Text style={styles.buttonText}>{t('GET_STARTED')}</Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * Height of the badge and both sides of its disc. Half of it, 26.5, is their radius, which makes
 * the disc a circle and the badge a pill.
 */
const BADGE_HEIGHT = 53;

/**
 * The page fills its parent edge to edge, which is why the insets are added as padding. The badge
 * has padding on the left only, so the disc sits flush in its rounded right end. The wider bottom
 * and right borders override the general width of 1 and give the block a raised look.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: palette.grey_50 },
  content: { alignItems: 'center', gap: verticalScale(20), padding: 20 },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: verticalScale(25),
    lineHeight: verticalScale(33),
    textAlign: 'center',
  },
  block: {
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 14,
    padding: 18,
    borderColor: palette.shark,
    borderWidth: 1,
    borderBottomWidth: 4,
    borderRightWidth: 4,
    borderRadius: 16,
  },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: BADGE_HEIGHT,
    paddingLeft: 22,
    borderRadius: BADGE_HEIGHT / 2,
  },
  week: {
    color: palette.shark,
    fontFamily: config.font_black,
    fontSize: 26,
    letterSpacing: 1.2,
  },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_HEIGHT,
    height: BADGE_HEIGHT,
    borderRadius: BADGE_HEIGHT / 2,
    backgroundColor: palette.white,
  },
  objective: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 17,
    lineHeight: 25,
    textAlign: 'center',
  },
  button: { alignItems: 'center', paddingVertical: 16 },
  buttonText: {
    color: palette.royal_blue,
    fontFamily: config.font_bold,
    fontSize: verticalScale(22),
  },
});
