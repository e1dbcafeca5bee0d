/*
 * Lists three learning outcomes, each a drawing beside a text, above a button that calls
 * onContinue. The rows come from one table, and every second row is mirrored.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { BrainIQFullSVG } from '#/ui-kit/drawings/BrainIQFullSVG';
import { BrainWithBooksSVG } from '#/ui-kit/drawings/BrainWithBooksSVG';
import { BrainWithWaterSVG } from '#/ui-kit/drawings/BrainWithWaterSVG';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelBlueCTAButton } from './TavrelBlueCTAButton';

/**
 * The const assertion keeps each key a literal type instead of a plain string. Drawing has a
 * capital letter because JSX would take a lower-case name for a built-in element. The keys also
 * identify the rows for React, so they must differ.
 */
const outcomes = [
  { key: 'WHAT_YOU_WILL_LEARN.1', Drawing: BrainWithWaterSVG },
  { key: 'WHAT_YOU_WILL_LEARN.2', Drawing: BrainWithBooksSVG },
  { key: 'WHAT_YOU_WILL_LEARN.3', Drawing: BrainIQFullSVG },
] as const;

/**
 * One size for all drawings, so the texts of the rows get equal widths.
 */
const DRAWING_SIZE = verticalScale(120);

/**
 * Rows 0 and 2 have the drawing first, and row 1, where index % 2 is 1, has it last.
 */
export const OnboardingWhatYouWillLearn = ({ onContinue }: { onContinue: () => void }) => (
  <NotchAwareFullView>
    <View style={styles.page}>
      <Text accessibilityRole="header" style={styles.header}>
        {t('WHAT_YOU_WILL_LEARN.HEADER')}
      </Text>
      {outcomes.map(({ key, Drawing }, index) => (
        <View key={key} style={[styles.row, index % 2 === 1 && styles.reversedRow]}>
          <Drawing width={DRAWING_SIZE} height={DRAWING_SIZE} />
          <Text style={styles.text}>{t(key)}</Text>
        </View>
      ))}
      <TavrelBlueCTAButton text={t('CONTINUE')} onPress={onContinue} />
    </View>
  </NotchAwareFullView>
);

/**
 * Reversing the row direction swaps drawing and text without changing their order in the tree. The
 * text takes the width that the drawing and the gap leave, and wraps there.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: 24,
    paddingVertical: verticalScale(28),
  },
  header: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: verticalScale(22),
    textAlign: 'center',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  reversedRow: { flexDirection: 'row-reverse' },
  text: {
    flex: 1,
    color: palette.gunpowder,
    fontFamily: config.font_medium,
    fontSize: verticalScale(17),
    lineHeight: verticalScale(25),
  },
});
