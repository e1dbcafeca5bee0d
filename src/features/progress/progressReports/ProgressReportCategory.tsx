/*
 * Draws one card of the progress report from a category's counts. The counts come smallest first,
 * so the largest is taken as the current state and the one or two below it as its history. From
 * these follows the form of the card: a gain beside an icon, a two-point graph for a first report,
 * or a three-point graph for later ones.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import type { CategorizedProgressReport } from './getCategorizedProgressReports';
import {
  FirstProgressReportLineGraph,
  SecondProgressReportLineGraph,
} from './ProgressReportLineGraphs';

// Small phones have less room than the design.
const GRAPH_WIDTH = Math.min(300, config.device_width - 68);

export const ProgressReportCategory = ({
  categoryTitle,
  icon: Icon,
  sortedReportValues,
}: CategorizedProgressReport) => {
  // Reversing a copy leaves the prop untouched. For [2, 5, 12, 30] this gives latest 30, second 12
  // and third 5, while 2 is ignored. second has no default, because undefined is how a single
  // report is told apart from an earlier count of 0.
  const [latest = 0, second, third = 0] = [...sortedReportValues].reverse();
  // With a single report the whole count is the gain.
  const gain = latest - (second ?? 0);
  // Only a category with an icon disappears without a gain; the others still draw their graph,
  // with "+0" as its last label.
  if (Icon && gain === 0) return null;
  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {categoryTitle}
      </Text>
      {Icon ? (
        <View style={styles.gainRow}>
          <Text style={styles.gain}>+{gain}</Text>
          <Icon />
        </View>
      ) : second === undefined ? (
        <FirstProgressReportLineGraph width={GRAPH_WIDTH} height={120} value={latest} />
      ) : (
        <SecondProgressReportLineGraph
          width={GRAPH_WIDTH}
          height={170}
          labels={[third, second, gain]}
        />
      )}
      {second === undefined ? null : (
        <Text style={styles.total}>{t('PROGRESS_REPORT.screen.total', { count: latest })}</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 12,
    padding: 18,
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 20, lineHeight: 28 },
  gainRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  gain: {
    color: palette.lochinvar,
    fontFamily: config.font_bold,
    fontSize: scale(80),
    lineHeight: scale(96),
  },
  total: { color: palette.grey_600, fontFamily: config.font_medium, fontSize: 17, lineHeight: 24 },
});
