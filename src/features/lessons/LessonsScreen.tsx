/*
 * Shows a back button above the lessons of the learner's level. `Body` reads the fetch state from
 * the store and picks the error, the list or the loading dots. Nothing here starts the first
 * fetch; only the retry button calls for one.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { leaveRoute } from '#/navigation/leaveRoute';
import { selectUserLevel } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { BackArrowSVG } from '#/ui-kit/drawings/BackArrowSVG';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { filterLessonsByUserLevel } from './filterLessonsByUserLevel';
import { LessonsContent } from './LessonsContent';
import { selectLessonsState } from './lessonsSelectors';
import { triggerFetchingLessonsData } from './triggerFetchingLessonsData';

const Body = () => {
  const { data, errorFetchingData } = useSelector(selectLessonsState);
  // Read before the branches, since hooks must run on every render.
  const level = useSelector(selectUserLevel);

  // Checked before the data, so an error hides lessons that were loaded earlier.
  if (errorFetchingData) {
    return (
      <View style={styles.error}>
        <Text style={styles.message}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
        <TavrelButton
          text={t('METRICS.tryAgain')}
          containerStyle={styles.retry}
          onPress={triggerFetchingLessonsData}
        />
      </View>
    );
  }
  // The level is applied while rendering, so a new level shows its lessons without another fetch.
  // An empty array still counts as data and gives an empty list, not the dots.
  if (data) return <LessonsContent lessons={filterLessonsByUserLevel(level, data)} />;
  // Reached when there is neither an error nor data.
  return <Dots color={palette.pastel_green} style={styles.loading} />;
};

export const LessonsScreen = () => {
  // An inset of 0 means the system reserves no room at the top, so the button gets a margin of 20
  // instead.
  const { top } = useSafeAreaInsets();
  return (
    <NotchAwareFullView>
      <TouchableOpacity
        accessibilityLabel={t('GO_BACK')}
        accessibilityRole="button"
        onPress={() => leaveRoute('Lessons')}
        style={[styles.back, top === 0 && styles.withoutNotch]}
      >
        <BackArrowSVG width={20} height={20} />
      </TouchableOpacity>
      <Body />
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', padding: 14 },
  withoutNotch: { marginTop: 20 },
  loading: { alignSelf: 'center', marginTop: 40 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { color: palette.milano_red, fontFamily: config.font, fontSize: 18 },
  retry: { width: '60%', marginTop: 40 },
});
