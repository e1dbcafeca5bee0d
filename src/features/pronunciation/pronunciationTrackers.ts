/*
 * Names the analytics events of the pronunciation feature and shapes their properties. Some
 * trackers come from createTracker, which gets an event name and, where there are details, a
 * function that builds them. The others call analytics.track directly, picking the fields they
 * report from a video, a task or a list of images. They keep no state, so callers decide when an
 * event is due.
 */
import type {
  Image,
  PronunciationInteractiveTask,
  PronunciationVideoItem,
  UserLanguagePreferences,
} from '@tavrel/models';
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';

/**
 * The preference may be unset, but a target that is stored or tracked may not, so null and
 * undefined are taken out.
 */
export type PronunciationTarget = NonNullable<UserLanguagePreferences['pronunciationTarget']>;

export const trackPronunciationTileInfoButtonTapped = createTracker('pro_tile_info_button_tapped');

export const trackUserPronunciationVideo = ({
  button_txt,
  id,
  title,
}: PronunciationVideoItem): void => {
  // The video with id 0 counts as onboarding: it gives "Onboarding - Video Playback Started",
  // while id 7 gives "Card Creation - Video Playback Started".
  const area = id === 0 ? 'Onboarding' : 'Card Creation';
  analytics.track(`${area} - Video Playback Started`, { description: button_txt, title });
};

export const trackPronunciationVideoCompleted = (
  { button_txt, title }: PronunciationVideoItem,
  { groupName }: PronunciationVideoGroup,
): void =>
  analytics.track('Card Creation - Video Playback Completed', {
    description: button_txt,
    group: groupName,
    title,
  });

export const trackBasicsOfSpellingTaskStarted = createTracker(
  'pro_basics_of_spelling_task_started',
);
export const trackBasicsOfSpellingTaskComplete = createTracker(
  'pro_basics_of_spelling_task_complete',
);
export const trackBasicsOfSpellingTaskCancelled = createTracker(
  'pro_basics_of_spelling_task_cancelled',
);
export const trackEarTrainerTaskStarted = createTracker('pro_ear_trainer_task_started');
export const trackEarTrainerTaskComplete = createTracker('pro_ear_trainer_task_complete');
export const trackEarTrainerTaskCancelled = createTracker('pro_ear_trainer_task_cancelled');

/**
 * The category is the task type in lower case, so EAR_TRAINING is reported as "ear_training".
 */
export const trackPronunciationInteractiveTaskStarted = ({
  id,
  name,
  type,
}: PronunciationInteractiveTask): void =>
  analytics.track('Card Creation - Pronunciation Task Started', {
    flashcardType: '',
    learningCategory: type.toLowerCase(),
    taskNumber: id,
    taskTitle: name,
  });

export const trackPronunciationCardCreationCancelled = (): void =>
  analytics.track('Card Creation - Cancelled', {});

/**
 * Only the number of images is sent, not the images: three images give an imagesAddedCount of 3,
 * an empty list gives 0.
 */
export const trackBasicsOfSpellingImagesAdded = (images: readonly Image[]): void =>
  analytics.track('Card Creation - Images Added', {
    flashcardType: 'pronunciation',
    imagesAddedCount: images.length,
    learningCategory: 'pronunciation',
  });

export const trackPronunciationTargetModalDismissed = createTracker(
  'gen_pronunciation_target_modal_dismissed',
);
/**
 * The function wraps the bare target in an object, since event properties need names.
 */
export const trackPronunciationTargetSet = createTracker(
  'gen_pronunciation_target_modal_set',
  (target: PronunciationTarget) => ({ target }),
);
