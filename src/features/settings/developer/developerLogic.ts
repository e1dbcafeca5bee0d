/*
 * Answers the developer actions by dispatching the actions that the app uses for real progress, so
 * the state changes along the usual paths. One logic meets the first open goal, one loads fresh
 * goals and dates them a day later, and one sets the counts of one kind of pronunciation card to
 * zero. They read what they need through selectors at the time of the action and keep nothing of
 * their own.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { toISOWithOffset } from '@tavrel/utils/dates';
import { DateTime } from 'luxon';
import { buildSettings } from '#/platform/buildSettings';
import { fetchDailyGoals } from '#/services/olderServiceClient';
import { onboardingTutorialCompleted } from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import {
  fetchDailyGoalsSucceeded,
  flashcardsCreated,
  pronunciationItemCompleted,
} from '#/state/dailyGoals';
import {
  selectCurrentTasks,
  selectDailyGoalsForCurrentLanguageOrDefault,
} from '#/state/dailyGoalsSelectors';
import { toDailyGoalsTasks } from '#/state/dailyGoalsTasks';
import { createLogic, type Logic } from '#/state/logic';
import {
  selectExistingUserLanguageCode,
  selectExistingUserLanguagePreferences,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { reviewSessionCompleted } from '#/state/reviewSession';
import { fetchPronunciationFlashcardsProgressSuccess } from '#/state/userProgress';
import { selectPronunciationFlashcardsProgress } from '#/state/userProgressSelectors';
import { noop } from '#/ui-kit/noop';
import { DeveloperActions } from './developerActions';

/** What the app says when a learner has done something that counts for a goal of this type. */
const completions: Partial<Record<DailyGoalType, (langPairCode: LanguagePairCode) => Action>> = {
  [DailyGoalType.CompleteOnboardingTutorial]: (langPairCode) =>
    onboardingTutorialCompleted({ langPairCode }),
  [DailyGoalType.CompletePronunciationLesson]: (langPairCode) =>
    pronunciationItemCompleted({
      item: {
        button_txt: 'Testing',
        duration: 1,
        group: 'Consonants',
        id: 102,
        title: 'Consonants 2',
        type: 'VIDEO',
        url: buildSettings.MASTERCLASS_SAMPLE_VIDEO_URL,
        watch_order: 102,
      },
      langPairCode,
      onContinue: noop,
      silent: true,
    }),
  // The session handed over is empty and has no sections, so it is hasReviewedSome that says a
  // review took place.
  [DailyGoalType.CompleteReviewSession]: (langPairCode) =>
    reviewSessionCompleted({
      hasReviewedSome: true,
      langPairCode,
      oldReviewSession: {
        allFlashcards: [],
        created_date: '',
        flashcardHistory: [],
        flashcards: [],
        last_seed_date: '',
        modified_date: '',
        sentences: [],
        tags: [],
      },
      reviewNext: noop,
      sections: [],
      silent: true,
    }),
  // The flashcard actions carry card types and no language pair, so the argument is left out here.
  [DailyGoalType.CreateSimpleWordOrGrammarFlashcard]: () =>
    flashcardsCreated({ types: ['FILL_IN_THE_BLANK'] }),
  [DailyGoalType.CreateSimpleWordFlashcard]: () => flashcardsCreated({ types: ['PIC_TO_WORD'] }),
};

/**
 * Moves an ISO date on by one calendar day, which keeps the local hour even when the clocks
 * change. Cutting to the second turns the milliseconds into zeros, so that '.000' is there to be
 * removed; with '.123' the replacement would find nothing. In a zone at +01:00 on both days,
 * 2024-01-30T03:00:00.123+01:00 becomes 2024-01-31T03:00:00+01:00. The cast takes for granted that
 * the date can be parsed.
 */
const getNextDay = (date: string) => {
  const nextDay = DateTime.fromISO(date).plus({ days: 1 }).startOf('second') as DateTime<true>;
  return toISOWithOffset(nextDay).replace('.000', '');
};

export const developerLogic: readonly Logic[] = [
  createLogic({
    type: DeveloperActions.completeNextDailyGoal.type,
    process: ({ getState }, dispatch) => {
      const task = selectCurrentTasks(getState()).find(({ isCompleted }) => !isCompleted);
      const langPairCode = selectExistingUserLanguageCode(getState());
      // Undefined when all goals are met or when the type has no entry in completions. In the
      // second case the logic stops at that goal and doesn't go on to a later one.
      const complete = task && completions[task.type];
      if (complete) dispatch(complete(langPairCode));
    },
  }),
  createLogic({
    type: DeveloperActions.fetchNextDayDailyGoals.type,
    latest: true,
    process: async ({ getState }, dispatch) => {
      const { userLevel, userLevelPronunciation } = selectExistingUserLanguagePreferences(
        getState(),
      );
      // Kept from before the request, so that it can be compared with the current pair once the
      // answer is there.
      const langPairCode = selectExistingUserLanguageCode(getState());
      const goals = await fetchDailyGoals({
        langPairCode,
        user_level: userLevel,
        user_level_pronunciation: userLevelPronunciation,
      });
      // An answer without goals leaves the stored goals and their date as they are.
      if (!Array.isArray(goals) || goals.length === 0) return;
      // These are the goals of the pair that was asked about.
      if (selectUserLanguagePairCode(getState()) !== langPairCode) return;
      // The new date counts from the stored one and not from today, so repeated runs go on day by
      // day: 30 March, 31 March, 1 April.
      const { date } = selectDailyGoalsForCurrentLanguageOrDefault(getState());
      dispatch(
        fetchDailyGoalsSucceeded({
          dailyGoalsTasks: toDailyGoalsTasks(goals, langPairCode),
          date: getNextDay(date),
          langPairCode,
        }),
      );
    },
  }),
  createLogic({
    type: DeveloperActions.emptyOutPronunciationProgress.type,
    latest: true,
    process: ({ action: { payload: type }, getState }, dispatch) => {
      const langPairCode = selectExistingUserLanguageCode(getState());
      const progress = selectPronunciationFlashcardsProgress(getState());
      if (!type || !progress) return;
      // The kind of card picks which two counts become zero; PRONOUNCE stands for the basics of
      // spelling counts.
      const emptied = {
        EAR_TRAINING: { addedEarTrainingFlashcards: 0, totalEarTrainingFlashcards: 0 },
        PRONOUNCE: { addedBasicsOfSpellingFlashcards: 0, totalBasicsOfSpellingFlashcards: 0 },
      }[type];
      // The zeros are spread last so that they win over the old counts. With EAR_TRAINING, ear
      // training counts of 2 and 4 become 0 and the spelling counts keep their values.
      dispatch(
        fetchPronunciationFlashcardsProgressSuccess({
          langPairCode,
          pronunciationFlashcards: { ...progress, ...emptied },
        }),
      );
    },
  }),
];
