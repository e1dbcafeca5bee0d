/*
 * Sends the analytics events of onboarding. Some trackers are handed what they report; the
 * tutorial and video ones read the store themselves at the moment they are called. Three of the
 * events share format, which turns a chosen language into its reported fields. Small factories
 * build the families of events whose names differ in one part.
 */
import type { LanguagePairCode, Level, PronunciationLevel, Weekday } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';
import { selectUserId } from '#/state/accountSelectors';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { HowDidYouHearOption, LearnReasons } from './wizard/languageSelectionContext';

type ChosenLanguage = {
  langPairCode: LanguagePairCode;
  userLevel: Level;
  userPronunciationLevel: PronunciationLevel;
};

/**
 * Picks its fields by name, so anything else in the object passed in stays out of the event.
 */
const format = ({ langPairCode, userLevel, userPronunciationLevel }: ChosenLanguage) => ({
  language: langPairCode,
  userLevel: formatUserLevel(userLevel),
  userPronunciationLevel: formatPronunciationLevel(userPronunciationLevel),
});

/**
 * The area becomes part of the event name: 'watching_tv' gives
 * onb_fluency_goal_for_watching_tv_selected. Changing the string therefore changes the name under
 * which the answers are collected.
 */
const fluencyGoalTracker = (area: string) =>
  createTracker(`onb_fluency_goal_for_${area}_selected`, ({ answer }: { answer: string }) => ({
    answer,
  }));

export const trackFluencyGoalForWatchingTvSelected = fluencyGoalTracker('watching_tv');
export const trackFluencyGoalForListeningSelected = fluencyGoalTracker('listening');
export const trackFluencyGoalForReadingSelected = fluencyGoalTracker('reading');
export const trackFluencyGoalForSpeakingSelected = fluencyGoalTracker('speaking');
export const trackFluencyGoalForWritingSelected = fluencyGoalTracker('writing');

export const trackHowDidYouHearAnswer = ({
  answer,
  ...language
}: ChosenLanguage & { answer: HowDidYouHearOption }) =>
  analytics.track('onb_how_did_you_hear', { answer, ...format(language) });

/**
 * Sends the language without any levels. The reasons go out as one string in the order given, so a
 * and b become "a,b".
 */
export const trackLearnReasonsSelected = ({
  langPairCode,
  learnReasons,
}: {
  langPairCode: LanguagePairCode;
  learnReasons: LearnReasons;
}) =>
  analytics.track('onb_learn_reasons_selected', {
    language: langPairCode,
    learnReasons: learnReasons.join(','),
  });

export const trackMinutesToStudyPerDaySelected = ({
  minutesToStudyPerDay,
  ...language
}: ChosenLanguage & { minutesToStudyPerDay: number }) =>
  analytics.track('onb_minutes_to_study_per_day_selected', {
    ...format(language),
    minutes: minutesToStudyPerDay,
  });

export const trackStudyRemindersConfigured = ({ time }: { time: string }) =>
  analytics.track('onb_reminder_set', { time_selected: time });

export const trackStudyRemindersSkipped = () => analytics.track('onb_reminder_skipped');

/**
 * Unlike the learn reasons, the weekdays are passed on as an array.
 */
export const trackWeekdaysToStudySelected = ({
  weekdays,
  ...language
}: ChosenLanguage & { weekdays: Weekday[] }) =>
  analytics.track('onb_weekdays_to_study_selected', { ...format(language), weekdays });

/**
 * Returns a function, so the store is read when the event happens and not when this module loads.
 * While no language pair is set, nothing is sent.
 */
const tutorialTracker = (step: string) => () => {
  const language = selectUserLanguagePairCode(store.getState());
  if (language) analytics.track(`Onboarding Tutorial ${step}`, { language });
};

export const logOnboardingStartedEvent = tutorialTracker('Started');
export const logOnboardingCompletedEvent = tutorialTracker('Completed');
export const logOnboardingSkippedEvent = tutorialTracker('Skipped');

/**
 * Also reads the store on each call, but without a user id the event still goes out, with an empty
 * string as tq_id.
 */
const videoTracker = (outcome: string) => () =>
  analytics.track(`Onboarding Video ${outcome}`, { tq_id: selectUserId(store.getState()) ?? '' });

export const logOnboardingVideoWatchedEvent = videoTracker('Watched');
export const logOnboardingVideoClosedEvent = videoTracker('Closed');
