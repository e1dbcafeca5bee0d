/*
 * Works out how one action of the learner fills the day's tasks. A map turns the type of the
 * action into units of work, and each unit lists the types of task it may count for. The units are
 * applied one after another, each adding one to the first unfinished task that fits, so a later
 * unit sees what an earlier one has filled. The result is the new day with its progress, together
 * with the kinds of task completed on the way. Nothing is stored here.
 */
import type { AnyFlashcardBackType, AnyFlashcardType } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import {
  isAnySentenceFlashcardBackType,
  isPicToWordFlashcardOrWordToPicFlashcardBackType,
} from '@tavrel/models/flashcardBackTypes';
import {
  isAnySentenceWithSentenceWordFlashcardType,
  isTopicSentenceToPicFlashcardType,
} from '@tavrel/models/flashcardTypes';
import {
  flashcardsCreatedFromCustomTranslation,
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
  onboardingTutorialCompleted,
} from '#/state/commonActions';
import type { Action, ActionCreator } from '#/state/createDynamicReducer';
import {
  type DailyGoalsLanguageState,
  flashcardsCreated,
  pronunciationItemCompleted,
} from '#/state/dailyGoals';
import { calculateProgress, type DailyGoalTask } from '#/state/dailyGoalsTasks';
import { completeAvatarTask, updateLocalPushNotifications } from '#/state/preferences';
import { reviewSessionCompleted } from '#/state/reviewSession';

/** Which kinds of task one thing that the learner did has completed. */
export type DailyTaskEvents = {
  dailyStreakTaskCompleted?: boolean;
  /**
   * Set for a task that is neither a bonus nor the one for the streak.
   */
  todayTaskCompleted?: boolean;
  bonusTaskCompleted?: boolean;
};

type DayAndEvents = {
  dailyGoals: DailyGoalsLanguageState;
  events: DailyTaskEvents;
};

type CreatedType = AnyFlashcardType | AnyFlashcardBackType;
/** The types of task that one unit of work may count for. */
type Unit = readonly DailyGoalType[];

const WORD_OR_GRAMMAR: Unit = [DailyGoalType.CreateSimpleWordOrGrammarFlashcard];
/**
 * A simple word fits both types of task. The order in this list decides nothing, since it is the
 * order of the day's tasks that counts.
 */
const WORD: Unit = [DailyGoalType.CreateSimpleWordFlashcard, ...WORD_OR_GRAMMAR];

/**
 * A card of any other type gives an empty unit, which fits no task and is passed over without an
 * error.
 */
const getDailyGoalTypesThatCanBeCompleted = (type: CreatedType): Unit => {
  if (isPicToWordFlashcardOrWordToPicFlashcardBackType(type)) return WORD;
  const isAboutSentence =
    isAnySentenceWithSentenceWordFlashcardType(type) ||
    isAnySentenceFlashcardBackType(type) ||
    isTopicSentenceToPicFlashcardType(type);
  return isAboutSentence ? WORD_OR_GRAMMAR : [];
};

/**
 * Checks the function against the payload of its action creator, then widens the parameter to
 * never so that functions for different payloads fit into one map. That is why the payload is cast
 * when the function is called.
 */
const counts = <Payload>(
  { type }: ActionCreator<Payload>,
  getUnits: (payload: Payload) => readonly Unit[],
): [string, (payload: never) => readonly Unit[]] => [type, getUnits];

/**
 * Gives one unit for each card, so two cards can fill two different tasks.
 */
const ofCards = (...types: CreatedType[]) => types.map(getDailyGoalTypesThatCanBeCompleted);

/**
 * An action that gets as far as being counted needs an entry here, or the counting throws. An
 * entry may still give no units, as for a review in which nothing was reviewed.
 */
const unitsOfAction = new Map([
  counts(flashcardsCreated, ({ types }) => ofCards(...types)),
  counts(flashcardsCreatedFromTopicSentence, () => ofCards('TOPIC_SENTENCE_TO_PIC')),
  counts(flashcardsCreatedFromSeeItLearnIt, () => ofCards('PIC_TO_WORD', 'WORD_TO_PIC')),
  counts(flashcardsCreatedFromCustomTranslation, () => ofCards('PIC_TO_WORD', 'WORD_TO_PIC')),
  counts(pronunciationItemCompleted, () => [[DailyGoalType.CompletePronunciationLesson]]),
  counts(onboardingTutorialCompleted, () => [[DailyGoalType.CompleteOnboardingTutorial]]),
  counts(reviewSessionCompleted, ({ hasReviewedSome }) =>
    hasReviewedSome ? [[DailyGoalType.CompleteReviewSession]] : [],
  ),
  counts(updateLocalPushNotifications, () => [[DailyGoalType.SetStudyReminderTime]]),
  counts(completeAvatarTask, () => [[DailyGoalType.UpdateProfilePicture]]),
]);

/**
 * From 4 of 5 the amount goes to 5 and the task is complete. Comparing for equality is enough
 * because the amount grows in steps of one.
 */
const increaseCompletedAmount = (task: DailyGoalTask): DailyGoalTask => {
  const completedAmount = task.completedAmount + 1;
  return {
    ...task,
    completedAmount,
    isCompleted: task.isCompleted || completedAmount === task.totalAmount,
  };
};

/**
 * Expects a task that was unfinished before its amount was raised, so isCompleted means that it
 * has been completed just now.
 */
const identifyCompletedEvents = ({
  bonus = false,
  isCompleted,
  isDailyStreakTask,
}: DailyGoalTask): DailyTaskEvents =>
  isCompleted
    ? {
        bonusTaskCompleted: bonus,
        dailyStreakTaskCompleted: isDailyStreakTask,
        todayTaskCompleted: !bonus && !isDailyStreakTask,
      }
    : {};

const mergeEvents = (first: DailyTaskEvents, second: DailyTaskEvents): DailyTaskEvents => ({
  bonusTaskCompleted: Boolean(first.bonusTaskCompleted || second.bonusTaskCompleted),
  dailyStreakTaskCompleted: Boolean(
    first.dailyStreakTaskCompleted || second.dailyStreakTaskCompleted,
  ),
  todayTaskCompleted: Boolean(first.todayTaskCompleted || second.todayTaskCompleted),
});

/**
 * Tasks and progress have to change together. Replacing the tasks through this function keeps the
 * two in step.
 */
export const withTasks = (
  dailyGoals: DailyGoalsLanguageState,
  dailyGoalsTasks: DailyGoalTask[],
): DailyGoalsLanguageState => ({
  ...dailyGoals,
  dailyGoalsTasks,
  progress: calculateProgress(dailyGoalsTasks),
});

const completeOneAndRecalculateProgress = (
  dailyGoals: DailyGoalsLanguageState,
  unit: Unit,
): DayAndEvents => {
  const tasks = dailyGoals.dailyGoalsTasks;
  // The first unfinished task in the day's order gets the unit, so a bonus task further down waits
  // until an earlier one of the same type is full.
  const index = tasks.findIndex(({ isCompleted, type }) => !isCompleted && unit.includes(type));
  const task = tasks[index];
  // When nothing fits, the index is -1 and the task undefined. An empty list of tasks ends here as
  // well.
  if (!task) return { dailyGoals: withTasks(dailyGoals, tasks), events: {} };
  const changed = increaseCompletedAmount(task);
  // The method with copies the list, so the tasks of the day passed in stay as they were.
  return {
    dailyGoals: withTasks(dailyGoals, tasks.with(index, changed)),
    events: identifyCompletedEvents(changed),
  };
};

/** The day after what the learner did. Its units are counted one by one, so several tasks may fill. */
export const getUpdatedDailyGoalsAndEvents = ({
  action,
  dailyGoals,
}: {
  action: Action;
  dailyGoals: DailyGoalsLanguageState;
}): DayAndEvents => {
  const getUnits = unitsOfAction.get(action.type);
  if (!getUnits) throw new Error(`Unknown action type ${action.type}`);
  // Without any units the reduce gives back the day it was handed, with no events.
  return getUnits(action.payload as never).reduce<DayAndEvents>(
    (before, unit) => {
      const after = completeOneAndRecalculateProgress(before.dailyGoals, unit);
      return {
        dailyGoals: after.dailyGoals,
        events: mergeEvents(before.events, after.events),
      };
    },
    { dailyGoals, events: {} },
  );
};
