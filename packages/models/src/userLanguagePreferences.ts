/*
 * Describes the settings and progress marks that a learner has for a language pair, with a guard
 * and a set of starting values. Lists of allowed names are kept as constants, so that code can
 * loop over the same names that the types permit. The guard logs what is wrong with a record it
 * refuses.
 */
import { z } from 'zod';
import { Level, PronunciationLevel } from './levels';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { getVerboseTypeValidationFunction } from './typeValidation';
import { WordOfTheDayUserVoteSchema } from './wordOfTheDay';

export const allLearnReasons = [
  'Travel',
  'School',
  'Career',
  'Relocation',
  'Connect',
  'BrainTraining',
  'Other',
] as const;
/**
 * `z.union` is typed for a tuple of at least two schemas, which a plain `map` over the names would
 * not give.
 */
const LearnReasonSchema = z.union(mapArrayToLiteralTuple(allLearnReasons));
export type LearnReason = z.infer<typeof LearnReasonSchema>;

/**
 * These names are repeated as optional fields of the schema below. Nothing ties the two together,
 * so a new category has to be added in both places.
 */
export const fluencyGoalCategories = [
  'listeningFluencyGoal',
  'readingFluencyGoal',
  'speakingFluencyGoal',
  'watchingTvFluencyGoal',
  'writingFluencyGoal',
] as const;
export type FluencyGoalCategory = (typeof fluencyGoalCategories)[number];

/** What a learner has set for one language pair. */
export const UserLanguagePreferencesSchema = z.object({
  dismissableVocabSet: z.number(),
  hadGoodStreakWhenLaunchingLessons: z.boolean().optional(),
  hasCompletedLessons: z.boolean().optional(),
  hasDismissedMyFlashcardsWelcomeMessage: z.boolean(),
  hideReadingText: z.boolean(),
  isQelBootcampParticipant: z.boolean(),
  lastHomeNotificationDate: z.string(),
  lastProgressReportSeenDate: z.string(),
  lastSeenGuidedLearningChapterCelebration: z.number().optional(),
  lastSeenGuidedLearningWeekTransition: z.number(),
  lastVocabSetDismissed: z.number(),
  lastWordOfTheDayDismissedDate: z.string().optional(),
  learnReasons: z.array(LearnReasonSchema),
  pronunciationTarget: z
    .union([
      z.literal('soundNative'),
      z.literal('understand'),
      z.literal('unimportant'),
      z.literal('dismissed'),
    ])
    .optional(),
  readGrammarArticles: z.array(z.string()),
  reviewQualityWarningLastShownAt: z.string().optional(),
  userLevel: z.nativeEnum(Level),
  userLevelPronunciation: z.nativeEnum(PronunciationLevel),
  wordOfTheDayVotes: z.array(WordOfTheDayUserVoteSchema),
  listeningFluencyGoal: z.string().optional(),
  readingFluencyGoal: z.string().optional(),
  speakingFluencyGoal: z.string().optional(),
  watchingTvFluencyGoal: z.string().optional(),
  writingFluencyGoal: z.string().optional(),
});
export type UserLanguagePreferences = z.infer<typeof UserLanguagePreferencesSchema>;
/**
 * Looks at the whole record: a single unknown reason, such as 'travel' for 'Travel', refuses all
 * of it.
 */
export const isUserLanguagePreferences = getVerboseTypeValidationFunction(
  UserLanguagePreferencesSchema,
);

/**
 * Must hold each required field, which the type annotation enforces. Dates that are required start
 * in the past instead of being left out. The two level scales run in opposite directions, so their
 * numbers must not be compared: 1 is Beginner in `Level` but Advanced in `PronunciationLevel`. A
 * spread copies only the top level and shares the arrays, so replace those and do not push into
 * them.
 */
export const UserLanguagePreferencesDefaults: UserLanguagePreferences = {
  dismissableVocabSet: 0,
  hasCompletedLessons: false,
  hasDismissedMyFlashcardsWelcomeMessage: false,
  hideReadingText: false,
  isQelBootcampParticipant: false,
  lastHomeNotificationDate: '2020-01-01',
  lastProgressReportSeenDate: '2000-01-01',
  lastSeenGuidedLearningWeekTransition: 1,
  lastVocabSetDismissed: 0,
  learnReasons: [],
  readGrammarArticles: [],
  userLevel: Level.Unknown,
  userLevelPronunciation: PronunciationLevel.Beginner,
  wordOfTheDayVotes: [],
};
