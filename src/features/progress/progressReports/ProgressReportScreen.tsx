/*
 * Shows a list of progress reports as one card a category and remembers, on leaving, how far the
 * learner has read. The reports arrive as a route parameter, are regrouped by category and handed
 * to the cards, which may still decide to render nothing. The button then writes the date of the
 * newest report into the preferences of the current language and goes back.
 */
import type { ProgressReport } from '@tavrel/models';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import { updateLanguagePreferences } from '#/state/preferences';
import { selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { WowProgressSVG } from '#/ui-kit/drawings/WowProgressSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { getCategorizedProgressReports } from './getCategorizedProgressReports';
import { ProgressReportCategory } from './ProgressReportCategory';
import { getNewestProgressReportFromList } from './progressReportsSelectors';

/** What the learner has gained since the last report, and in all. */
export const ProgressReportScreen = ({
  route,
}: {
  route: { params: { reports: ProgressReport[] } };
}) => {
  const { reports } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  // The language is read from the store at the moment of the press, not when the screen was
  // rendered. With an empty list there is no newest report, and the date is stored as undefined.
  const leave = () => {
    store.dispatch(
      updateLanguagePreferences({
        code: selectExistingUserLanguageCode(store.getState()),
        preferences: {
          lastProgressReportSeenDate: getNewestProgressReportFromList(reports)?.reportedAt,
        },
      }),
    );
    navigationApi.goBack();
  };
  // The bar sits outside the ScrollView, so the button stays visible however many cards there are.
  // Word pairs are filtered out here, not in the grouping, which still returns them. The insets
  // are added to the design's own spacing: a bottom inset of 34 gives 48.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 20 }]}>
        <View style={styles.head}>
          <WowProgressSVG />
          <Text accessibilityRole="header" style={styles.message}>
            {t('PROGRESS_REPORT.screen.message')}
          </Text>
        </View>
        {getCategorizedProgressReports(reports)
          .filter(({ categoryId }) => categoryId !== 'wordPairs')
          .map((category) => (
            <ProgressReportCategory key={category.categoryId} {...category} />
          ))}
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + 14 }]}>
        <TavrelButton text={t('PROGRESS_REPORT.screen.button')} onPress={leave} />
      </View>
    </View>
  );
};

/**
 * content sets padding on all sides, but its top value is replaced at render time, once the inset
 * is known.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.catskill_white },
  content: { gap: 16, padding: 16, paddingBottom: 28 },
  head: { alignItems: 'center', gap: 14 },
  message: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
  },
  bar: { paddingTop: 14, paddingHorizontal: 24, backgroundColor: palette.white },
});
