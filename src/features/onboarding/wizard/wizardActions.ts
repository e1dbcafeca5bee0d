/*
 * Carries out what the wizard's machine decides: each action checks the context or the event,
 * writes to the store and tracks the choice. Reminders and weekdays are stored as soon as they are
 * answered, but a new language waits for the end, when addNewLanguage asks the server for existing
 * preferences first. Missing choices throw before anything is stored, so a wrong order of steps
 * shows up as an error and not as half a profile.
 */
import type { FluencyGoalCategory, LanguagePairCode } from '@tavrel/models';
import { Level } from '@tavrel/models/levels';
import { invokeInServer } from '#/services/serviceClient';
import { trackLanguageChanged } from '#/services/settingsTrackers';
import { expireDailyGoals } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import {
  addLanguage,
  switchToLanguage as switchToLanguageAction,
  updateLanguagePreferences,
  updateLocalPushNotificationsDuringOnboarding,
  updateUserPreferences,
} from '#/state/preferences';
import {
  selectGetHasUserAddedLanguage,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import {
  trackFluencyGoalForListeningSelected,
  trackFluencyGoalForReadingSelected,
  trackFluencyGoalForSpeakingSelected,
  trackFluencyGoalForWatchingTvSelected,
  trackFluencyGoalForWritingSelected,
  trackHowDidYouHearAnswer,
  trackLearnReasonsSelected,
  trackMinutesToStudyPerDaySelected,
  trackStudyRemindersConfigured,
  trackStudyRemindersSkipped,
  trackWeekdaysToStudySelected,
} from '../onboardingTrackers';
import type { LanguageSelectionContext, LanguageSelectionEvent } from './languageSelectionContext';
import { updateGuidedLearningForUserOnLanguageOrPreferencesUpdate } from './updateGuidedLearningForUserOnLanguageOrPreferencesUpdate';

type Context = LanguageSelectionContext;
type WizardEvent = LanguageSelectionEvent;

/**
 * Reads the store at the moment of the call, so the answer changes once a language is added or
 * switched.
 */
export const getCurrentLangPairCode = () => selectUserLanguagePairCode(store.getState());
export const getHasUserPreviouslyAddedLanguage = (code: LanguagePairCode) =>
  selectGetHasUserAddedLanguage(store.getState())(code);

const NO_LANGUAGE_TO_ADD =
  'Tried to add a language without one of: selectedLanguage, userLevel, userPronunciationLevel';

const getChosenLanguage = (
  { selectedLanguage, userLevel, userPronunciationLevel }: Context,
  complaint: string,
) => {
  // Compares the levels with undefined, so a level with a falsy value would still count as chosen.
  if (!selectedLanguage || userLevel === undefined || userPronunciationLevel === undefined) {
    throw new Error(complaint);
  }
  return { langPairCode: selectedLanguage.code, userLevel, userPronunciationLevel };
};

/**
 * The store is updated first, so the opener already finds the new language when onFinish runs.
 */
export const switchToLanguage = ({ onFinish }: Context, code: LanguagePairCode): void => {
  store.dispatch(switchToLanguageAction(code));
  onFinish();
};

/** The choices of the wizard become the learner's state, once the server has told what it knows. */
export const addNewLanguage = async (context: Context): Promise<void> => {
  const { langPairCode, userLevel, userPronunciationLevel } = getChosenLanguage(
    context,
    NO_LANGUAGE_TO_ADD,
  );
  // Unknown passes the check for undefined but is no level to save. As the function is async, the
  // caller gets a rejection, and onFinish has not been called yet.
  if (userLevel === Level.Unknown) throw new Error(NO_LANGUAGE_TO_ADD);
  // Called before the request so that the opener can lead on without waiting for the server. A
  // retry therefore has to pass a context whose onFinish does nothing.
  context.onFinish();

  // Begun before the wait, so that it can tell afterwards whether the result still matters.
  const isWanted = beginErrand();
  // Taken before the language is added: later the current pair would be the new one, and the
  // levels to report as previous would be lost.
  const state = store.getState();
  const fromLangPairCode = selectUserLanguagePairCode(state);
  const previousLevels = fromLangPairCode && {
    userLevel: selectGetUserLevel(state)(fromLangPairCode),
    userPronunciationLevel: selectGetUserPronunciationLevel(state)(fromLangPairCode),
  };
  updateGuidedLearningForUserOnLanguageOrPreferencesUpdate({
    chosenUserLevel: userLevel,
    chosenUserPronunciationLevel: userPronunciationLevel,
    isFirstLanguage: !fromLangPairCode,
    langPairCode,
  });

  // A rejection ends the function here with the language not added, and saveChosenLanguage deals
  // with it.
  const existingPreferences = await invokeInServer('getUserLanguagePreferences', {
    params: { langPairCode },
  });
  // Ends without an error, so a result that is no longer wanted brings up no retry.
  if (!isWanted()) return;
  // The chosen levels go in beside the server's preferences and win over them: Beginner stays
  // Beginner where the server says Advanced.
  store.dispatch(
    addLanguage({
      code: langPairCode,
      existingPreferences,
      userLevel,
      userLevelPronunciation: userPronunciationLevel,
    }),
  );
  // After a first language there is no change to report. The same holds when the level of the
  // previous one was unknown.
  if (!fromLangPairCode || !previousLevels || previousLevels.userLevel === Level.Unknown) return;
  store.dispatch(expireDailyGoals({ langPairCode }));
  // Reports the old levels: from German at intermediate to Italian at Advanced, the event says
  // 'intermediate'.
  trackLanguageChanged({ fromLangPairCode, toLangPairCode: langPairCode, ...previousLevels });
};

export const setLearnReasons = ({ selectedLanguage }: Context, event: WizardEvent): void => {
  // The parameter allows each event of the wizard, so this check narrows the type and stops a
  // wrong wiring at run time.
  if (event.type !== 'LEARN_REASONS_SELECTED') {
    throw new Error('Invoked setLearnReasons with wrong event type');
  }
  if (!selectedLanguage) throw new Error('selectedLanguage not found');
  const { learnReasons } = event;
  const { code } = selectedLanguage;
  // Reasons are kept for one language, so the update needs its code; weekdays and minutes below
  // belong to the user.
  store.dispatch(updateLanguagePreferences({ code, preferences: { learnReasons } }));
  trackLearnReasonsSelected({ langPairCode: code, learnReasons });
};

export const updateMinutesToStudyPerDay = (context: Context): void => {
  const minutesToStudyPerDay = context.selectedMinutesToStudyPerDay;
  // Refuses zero as well as a missing value, like the guard on NEXT in the machine.
  if (!minutesToStudyPerDay) throw new Error('No minutes to study per day selected');
  // The language is needed for tracking only, but it is checked before the dispatch so that a
  // failure leaves the store unchanged.
  const language = getChosenLanguage(
    context,
    'Tried to set minutes to study per day without a selected language',
  );
  store.dispatch(updateUserPreferences({ minutesToStudyPerDay }));
  trackMinutesToStudyPerDaySelected({ ...language, minutesToStudyPerDay });
};

/** The reminders themselves are scheduled when the new language is added. */
export const configureStudyReminders = ({ selectedRemindersTime: time }: Context): void => {
  store.dispatch(updateLocalPushNotificationsDuringOnboarding({ enabled: true, time }));
  trackStudyRemindersConfigured({ time });
};

export const skipSettingReminders = (): void => trackStudyRemindersSkipped();

export const setDaysOfTheWeekToLearn = (context: Context, event: WizardEvent): void => {
  if (event.type !== 'WEEKDAYS_TO_STUDY_SELECTED') {
    throw new Error('Invoked setDaysOfTheWeekToLearn with wrong event type');
  }
  const language = getChosenLanguage(
    context,
    'Tried to set days of the week to learn without a selected language',
  );
  const { weekdays } = event;
  store.dispatch(updateUserPreferences({ weekdaysToLearn: weekdays }));
  trackWeekdaysToStudySelected({ ...language, weekdays });
};

/**
 * The Record type makes the compiler demand a tracker for each category, so a new goal can't be
 * stored without one.
 */
const fluencyGoalTrackers: Record<FluencyGoalCategory, (goal: { answer: string }) => void> = {
  listeningFluencyGoal: trackFluencyGoalForListeningSelected,
  readingFluencyGoal: trackFluencyGoalForReadingSelected,
  speakingFluencyGoal: trackFluencyGoalForSpeakingSelected,
  watchingTvFluencyGoal: trackFluencyGoalForWatchingTvSelected,
  writingFluencyGoal: trackFluencyGoalForWritingSelected,
};

/**
 * Takes the goal first and the context later, so one function serves all five questions.
 */
export const getSetFluencyGoal =
  (goal: FluencyGoalCategory) =>
  (context: Context): void => {
    // The computed key picks the answer of this goal out of the context, for example
    // context.readingFluencyGoal.
    const { selectedLanguage, [goal]: answer } = context;
    const complaint = `Tried to set fluency goal '${goal}' without selected`;
    if (!selectedLanguage) throw new Error(`${complaint} language`);
    if (!answer) throw new Error(`${complaint} answer`);
    store.dispatch(
      updateLanguagePreferences({ code: selectedLanguage.code, preferences: { [goal]: answer } }),
    );
    fluencyGoalTrackers[goal]({ answer });
  };

export const onHowDidYouHearSelected = (context: Context, event: WizardEvent): void => {
  if (event.type !== 'HOW_DID_YOU_HEAR_SELECTED') {
    throw new Error('Invoked onHowDidYouHearSelected with wrong event type');
  }
  const complaint =
    'Invoked onHowDidYouHearSelected without a selected language or user [pronunciation] level';
  const language = getChosenLanguage(context, complaint);
  // An unknown level gets the same complaint as a missing one, and the answer is then neither
  // stored nor tracked.
  if (language.userLevel === Level.Unknown) throw new Error(complaint);
  store.dispatch(updateUserPreferences({ howDidYouHear: event.option }));
  trackHowDidYouHearAnswer({ ...language, answer: event.option });
};

/** The learner's goal for the streak that has just begun. */
export const updateStreakGoal = (streakGoalInDays: number): void => {
  store.dispatch(updateUserAppDataUpstream({ streakGoalInDays }));
};
