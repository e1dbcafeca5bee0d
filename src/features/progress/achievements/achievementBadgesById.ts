/*
 * Pairs each achievement id with two drawings, one for a badge that is earned and one for a badge
 * that is not. It holds component references and renders nothing: getAchievementDetails picks one
 * of the two by its `earned` flag and hands it on as `Icon`. The lookup is by id alone, so the
 * drawings know nothing of category, language or text. The table is plain constant data, built
 * once when the module loads and shared by its readers.
 */
import type { ComponentType } from 'react';
import * as badges from '#/ui-kit/drawings/achievementBadges';
import type { PictureDrawingProps } from '#/ui-kit/drawings/PictureDrawing';
import type { AchievementId } from './supportedAchievements';

/**
 * A component, not a rendered element, so whoever shows the badge decides on its props. Both
 * states take the same props, which lets getAchievementDetails swap one for the other without the
 * screen having to know which it got.
 */
type Badge = ComponentType<PictureDrawingProps>;

/**
 * The Record type makes the compiler ask for a pair for each AchievementId and refuse keys that
 * are not one, so a new id in supportedAchievementIds needs its two drawings here before the code
 * type-checks. Go by the key, since drawing names often differ from it: `readFlashtip` uses the
 * ReadMore pair and `flashcardDeleted` the OutWithOld pair. Readonly holds for the outer keys at
 * compile time only; it freezes nothing at run time.
 */
export const achievementBadgesById: Readonly<
  Record<AchievementId, { Earned: Badge; Unearned: Badge }>
> = {
  languageLearner: {
    Earned: badges.AchievementEarnedLanguageStudentSVG,
    Unearned: badges.AchievementUnearnedLanguageStudentSVG,
  },
  learnHowToDoReviews: {
    Earned: badges.AchievementEarnedHowToDoReviewsSVG,
    Unearned: badges.AchievementUnEarnedHowToDoReviewsSVG,
  },
  completedFirstReview: {
    Earned: badges.AchievementEarnedCompletedFirstReviewSVG,
    Unearned: badges.AchievementUnEarnedCompletedFirstReviewSVG,
  },
  firstVocabSetCompleted: {
    Earned: badges.AchievementEarnedCompletedFirstVocabSetSVG,
    Unearned: badges.AchievementUnEarnedCompletedFirstVocabSetSVG,
  },
  completedGuidedLearning: {
    Earned: badges.AchievementEarnedCompletedGuidedLearningSVG,
    Unearned: badges.AchievementUnEarnedCompletedGuidedLearningSVG,
  },
  completedGuidedLearningWeek1: {
    Earned: badges.AchievementEarnedCompletedGuidedLearningWeek1SVG,
    Unearned: badges.AchievementUnEarnedCompletedGuidedLearningWeek1SVG,
  },
  completedGuidedLearningWeek2: {
    Earned: badges.AchievementEarnedCompletedGuidedLearningWeek2SVG,
    Unearned: badges.AchievementUnEarnedCompletedGuidedLearningWeek2SVG,
  },
  completedGuidedLearningWeek3: {
    Earned: badges.AchievemenEarnedCompletedGuidedLearningWeek3SVG,
    Unearned: badges.AchievementUnEarnedCompletedGuidedLearningWeek3SVG,
  },
  completedFirstGuidedLearningChapter: {
    Earned: badges.AchievementEarnedCompletedGuidedLearningChapter1SVG,
    Unearned: badges.AchievementUnEarnedCompletedGuidedLearningChapter1SVG,
  },
  learnHowEarTrainersWork: {
    Earned: badges.AchievementEarnedLearnHowEarTrainersWorkSVG,
    Unearned: badges.AchievementUnEarnedLearnHowEarTrainersWorkSVG,
  },
  completedFirstPronunciationLesson: {
    Earned: badges.AchievementEarnedCompletedFirstPronunciationLessonSVG,
    Unearned: badges.AchievementUnEarnedCompletedFirstPronunciationLessonSVG,
  },
  readFlashtip: {
    Earned: badges.AchievementEarnedReadMoreSVG,
    Unearned: badges.AchievementUnEarnedReadMoreSVG,
  },
  createdWordFlashcards: {
    Earned: badges.AchievementEarnedWordsComeFirstSVG,
    Unearned: badges.AchievementUnEarnedWordsComeFirstSVG,
  },
  markedWordAsSkipped: {
    Earned: badges.AchievementEarnedSkipWordSVG,
    Unearned: badges.AchievementUnEarnedSkipWordSVG,
  },
  markedWordAsKnown: {
    Earned: badges.AchievementEarnedKnowWordSVG,
    Unearned: badges.AchievementUnEarnedKnowWordSVG,
  },
  personalImageUploaded: {
    Earned: badges.AchievementEarnedPersonalizeImageSVG,
    Unearned: badges.AchievementUnEarnedPersonalizeImageSVG,
  },
  seeTranslation: {
    Earned: badges.AchievementEarnedTranslationHelpSVG,
    Unearned: badges.AchievementUnEarnedTranslationHelpSVG,
  },
  flashcardDeleted: {
    Earned: badges.AchievementEarnedOutWithOldSVG,
    Unearned: badges.AchievementUnEarnedOutWithOldSVG,
  },
  reviewImageUpdated: {
    Earned: badges.AchievementEarnedChangeItUpSVG,
    Unearned: badges.AchievementUnEarnedChangeItUpSVG,
  },
  advancedImageSearch: {
    Earned: badges.AchievementEarnedMoreImageResultsSVG,
    Unearned: badges.AchievementUnEarnedMoreImageResultsSVG,
  },
  personalDrawingImageUploaded: {
    Earned: badges.AchievementEarnedBeAKorvelinSVG,
    Unearned: badges.AchievementUnEarnedBeAKorvelinSVG,
  },
  completed100PercentCorrectReview: {
    Earned: badges.AchievementEarnedPerfectionSVG,
    Unearned: badges.AchievementUnEarnedPerfectionSVG,
  },
  completed50PercentOrMoreCorrectReview: {
    Earned: badges.AchievementEarnedPersistenceSVG,
    Unearned: badges.AchievementUnEarnedPersistenceSVG,
  },
  undoReviewAnswer: {
    Earned: badges.AchievementEarnedDejaVuSVG,
    Unearned: badges.AchievementUnEarnedDejaVuSVG,
  },
};
