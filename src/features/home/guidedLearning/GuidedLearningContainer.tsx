/*
 * Shows the guided learning part of the home screen in one of three states: a failure with a retry
 * button, loading dots, or the tasks of the current chapter. Request state and tasks arrive as
 * props, while the chapters seen and the tip card's dismissal are read from user data. When the
 * list reports a chapter as ready to be seen, it is written upstream and returns through the
 * selector.
 */
import type { GuidedLearningProgressNumbers, GuidedLearningTask } from '@tavrel/models';
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { shownGuidedLearningInHome } from '#/state/guidedLearning';
import { selectUserLanguagePreferences } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { GuidedLearningTaskListComponent } from './GuidedLearningTaskListComponent';
import { getCurrentChapterAndWeek } from './getCurrentChapterAndWeek';
import { triggerFetchingGuidedLearningTasks } from './guidedLearningService';

type Props = {
  error: boolean;
  loading: boolean;
  progress?: GuidedLearningProgressNumbers;
  tasks?: GuidedLearningTask[];
};

export const GuidedLearningContainer = ({ error, loading, progress, tasks }: Props) => {
  const languagePreferences = useSelector(selectUserLanguagePreferences);
  // The empty default covers users who have seen no chapter yet, so the spread further down always
  // has an array.
  const { seenGuidedLearningChapters = [], hasDismissedGuidedLearningOnboardingTipCard } =
    useSelector(selectUserAppData);

  // Sent once per mount in whichever state is showing, so it also fires when only the dots or the
  // failure are visible.
  useEffect(() => {
    store.dispatch(shownGuidedLearningInHome());
  }, []);

  // Tested before loading and data, so a failure hides tasks that may still be there.
  if (error) {
    return (
      <View style={styles.failure}>
        <Text style={styles.failureText}>{t('UNEXPECTED_ERROR_MESSAGE')}</Text>
        <TavrelButton
          size="medium"
          text={t('ALERT_TO_CRITICAL_PRIMARY_ACTION_TEXT')}
          onPress={triggerFetchingGuidedLearningTasks}
          containerStyle={styles.retry}
        />
      </View>
    );
  }
  // An empty task list shows the dots just as a missing one does, so getCurrentChapterAndWeek
  // below gets at least one task. The preferences serve only as a gate here.
  if (loading || !languagePreferences || !tasks?.length) {
    return (
      <View style={styles.loading}>
        <Dots color={palette.pastel_green} />
      </View>
    );
  }
  // The upstream update carries the whole list of seen chapters, not just the new one: with 1 and
  // 2 seen, chapter 3 sends 1, 2, 3. Sending the chapter alone would lose the earlier ones.
  return (
    <View style={styles.list}>
      <GuidedLearningTaskListComponent
        chapterNumber={getCurrentChapterAndWeek(tasks).chapter}
        remainingChapterTasks={tasks}
        totalTasksInCurrentChapter={progress?.totalTasksInCurrentChapter}
        seenChapters={seenGuidedLearningChapters}
        hasDismissedGuidedLearningOnboardingTipCard={hasDismissedGuidedLearningOnboardingTipCard}
        onReadyToSeeChapter={(chapter) =>
          store.dispatch(
            updateUserAppDataUpstream({
              seenGuidedLearningChapters: [...seenGuidedLearningChapters, chapter],
            }),
          )
        }
      />
    </View>
  );
};

const styles = StyleSheet.create({
  failure: { height: config.device_height, alignItems: 'center', justifyContent: 'center' },
  failureText: { color: palette.shark, fontFamily: config.font, fontSize: 17 },
  retry: { width: config.device_width / 2, marginTop: 20 },
  loading: { alignItems: 'center', paddingTop: verticalScale(40) },
  list: { width: config.device_width },
});
