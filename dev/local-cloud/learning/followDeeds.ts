/*
 * Turns successful service calls and the app's own tracked events into achievements, study time
 * and weekly reports. For a call, followDeed picks one of two tables by whether there is a
 * language pair, looks up the method and shortened path, and hands the events it gets to
 * awardAchievements. Tracked events take a separate way through followTrackedDeeds, which looks
 * them up by name. Most deeds judge by what is stored rather than by the call itself, so they have
 * to run after the call has written its changes.
 */
import {
  type AchievementAssociatedEventName,
  isLanguagePairCode,
  PATH,
  type PronunciationLessonItem,
  type ReviewCompletionStatsData,
  type UserPreferences,
} from '@tavrel/models';
import type { Cloud } from '../cloud';
import type { ServiceContext, ServiceRoute } from '../serviceApi';
import { awardAchievements, forgetLanguageAchievements, hasAchievements } from './achievements';
import { getChaptersOfLearner } from './guidedLearningProgress';
import { getContent } from './languageContent';
import { getPronunciationLessons } from './pronunciationLessons';
import { addStudyTime, writeWeeklyReports } from './studyTime';
import { getFinishedWordIds, type WordStatus } from './wordStatuses';

type Event = AchievementAssociatedEventName;
/** What was done, once the call that told of it has been answered well. */
type Deed = (context: ServiceContext) => readonly Event[];

/**
 * Goes by truthiness, so undefined, 0 and an empty text give no events. The result is a list
 * either way and can be spread without a check.
 */
const when = (isSo: unknown, ...events: Event[]) => (isSo ? events : []);

/**
 * Looks through all sets of the language, not just the one a call touched, so the event comes
 * again with later calls as long as some set stays finished.
 */
const findFinishedSet = (context: ServiceContext) => {
  const finished = getFinishedWordIds(context);
  // The length is checked because `every` holds for an empty list: a set without words would
  // otherwise count as finished at once.
  const isOver = getContent(context.langPairCode).sets.some(
    ({ words }) => words.length > 0 && words.every(({ id }) => finished.has(id)),
  );
  return when(isOver, 'CompletedVocabSet');
};
const completeLessonItem: Deed = (context) => {
  // Items differ in which of the two fields they have, hence the `in` checks; a field that is
  // there but empty doesn't count as a view.
  const isDone = (item: PronunciationLessonItem) =>
    ('first_view' in item && item.first_view) || ('last_view' in item && item.last_view);
  const isOver = getPronunciationLessons(context).some(({ items }) => items.every(isDone));
  return when(isOver, 'CompletedPronunciationLesson');
};
const completeGuidedTask: Deed = (context) => {
  const chapters = getChaptersOfLearner(context);
  // Needs at least one chapter, since a week that no chapter belongs to gives an empty list, for
  // which `every` would hold.
  const isOver = (some: typeof chapters) =>
    some.length > 0 && some.every(({ remaining }) => remaining.length === 0);
  const isWeekOver = (week: number) => isOver(chapters.filter((chapter) => chapter.week === week));
  // One call can bring several of these. With 0, 0 and 1 tasks remaining in the three chapters of
  // week 1, only the chapter event comes; once the last task is done, the week's event joins it.
  // The chapter event asks for some finished chapter, whatever its number.
  return [
    ...when(
      chapters.some((chapter) => isOver([chapter])),
      'CompletedGuidedLearningChapter1',
    ),
    ...when(isWeekOver(1), 'CompletedGuidedLearningWeek1'),
    ...when(isWeekOver(2), 'CompletedGuidedLearningWeek2'),
    ...when(isWeekOver(3), 'CompletedGuidedLearningWeek3'),
    ...when(isOver(chapters), 'CompletedGuidedLearning'),
  ];
};
const createWordCards: Deed = (context) => ['CreatedWordFlashcards', ...findFinishedSet(context)];
const completeReview: Deed = (context) => [
  'CompletedReview',
  ...when(
    context.accountStore<Partial<UserPreferences>>('preferences').get('preferences')
      ?.hasCompletedReviewOnboarding,
    'CompletedLearnHowToDoReviews',
  ),
];
const deleteCard: Deed = () => ['FlashcardDeleted'];

/**
 * Keys are the method, a space and the path without its prefix, exactly as followDeed puts them
 * together; a key written otherwise is never found and its deed is silently skipped.
 */
const languageDeeds: Record<string, Deed> = {
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_WORD}`]: createWordCards,
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_WORD_ENTRY}`]: createWordCards,
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_EXTENDED_WORD}`]: createWordCards,
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_CUSTOM_TRANSLATION}`]: createWordCards,
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_SENTENCE_WORD}`]: findFinishedSet,
  [`POST ${PATH.WORD_STATUS}`]: (context) => {
    const { known, skipped } = context.body.status as WordStatus;
    return [
      ...when(known, 'MarkedWordAsKnown'),
      ...when(skipped, 'MarkedWordAsSkipped'),
      ...findFinishedSet(context),
    ];
  },
  [`POST ${PATH.FLASHCARDS_CREATE_FROM_SET}`]: completeLessonItem,
  [`POST ${PATH.VIDEO_VIEW}`]: completeLessonItem,
  [`POST ${PATH.COMPLETE_GUIDED_LEARNING_TASK}`]: completeGuidedTask,
  [`DELETE ${PATH.DELETE_FLASHCARD}`]: deleteCard,
  [`DELETE ${PATH.DELETE_FLASHCARD_BACK}`]: deleteCard,
  [`POST ${PATH.FLASHCARDS_UNDO_ANSWER}`]: () => ['UndoReviewAnswer'],
  [`POST ${PATH.FLASHCARDS_REVIEW_SESSION_COMPLETED}`]: completeReview,
  [`POST ${PATH.CREATE_REVIEW_SESSION_STATS}`]: ({ body }) => {
    const stats = body as ReviewCompletionStatsData;
    // 3 of 6 gives 0.5 and the first event only, 6 of 6 gives 1 and both. A session of 0 cards
    // gives NaN, which fails both comparisons.
    const share = stats.answeredCorrectFlashcards / stats.totalFlashcards;
    return [
      ...when(share >= 0.5, 'Completed50PercentOrMoreCorrectReview'),
      ...when(share === 1, 'Completed100PercentCorrectReview'),
    ];
  },
};

const accountDeeds: Record<string, Deed> = {
  // Judged by the preferences sent with this call, not by stored ones. An empty list of tips has
  // length 0 and brings nothing.
  [`POST ${PATH.USER_PREFERENCES}`]: ({ body }) => {
    const preferences = body.prefs as UserPreferences;
    return [
      ...when(preferences.minimalPairOnboardingCompleted, 'MinimalPairOnbaordingAnswered'),
      ...when(preferences.dismissedFlashTipIds?.length, 'ReadFlashtip'),
    ];
  },
};

/** What is learning, by the first part of the path, and not the app's own book-keeping. */
const studies =
  /^\/(flashcards|flashcard_backs|word|image_associations|lessons|pronunciation|videos|quick_chats|bot_game)\//;
/** The app also asks for these while nobody studies. */
const preparations: readonly string[] = [
  PATH.FLASHCARDS_CREATE_REVIEW_SESSION,
  PATH.FLASHCARDS_FREEZE,
  PATH.FLASHCARDS_UNFREEZE,
  PATH.WORD_TEXT_RECOMMENDATIONS,
];

/** What comes of a call beyond its answer: badges, study time and the reports on it. */
export const followDeed = (context: ServiceContext, { method, path }: ServiceRoute) => {
  const { cloud, langPairCode, learner, now } = context;
  // Cuts by length without comparing, so the path must begin with the prefix that belongs to its
  // kind of call, or no key will match.
  const place = path.slice((langPairCode ? PATH.LANGUAGE_PREFIX : PATH.API_PREFIX).length);
  const earner = {
    documents: cloud.documents,
    learnerId: learner.id,
    langPairCode: langPairCode || undefined,
    at: now.toMillis(),
  };
  if (place === PATH.USER_RESET_DATA) forgetLanguageAchievements(earner);
  const deed = (langPairCode ? languageDeeds : accountDeeds)[`${method} ${place}`];
  const events = deed?.(context) ?? [];
  // Who has just come is celebrated with the first thing that they do, not before it.
  awardAchievements(earner, [
    ...events,
    ...when(langPairCode && events.length > 0, 'FirstLanguageSelected'),
  ]);
  // Only calls within a language that change something count as study; reading with GET doesn't.
  // The pattern wants a slash after the first part of the path.
  if (langPairCode && method !== 'GET' && studies.test(place) && !preparations.includes(place)) {
    addStudyTime(context);
  }
  // Runs after any call, with or without a language, and after the study time of this one has been
  // added.
  writeWeeklyReports(context);
};

type TrackedEvent = { name: string; properties?: unknown; userId?: string };

const WITHOUT_FIRST_BADGE = 'ach_user_wo_language_learner_achievement';

/** Some deeds reach no service: only the app's own events tell of them. */
const trackedDeeds: Record<string, (properties: Record<string, unknown>) => readonly Event[]> = {
  'Advanced Image Search': () => ['AdvancedImageSearch'],
  'Personal Image Uploaded': ({ source }) => [
    source === 'drawing' ? 'PersonalDrawingImageUploaded' : 'PersonalImageUploaded',
  ],
  'See Translation': () => ['SeeTranslation'],
  [WITHOUT_FIRST_BADGE]: () => ['UserWithoutLanguageLearnerAchievement'],
  rev_image_updated: () => ['ReviewImageUpdated'],
};

export const followTrackedDeeds = (
  { documents, learnerRecords }: Cloud,
  learnerId: string,
  events: readonly TrackedEvent[],
) => {
  // `Object.hasOwn` keeps names such as "toString", which every object inherits, from being taken
  // for a deed.
  for (const { name, properties, userId } of events) {
    // A phone may still have events of the learner before.
    if (userId !== learnerId || !Object.hasOwn(trackedDeeds, name)) continue;
    // Events may come without properties; the empty object lets the deeds take fields out of it
    // all the same.
    const details = (properties ?? {}) as Record<string, unknown>;
    const { everUsedUserLanguageCodes = [] } =
      learnerRecords<Partial<UserPreferences>>(learnerId, 'account', 'preferences').get(
        'preferences',
      ) ?? {};
    // Who has not chosen a language yet learns none, and a newcomer's first badge is for a deed.
    if (everUsedUserLanguageCodes.length === 0) continue;
    if (name === WITHOUT_FIRST_BADGE && !hasAchievements(documents, learnerId)) continue;
    // A missing or unknown language doesn't stop the award, it is then made without one.
    const langPairCode = isLanguagePairCode(details.language) ? details.language : undefined;
    // TrackedEvent has no time of its own, so the award bears the moment of handling, not that of
    // the deed.
    const earner = { documents, learnerId, langPairCode, at: Date.now() };
    awardAchievements(earner, trackedDeeds[name]!(details));
  }
};
