/*
 * Lays out the closing page of the onboarding as a scrolling list of numbered rows, some followed
 * by a drawing. The texts come from the translations in order, and a row's number is both what its
 * badge shows and the key under which its drawing is looked up. Adding or moving a translated step
 * therefore changes which text a drawing follows.
 */
import { Fragment } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ReviewAnswerButtonsSvg } from '#/ui-kit/drawings/ReviewAnswerButtonsSvg';
import { ReviewTapAndFlipSvg } from '#/ui-kit/drawings/ReviewTapAndFlipSvg';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { getContiguousI18NStrings } from '#/ui-kit/getContiguousI18NStrings';
import { palette } from '#/ui-kit/palette';

/** What a row is followed by, under the row's number. */
const pictures: Partial<
  Record<number, { Picture: typeof ReviewTapAndFlipSvg; proportion: number }>
> = {
  3: { Picture: ReviewTapAndFlipSvg, proportion: 239 / 295 },
  4: { Picture: ReviewAnswerButtonsSvg, proportion: 118 / 315 },
};

/**
 * The badge column spans the row from top to bottom and centres its badge, which stays at
 * mid-height however many lines the text takes.
 */
const Row = ({ number, text }: { number: number; text: string }) => (
  <View style={styles.row}>
    <View style={styles.badgeColumn}>
      <View style={styles.badge}>
        <Text style={styles.number}>{`${number}.`}</Text>
      </View>
    </View>
    <Text style={styles.text}>{text}</Text>
  </View>
);

/** All that was said, in four steps. */
export const ReviewOnboardingRecap = ({ width }: { width: number }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
    <Text accessibilityRole="header" style={styles.title}>
      {t('REVIEW_ONBOARDING.RECAP.title')}
    </Text>
    {getContiguousI18NStrings('REVIEW_ONBOARDING.RECAP.steps').map((text, index) => {
      const number = index + 1;
      // Rows without an entry get no Picture. At a width of 300, the drawing under row 3 is 240
      // wide and 240 * 239 / 295, about 194, high.
      const { Picture, proportion = 1 } = pictures[number] ?? {};
      return (
        <Fragment key={text}>
          <Row number={number} text={text} />
          {Picture ? <Picture width={0.8 * width} height={0.8 * width * proportion} /> : null}
        </Fragment>
      );
    })}
  </ScrollView>
);

/**
 * The badge reaches from -10 to 28 within its row and the text starts at 48, which leaves 20
 * between them.
 */
const BADGE_SIZE = 38;
/**
 * The badge sticks out of its row by this much, and the list is padded by as much so that the
 * scroll view doesn't cut it off.
 */
const BADGE_OVERHANG = 10;

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingBottom: 24, paddingLeft: BADGE_OVERHANG },
  title: { ...getBoldFontForSize(26), color: palette.shark, textAlign: 'center' },
  row: {
    width: '100%',
    paddingVertical: 14,
    paddingLeft: BADGE_SIZE + 10,
    paddingRight: 14,
    backgroundColor: palette.white,
    borderColor: palette.shark,
    borderWidth: 1.5,
    borderRadius: 14,
  },
  badgeColumn: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: -BADGE_OVERHANG,
    justifyContent: 'center',
  },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    backgroundColor: palette.light_warm_blue,
    borderColor: palette.shark,
    borderWidth: 1.5,
    borderRadius: BADGE_SIZE / 2,
  },
  number: { color: palette.shark, fontFamily: config.font_black, fontSize: 17 },
  text: { ...getMediumFontForSize(17), color: palette.shark },
});
