/*
 * Reacts when the onboarding tutorial is completed or the local push notifications are updated,
 * and takes the matching task away from the languages that are not being learned at the moment.
 * Each stored day is read, freed of the task, given a new progress and dispatched back. The
 * current language is left out, because there the task is to be filled and not deleted.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { isLanguagePairCode } from '@tavrel/models/languages';
import { getTypedKeys } from '@tavrel/utils/records';
import { onboardingTutorialCompleted } from '#/state/commonActions';
import {
  type DailyGoalsLanguageState,
  type DailyGoalsState,
  updateLanguageDailyGoals,
} from '#/state/dailyGoals';
import { createLogic } from '#/state/logic';
import { updateLocalPushNotifications } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { Dispatch, GetState } from '#/state/storeTypes';
import { withTasks } from './dailyTaskEvents';

type DayOfPair = {
  dailyGoals: DailyGoalsState;
  langPairCode: LanguagePairCode;
};

const deleteTaskFromLanguage =
  (type: DailyGoalType) =>
  ({ dailyGoals, langPairCode }: DayOfPair): DailyGoalsLanguageState => {
    const day = dailyGoals[langPairCode];
    // Only a language pair that has a day may be passed in.
    if (!day) throw new Error(`Daily goals state for ${langPairCode} not found`);
    // Takes away the first task of the type and no more. If there is none, the index is -1, which
    // no position equals, so all tasks stay.
    const index = day.dailyGoalsTasks.findIndex((task) => task.type === type);
    return withTasks(
      day,
      day.dailyGoalsTasks.filter((_task, position) => position !== index),
    );
  };

export const deleteOnboardingTaskFromLanguage = deleteTaskFromLanguage(
  DailyGoalType.CompleteOnboardingTutorial,
);
export const deleteLocalPushNotificationTaskFromLanguage = deleteTaskFromLanguage(
  DailyGoalType.SetStudyReminderTime,
);

/** What is done once for all languages is asked for in none of the others any more. */
const deleteFromInactiveLanguages =
  (deleteTask: (day: DayOfPair) => DailyGoalsLanguageState) =>
  ({ getState }: { getState: GetState }, dispatch: Dispatch) => {
    const current = selectUserLanguagePairCode(getState());
    for (const langPairCode of getTypedKeys(getState().dailyGoals)) {
      // The same state also holds entries that belong to no language pair, such as the loading
      // flags.
      if (!isLanguagePairCode(langPairCode) || langPairCode === current) continue;
      // The state is read again in each round, since the dispatch of the round before has changed
      // it.
      const dailyGoals = deleteTask({ dailyGoals: getState().dailyGoals, langPairCode });
      dispatch(updateLanguageDailyGoals({ langPairCode, dailyGoals }));
    }
  };

export const onboardingCompletionLogic = createLogic({
  type: onboardingTutorialCompleted.type,
  process: deleteFromInactiveLanguages(deleteOnboardingTaskFromLanguage),
});

export const deleteLocalPushNotificationTaskFromInactiveLanguages = createLogic({
  type: updateLocalPushNotifications.type,
  process: deleteFromInactiveLanguages(deleteLocalPushNotificationTaskFromLanguage),
});
