/** The achievements that this version of the app can show: the service may know later ones. */
const supportedAchievementIds = [
  'languageLearner',
  'learnHowToDoReviews',
  'completedFirstReview',
  'firstVocabSetCompleted',
  'completedGuidedLearning',
  'completedGuidedLearningWeek1',
  'completedGuidedLearningWeek2',
  'completedGuidedLearningWeek3',
  'completedFirstGuidedLearningChapter',
  'learnHowEarTrainersWork',
  'completedFirstPronunciationLesson',
  'readFlashtip',
  'createdWordFlashcards',
  'markedWordAsSkipped',
  'markedWordAsKnown',
  'personalImageUploaded',
  'seeTranslation',
  'flashcardDeleted',
  'reviewImageUpdated',
  'advancedImageSearch',
  'personalDrawingImageUploaded',
  'completed100PercentCorrectReview',
  'completed50PercentOrMoreCorrectReview',
  'undoReviewAnswer',
] as const;

/**
 * Derived from the list above, so an id added there joins the type, and achievementBadgesById must
 * then supply its drawings.
 */
export type AchievementId = (typeof supportedAchievementIds)[number];

/**
 * The cast lets `includes` take any string. Matching is exact, and on success only the type of
 * `id` is narrowed; the item's other fields keep theirs.
 */
export const isSupportedAchievement = <Item extends { id: string }>(
  item: Item,
): item is Item & { id: AchievementId } =>
  (supportedAchievementIds as readonly string[]).includes(item.id);
