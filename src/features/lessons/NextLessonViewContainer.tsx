/*
 * Decides what the area for the next lesson shows: an error with a retry button, dots, or the
 * lessons that fit the user's level. The state of the request arrives as props, while level and
 * language preferences come from the Redux store. A retry calls `triggerFetchingLessonsData`, and
 * its outcome reaches this component only through new props.
 */
import type { LessonMetadataWithUserCompleted } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePreferences, selectUserLevel } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { filterLessonsByUserLevel } from './filterLessonsByUserLevel';
import { NextLessonView } from './NextLessonView';
import { openLesson } from './openLesson';
import { triggerFetchingLessonsData } from './triggerFetchingLessonsData';

type Props = {
  error: boolean;
  loading: boolean;
  lessons?: readonly LessonMetadataWithUserCompleted[];
};

export const NextLessonViewContainer = ({ error, loading, lessons }: Props) => {
  // Both selectors run ahead of the early returns, since React needs the same hooks in the same
  // order on each render.
  const level = useSelector(selectUserLevel);
  const hasPreferences = useSelector(selectUserLanguagePreferences) !== undefined;

  // Tested before `loading`, so an error wins even while a request is running or lessons are
  // already held.
  if (error) {
    return (
      <View style={styles.error}>
        <Text style={styles.message}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
        <TavrelButton
          text={t('ALERT_TO_CRITICAL_PRIMARY_ACTION_TEXT')}
          containerStyle={styles.retry}
          onPress={triggerFetchingLessonsData}
        />
      </View>
    );
  }
  // An empty list counts as not ready: `!lessons?.length` is true for undefined and for a length
  // of 0 alike. The check also narrows `lessons`, so the filter below gets a real array.
  if (loading || !hasPreferences || !lessons?.length) {
    return (
      <View style={[styles.band, styles.loading]}>
        <Dots color={palette.pastel_green} />
      </View>
    );
  }
  return (
    <View style={styles.band}>
      <NextLessonView
        lessons={filterLessonsByUserLevel(level, lessons)}
        onPress={openLesson}
        onSeeAll={() => navigationApi.navigate('Lessons')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    width: config.device_width,
    alignItems: 'center',
    paddingTop: 16,
    backgroundColor: palette.white,
  },
  loading: { paddingTop: 40 },
  error: { height: config.device_height, alignItems: 'center', justifyContent: 'center' },
  message: { color: palette.shark, fontFamily: config.font, fontSize: 18 },
  retry: { width: '50%', marginTop: 20 },
});
