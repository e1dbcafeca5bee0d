/*
 * Defines the badges a learner can earn and records who has which. The nested table is flattened
 * once, on loading, into definitions that are published as metadata and also searched when events
 * come in. Awarding finds the definitions that the events fit, then adds those not yet held to the
 * account's list or to the list of one language pair, all in a single write of the learner's
 * document.
 */
import {
  type AchievementAssociatedEventName,
  type AchievementDefinition,
  type LanguagePairCode,
  type UserAchievement,
  type UserAchievementsData,
  UserAchievementsDataSchema,
} from '@tavrel/models';
import type { Documents } from '../documents';

/**
 * One of the events in `earnedBy` is enough. The third entry matters only by being there: it makes
 * `perLanguage` true in the definition.
 */
type Row = [id: string, earnedBy: AchievementAssociatedEventName[], isPerLanguage?: 'perLanguage'];

/** Each category has its rows of badges, in the order in which the app shows them. */
const categories: Row[][][] = [
  [
    [
      ['languageLearner', ['FirstLanguageSelected', 'UserWithoutLanguageLearnerAchievement']],
      ['learnHowToDoReviews', ['CompletedLearnHowToDoReviews']],
      ['learnHowEarTrainersWork', ['MinimalPairOnbaordingAnswered']],
      ['readFlashtip', ['ReadFlashtip']],
    ],
    [
      ['createdWordFlashcards', ['CreatedWordFlashcards']],
      ['markedWordAsKnown', ['MarkedWordAsKnown']],
      ['markedWordAsSkipped', ['MarkedWordAsSkipped']],
      ['personalImageUploaded', ['PersonalImageUploaded']],
      ['personalDrawingImageUploaded', ['PersonalDrawingImageUploaded']],
      ['advancedImageSearch', ['AdvancedImageSearch']],
    ],
    [
      ['seeTranslation', ['SeeTranslation']],
      ['undoReviewAnswer', ['UndoReviewAnswer']],
      ['reviewImageUpdated', ['ReviewImageUpdated']],
      ['flashcardDeleted', ['FlashcardDeleted']],
    ],
  ],
  [
    [
      ['completedFirstReview', ['CompletedReview'], 'perLanguage'],
      ['completed50PercentOrMoreCorrectReview', ['Completed50PercentOrMoreCorrectReview']],
      ['completed100PercentCorrectReview', ['Completed100PercentCorrectReview']],
      ['firstVocabSetCompleted', ['CompletedVocabSet'], 'perLanguage'],
      ['completedFirstPronunciationLesson', ['CompletedPronunciationLesson'], 'perLanguage'],
    ],
    [
      ['completedFirstGuidedLearningChapter', ['CompletedGuidedLearningChapter1'], 'perLanguage'],
      ['completedGuidedLearningWeek1', ['CompletedGuidedLearningWeek1'], 'perLanguage'],
      ['completedGuidedLearningWeek2', ['CompletedGuidedLearningWeek2'], 'perLanguage'],
      ['completedGuidedLearningWeek3', ['CompletedGuidedLearningWeek3'], 'perLanguage'],
      ['completedGuidedLearning', ['CompletedGuidedLearning'], 'perLanguage'],
    ],
  ],
];

/**
 * The numbers come from the place in the table, counted from 1: "undoReviewAnswer" gets category
 * 1, subcategory 3 and order 2. Moving a row renumbers its neighbours, while learners' badges are
 * tied to the id.
 */
export const achievementDefinitions: AchievementDefinition[] = categories.flatMap(
  (rows, category) =>
    rows.flatMap((row, subCategory) =>
      row.map(([id, associatedEvents, isPerLanguage], place) => ({
        associatedEvents,
        category: category + 1,
        hiddenUntilEarned: false,
        id,
        orderInSubCategory: place + 1,
        perLanguage: isPerLanguage !== undefined,
        subCategoryId: subCategory + 1,
      })),
    ),
);

const COLLECTION = 'user-achievements';

export const publishAchievements = (documents: Documents) =>
  documents.merge('tavrel-ombrin', 'achievements-metadata', { metadata: achievementDefinitions });

/**
 * Asks for the document, not for a badge in it: one with empty lists counts as well.
 */
export const hasAchievements = (documents: Documents, learnerId: string) =>
  documents.read(COLLECTION, learnerId).exists;

/**
 * `apply` gets what the schema has parsed. Both callers return the account's part along with the
 * languages, including what they leave unchanged.
 */
const change = (
  documents: Documents,
  learnerId: string,
  apply: (earned: UserAchievementsData) => UserAchievementsData,
) =>
  documents.write(COLLECTION, learnerId, (data) => apply(UserAchievementsDataSchema.parse(data)));

/**
 * Without `langPairCode`, awarding gives no badges of the kind that is earned per language, and
 * forgetting removes nothing.
 */
type Earner = {
  documents: Documents;
  learnerId: string;
  langPairCode?: LanguagePairCode;
  /** Milliseconds of the learner's clock. */
  at: number;
};

/** Gives the badges that these events earn and the learner doesn't have yet. */
export const awardAchievements = (
  { documents, learnerId, langPairCode, at }: Earner,
  events: readonly AchievementAssociatedEventName[],
) => {
  // Badges that the learner already has are still among these; `add` leaves them out once the
  // stored data is known.
  const earned = achievementDefinitions.filter(({ associatedEvents }) =>
    associatedEvents.some((event) => events.includes(event)),
  );
  if (earned.length === 0) return;
  // Held badges stay first and keep their old timestamps. A second "CompletedReview" for the same
  // pair finds the id of "completedFirstReview" in `held` and adds nothing.
  const add = (held: UserAchievement[] = [], isPerLanguage: boolean) => [
    ...held,
    ...earned
      .filter(
        ({ id, perLanguage }) =>
          perLanguage === isPerLanguage && !held.some((one) => one.id === id),
      )
      .map(({ id }) => ({ id, timestamp: at })),
  ];
  // With a pair given, its list is set even if the events earn only badges of the account, so it
  // may be empty.
  change(documents, learnerId, ({ accountAchievements, languageAchievements = {} }) => ({
    accountAchievements: add(accountAchievements, false),
    languageAchievements: langPairCode
      ? { ...languageAchievements, [langPairCode]: add(languageAchievements[langPairCode], true) }
      : languageAchievements,
  }));
};

/** Who begins a language anew earns its badges anew. */
export const forgetLanguageAchievements = ({ documents, learnerId, langPairCode }: Earner) =>
  change(documents, learnerId, ({ languageAchievements = {}, ...account }) => ({
    ...account,
    languageAchievements: Object.fromEntries(
      Object.entries(languageAchievements).filter(([code]) => code !== langPairCode),
    ),
  }));
