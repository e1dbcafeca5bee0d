/*
 * Decides, after an action has counted towards the daily goals, whether the progress modal opens
 * and with which data. The exported entry looks up the action's type in a map of openers, and the
 * opener found checks its own conditions. Each of them ends in the same call that opens the modal,
 * with a "by" field telling the kinds of achievement apart. Two openers act later instead of at
 * once: flashcards wait for a short timer, reminders for the answer about permissions.
 */
import type { PronunciationLessonItem } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { isPronunciationVideoItemCompleted, isVideo } from '@tavrel/utils/pronunciationItems';
import { checkNotificationPermissions } from '#/features/reminders/localPushNotifications';
import { modalApi } from '#/navigation/modalApi';
import { createTracker } from '#/services/createTracker';
import type { Action, ActionCreator } from '#/state/createDynamicReducer';
import {
  type DailyGoalsLanguageState,
  flashcardsCreated,
  pronunciationItemCompleted,
} from '#/state/dailyGoals';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import { beginErrand } from '#/state/errand';
import { selectPronunciationLessons } from '#/state/learnSelectors';
import { updateLocalPushNotifications } from '#/state/preferences';
import { reviewSessionCompleted } from '#/state/reviewSession';
import { store } from '#/state/store';
import type { UserLanguageProgress } from '#/state/userProgress';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';
import type { TaskCompletion } from '../goals/streakEvents';
import type { AchievedProgress } from './describeAchievedProgress';
import { getPronunciationScreenSectionData } from './getPronunciationScreenSectionData';

/**
 * The action's type selects the opener and its payload is handed over unchanged, so the two must
 * belong together.
 */
export type TaskProgressInput = TaskCompletion & {
  /** What the learner did. */
  action: Action;
  /**
   * The goals before this action counted; the flashcard opener needs the old amounts to add the
   * new cards to.
   */
  previousDailyGoals: DailyGoalsLanguageState;
  updatedStreakInfo: UserLanguageProgress;
};

/**
 * Draws the payload type out of an action creator, so the openers follow the reducers'
 * definitions; anything that is not an action creator gives never.
 */
type PayloadOf<Creator> = Creator extends ActionCreator<infer Payload> ? Payload : never;

const FLASHCARDS_MODAL_DELAY_MS = 10;

/** The modal itself finds the words and pictures: they come with it, behind the first screen. */
const openTaskProgress = (achieved: AchievedProgress) =>
  modalApi.openModal('TaskProgress', { achieved });

const trackLearnedToSetReminders = createTracker('nug_learned_to_set_reminders');

const openReviewProgressModal = (
  { dailyTaskEvents, updatedDailyGoals }: TaskProgressInput,
  payload: PayloadOf<typeof reviewSessionCompleted>,
) => {
  // A silent completion opens nothing, even if it completed a daily task.
  if (payload.silent) return;
  const { oldReviewSession, reviewNext, reviewSession } = payload;
  openTaskProgress({
    by: 'review',
    dailyTaskEvents,
    oldReviewSession,
    reviewNext,
    reviewSession,
    updatedDailyGoals,
  });
};

const creationTypes: readonly DailyGoalType[] = [
  DailyGoalType.CreateSimpleWordOrGrammarFlashcard,
  DailyGoalType.CreateSimpleWordFlashcard,
];

/**
 * Takes the flags first and returns a predicate for find. A task must be about creating flashcards
 * and be of a kind whose flag is set; today's tasks are recognised by being neither bonus nor
 * daily streak.
 */
const fitsEvents =
  ({ bonusTaskCompleted, dailyStreakTaskCompleted, todayTaskCompleted }: DailyTaskEvents) =>
  ({ bonus, isDailyStreakTask, type }: DailyGoalTask) =>
    creationTypes.includes(type) &&
    Boolean(
      (bonusTaskCompleted && bonus) ||
        (dailyStreakTaskCompleted && isDailyStreakTask) ||
        (todayTaskCompleted && !bonus && !isDailyStreakTask),
    );

const openFlashcardCreationModalIfNeeded = (
  { dailyTaskEvents, previousDailyGoals, streakEvents, updatedDailyGoals }: TaskProgressInput,
  { types }: PayloadOf<typeof flashcardsCreated>,
) => {
  // Creating flashcards without completing a task is the ordinary case and ends here, before the
  // lookup that throws.
  if (!Object.values(dailyTaskEvents).some(Boolean)) return;
  // Looked up in the goals from before the action, because the count below adds the new cards
  // itself: 3 cards already made and 2 in this action give 5. Taking the amount from the updated
  // goals could count the new ones twice.
  const task = previousDailyGoals.dailyGoalsTasks.find(fitsEvents(dailyTaskEvents));
  if (!task) throw new Error('Could not find associated task for this event');
  // The lookup and its exception come before the timer, so a missing task fails in the caller and
  // not later in a callback.
  setTimeout(
    () =>
      openTaskProgress({
        by: 'flashcards',
        dailyGoals: updatedDailyGoals,
        dailyTaskEvents,
        flashcardsCount: types.length + task.completedAmount,
        streakEvents,
      }),
    FLASHCARDS_MODAL_DELAY_MS,
  );
};

/** A video shows how much of its group is watched; a task is complete by itself. */
const getCompletedItems = (item: PronunciationLessonItem) => {
  if (!isVideo(item)) return { completedItems: [item], percentage: 100, totalItems: 1 };
  // Without loaded lessons the list is empty, no group can match, and the check below throws.
  const lessons = selectPronunciationLessons(store.getState()) ?? [];
  const { completed, incomplete } = getPronunciationScreenSectionData(lessons).videoGroups;
  // Completed and incomplete groups are searched together, since the video may belong to either.
  // The comparison is by id, so the item need not be the same object as the one in the store.
  const group = [...completed, ...incomplete].find(({ videos }) =>
    videos.some(({ id }) => id === item.id),
  );
  if (!group) throw new Error('no video group found');
  const completedItems = group.videos.filter(isPronunciationVideoItemCompleted);
  const totalItems = group.videos.length;
  // A group with 3 of its 4 videos completed gives 75. The division is never by zero, because the
  // group was found by a video it contains.
  return { completedItems, percentage: (completedItems.length / totalItems) * 100, totalItems };
};

const openPronunciationLessonCompletionProgressModal = (
  { dailyTaskEvents }: TaskProgressInput,
  { item, onContinue, rewatchVideo, silent }: PayloadOf<typeof pronunciationItemCompleted>,
) => {
  if (silent) return;
  openTaskProgress({
    by: 'pronunciation',
    dailyTaskEvents,
    item,
    onContinue,
    progress: getCompletedItems(item),
    rewatchVideo,
  });
};

/** Deciding against reminders completes the task too, but nobody is praised for having set them. */
export const openSetLocalPushNotificationsTimeModalIfNeeded = (
  { dailyTaskEvents }: Pick<TaskProgressInput, 'dailyTaskEvents'>,
  { enabled }: PayloadOf<typeof updateLocalPushNotifications>,
): void => {
  if (!dailyTaskEvents.todayTaskCompleted || !enabled) return;
  // Taken before the permission check starts, so that the callback can tell whether opening the
  // modal is still wanted when the answer arrives.
  const isWanted = beginErrand();
  checkNotificationPermissions((permission) => {
    // Enabling reminders in the app is not enough: unless the permission is granted, neither the
    // modal nor the tracking call follows.
    if (permission !== 'granted' || !isWanted()) return;
    openTaskProgress({ by: 'reminders', dailyTaskEvents });
    trackLearnedToSetReminders();
  });
};

/**
 * Ties a creator to an opener with the same payload type, so a mismatched pair does not compile.
 * The result declares the payload as never, which lets openers with different payloads share one
 * map; the caller casts accordingly.
 */
const opens = <Payload>(
  { type }: ActionCreator<Payload>,
  open: (input: TaskProgressInput, payload: Payload) => void,
): [string, (input: TaskProgressInput, payload: never) => void] => [type, open];

/**
 * An action type that is not listed here finds no opener, and the optional call then does nothing.
 * A new kind of achievement needs an entry.
 */
const openers = new Map([
  opens(flashcardsCreated, openFlashcardCreationModalIfNeeded),
  opens(pronunciationItemCompleted, openPronunciationLessonCompletionProgressModal),
  opens(reviewSessionCompleted, openReviewProgressModal),
  opens(updateLocalPushNotifications, openSetLocalPushNotificationsTimeModalIfNeeded),
]);

/** Shows what the learner has achieved, after the activities that have something to show. */
export const openTaskProgressModalIfNeeded = (input: TaskProgressInput): void =>
  openers.get(input.action.type)?.(input, input.action.payload as never);
