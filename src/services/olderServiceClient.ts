/*
 * Declares the requests that the app can send to the service, as one typed function per endpoint.
 * Each binds a path, a verb and a failure mode when the module loads; calling it hands these and
 * the payload to `getData`, which does the sending. Payload members that the path names are
 * written into it, and the rest goes into the body of a POST or the query of a GET or DELETE.
 * Result types are promises to the compiler: nothing here checks an answer against them.
 */
import type {
  AnyFlashcardBackType,
  AnyFlashcardType,
  AnySentence,
  BootcampSentenceWithFlashcardsCount,
  FeedbackExampleResponsePayload,
  FeedbackRequestPayload,
  FeedbackResponsePayload,
  FlashcardOrFlashcardBackType,
  Image,
  ImageSearchSource,
  LanguageModule,
  LanguagePairCode,
  LanguageProgressTrackerSurvey,
  Level,
  LookupWordEntry,
  PostLessonProgress,
  ProductMarketFitSurvey,
  PronunciationLevel,
  QuickChatsScenario,
  QuickChatsScenarioMessage,
  ReviewCompletionStatsData,
  ReviewSessionMetrics,
  SearchWord,
  SpecialWord,
  SpecialWordWithImages,
} from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import type { ServerDailyGoal } from '#/state/dailyGoalsTasks';
import type { KnownWordsCounts } from '#/state/languageProgress';
import type { StreakRankAndDates } from '#/state/userProgress';
import type { UserInfo } from './authServiceTypes';
import { getData, type ServerErrorRecord, type ThrowOnError, type Verb } from './getData';

/**
 * What `appLogin` answers with. The two preference members are `unknown`, so the compiler makes
 * callers check them before use.
 */
export type ServerLoginRecord = {
  userInfo: UserInfo;
  firebaseToken?: string;
  languages: LanguageModule[];
  /** To be cleaned before use, like `languagePreferences`. */
  appPreferences?: unknown;
  /** Of the pair that `appPreferences` name as current. */
  languagePreferences?: unknown;
  rating?: number;
};

export { getStatus, setAuthService } from './getData';

/**
 * Account paths start with `API_PREFIX` and name no pair; the others go through `forPair`.
 */
const { API_PREFIX, LANGUAGE_PREFIX } = PATH;
/**
 * Puts the `:langPairCode` placeholder in front of the path. It is filled from the payload if that
 * has a `langPairCode`, otherwise with the current pair; with neither, the call rejects before
 * anything is sent.
 */
const forPair = <Path extends string>(path: Path) => `${LANGUAGE_PREFIX}${path}`;

/** Leave out a member that has no value: what is there is written into the path or the query. */
type Endpoint<Payload, Result> = (
  ...args: Payload extends undefined ? [] : [payload: Payload]
) => Promise<Result | undefined>;

/**
 * A call that `throwOnError` fails with any error. Otherwise callers have to tell the data from a
 * `ServerErrorRecord`, and from nothing.
 */
type CreateEndpoint = {
  /**
   * With `true`, an answer that the client handles itself, such as a 401 that logs the learner
   * out, still resolves with undefined. 'evenWhenHandled' rejects for those too.
   */
  <Payload = undefined, Result = unknown>(
    path: string,
    verb: Verb,
    throwOnError: true | 'evenWhenHandled',
  ): Endpoint<Payload, Result>;
  /**
   * In this mode a lost connection or an unreadable body resolves as a `ServerErrorRecord`, which
   * `isServerError` recognises. An unfilled path still rejects.
   */
  <Payload = undefined, Result = unknown>(
    path: string,
    verb: Verb,
    throwOnError?: false,
  ): Endpoint<Payload, Result | ServerErrorRecord>;
};

/**
 * The inner function takes any payload or none; the cast gives it the strict signatures above. A
 * wrong type argument at an endpoint therefore shows up neither here nor at run time.
 */
const createEndpointWithResponse = ((path: string, verb: Verb, throwOnError?: ThrowOnError) =>
  (payload?: Record<string, unknown>) =>
    getData(path, verb, payload, throwOnError)) as CreateEndpoint;

/** For answers that nobody reads. */
const createEndpoint = createEndpointWithResponse;

/**
 * Where the path has a place for it, `id` goes there and is left out of body and query.
 */
type Id = {
  id: string;
};
/**
 * The source of the cards is named by `id` in the path, the kinds to create by `types` in the
 * body.
 */
interface FlashcardsOf extends Id {
  types: (AnyFlashcardType | AnyFlashcardBackType)[];
}
/** Names the pair in the path; without it the call is about whichever is current when it goes out. */
type OfPair = {
  langPairCode: LanguagePairCode;
};
/**
 * Sent by calls whose answer depends on the learner's level; the values come from the caller, not
 * from the store.
 */
type CurrentLevels = {
  user_level: Level;
  user_level_pronunciation: PronunciationLevel;
};

// Account

export const appLogin = createEndpointWithResponse<undefined, ServerLoginRecord>(
  API_PREFIX + PATH.APP_LOGIN,
  'GET',
  true,
);
export const resendEmailVerification = createEndpoint(
  API_PREFIX + PATH.RESEND_EMAIL_CONFIRMATION,
  'POST',
);
/**
 * `code` is written into the path, so this can ask about a pair that is not the current one:
 * 'en-US_it-IT' ends up as the last part of the address.
 */
export const getLanguage = createEndpointWithResponse<{ code: LanguagePairCode }, LanguageModule>(
  API_PREFIX + PATH.LANGUAGE_MODULE,
  'GET',
);
export const getAvailableLanguages = createEndpointWithResponse<undefined, LanguageModule[]>(
  API_PREFIX + PATH.LANGUAGE_MODULES,
  'GET',
);
export const publishProductMarketFitSurveyResponse = createEndpoint<ProductMarketFitSurvey>(
  API_PREFIX + PATH.PRODUCT_MARKET_FIT_SURVEY,
  'POST',
);

// Words and sentences

export const getWordsListSet = createEndpointWithResponse<
  { level: number; limit: number },
  SpecialWordWithImages[]
>(forPair(PATH.WORD_LIST), 'GET');
export const getBaseVocabSets = createEndpointWithResponse<
  { incomplete_limit: number },
  {
    incomplete_sets: Record<string, { set_id: string; words: SpecialWordWithImages[] }>;
    total_incomplete_sets: number;
  }
>(forPair(PATH.BASE_VOCAB_SETS), 'GET');
export const getOnboardingWord = createEndpointWithResponse<undefined, SpecialWordWithImages>(
  forPair(PATH.ONBOARDING_WORD),
  'GET',
);
export const getSpecialWordFlashcardCreationFlowData = createEndpointWithResponse<
  Id,
  { wordRecommendedImages: Image[]; otherWords: SpecialWord[] }
>(forPair(PATH.SPECIAL_WORD_FLASHCARD_CREATION_FLOW_DATA), 'GET', true);
/**
 * `id` goes into the path and the rest into the query, so leave out a count or reading that has no
 * value.
 */
export const getSentencesByWord = createEndpointWithResponse<
  Id & {
    group: string;
    knownWordId: string;
    easy?: number;
    medium?: number;
    hard?: number;
    reading?: string;
  },
  AnySentence[]
>(forPair(PATH.SENTENCES_BY_WORD), 'GET', true);
/**
 * Give `langPairCode` for a sentence of another pair; without it the current pair is used.
 */
export const getSentence = createEndpointWithResponse<
  Id & { langPairCode?: LanguagePairCode },
  AnySentence
>(forPair(PATH.SENTENCE), 'GET', true);
/**
 * No result type is given, so callers receive `unknown` and must narrow it themselves.
 */
export const getSentenceGrammar = createEndpointWithResponse<Id>(
  forPair(PATH.SPECIAL_WORD_SENTENCE_GRAMMAR),
  'GET',
  true,
);
export const getBootcampSentencesForUser = createEndpointWithResponse<
  { limit: number; offset: number; listType: 'doesNotHaveFlashcards' | 'haveFlashcards' },
  BootcampSentenceWithFlashcardsCount[]
>(forPair(PATH.UGC_SENTENCES_FOR_USER), 'GET', true);
/**
 * Changes nothing by its name, but as a POST it carries the text in the body instead of the query.
 */
export const getWordTextMatchingSpecialWords = createEndpointWithResponse<
  { wordText: string },
  { otherWords: SpecialWord[] }
>(forPair(PATH.WORD_TEXT_RECOMMENDATIONS), 'POST', true);
export const searchSentences = createEndpointWithResponse<
  { exactMatch: true; keyword: string; language: string; limit: number },
  SearchWord[]
>(forPair(PATH.SENTENCE_SEARCH), 'GET', true);
export const lookupWordEntries = createEndpointWithResponse<
  { sourceLanguageCode: string; text: string },
  LookupWordEntry[]
>(forPair(PATH.LOOKUP_WORD_ENTRIES), 'POST', true);
/**
 * The type has no form with `false`, so a status can be set through this call but not taken back.
 * Failures don't reject.
 */
export const setWordStatus = createEndpoint<Id & { status: { known: true } | { skipped: true } }>(
  forPair(PATH.WORD_STATUS),
  'POST',
);

// Images

export const createImage = createEndpoint<{ hash: string; source: string; url: string }>(
  forPair(PATH.IMAGES),
  'POST',
  true,
);
/**
 * Both members of the answer are optional, so an answer without `ref` is a valid one and no
 * failure.
 */
export const checkImageExistence = createEndpointWithResponse<
  { hash: string },
  { ref?: string; assigned?: boolean }
>(forPair(PATH.IMAGE_EXISTS), 'POST', true);
export const imageSearch = createEndpointWithResponse<
  { engine: ImageSearchSource; lang: string; page: number; q: string },
  Image[]
>(forPair(PATH.IMAGE_SEARCH), 'GET', true);

// Flashcards and review

export const createFlashcardsFromSet = createEndpoint<Id>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_SET),
  'POST',
  true,
);
export const createFlashcardsFromWordEntry = createEndpoint<FlashcardsOf>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_WORD_ENTRY),
  'POST',
  true,
);
/**
 * Lenient: a failure resolves, so a caller that ignores the result won't notice it.
 * `schedule_in_next` is either 1 or left out; there is no 0.
 */
export const createFlashcardsFromWord = createEndpoint<FlashcardsOf & { schedule_in_next?: 1 }>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_WORD),
  'POST',
);
/** The same for those who must know whether it worked. */
export const createFlashcardsFromWordOrFail = createEndpoint<FlashcardsOf>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_WORD),
  'POST',
  true,
);
export const createFlashcardsFromSentenceWord = createEndpoint<FlashcardsOf>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_SENTENCE_WORD),
  'POST',
  true,
);
export const createFlashcardsFromExtendedWord = createEndpoint<FlashcardsOf>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_EXTENDED_WORD),
  'POST',
  true,
);
/**
 * Unlike its neighbours it sends the chosen images along, in the body beside `types`.
 */
export const createFlashcardsFromUGCSentence = createEndpoint<FlashcardsOf & { images: Image[] }>(
  forPair(PATH.FLASHCARDS_CREATE_FROM_UGC_SENTENCE),
  'POST',
  true,
);
/**
 * Rejects with an error whose message begins with the status, such as `404 []: `. That is where
 * `isNotFoundError` finds the number, which lets a caller accept a card that is already gone.
 */
export const deleteFlashcard = createEndpoint<Id>(forPair(PATH.DELETE_FLASHCARD), 'DELETE', true);
export const deleteFlashcardBack = createEndpoint<Id>(
  forPair(PATH.DELETE_FLASHCARD_BACK),
  'DELETE',
  true,
);
/**
 * The optional members say what the report is about; fill in those that apply and leave out the
 * others.
 */
export const createErrorReport = createEndpoint<{
  comments?: string;
  errorType: string;
  flashcardType?: FlashcardOrFlashcardBackType;
  pmFlashcardId?: number;
  sentenceId?: string;
  sentenceWordId?: string;
  wordId?: string;
}>(forPair(PATH.ERROR_REPORT), 'POST', true);
export const createCoachingErrorReport = createEndpoint<{
  coachingSentenceId: string;
  comments?: string;
  errorType: string;
}>(forPair(PATH.COACHING_ERROR_REPORT), 'POST', true);
/**
 * With `true`, a 401 would log the learner out and resolve with undefined, which looks like
 * success. Here it rejects, so the caller knows that the session was not recorded. The pair is
 * required, so a report sent after a switch still names the pair that was reviewed.
 */
export const reportReviewSessionCompletion = createEndpoint<OfPair & { local_time: string }>(
  forPair(PATH.FLASHCARDS_REVIEW_SESSION_COMPLETED),
  'POST',
  'evenWhenHandled',
);
export const getReviewSessionsStats = createEndpointWithResponse<undefined, ReviewSessionMetrics>(
  forPair(PATH.GET_REVIEW_SESSION_METRICS),
  'GET',
  true,
);
/**
 * Lenient, in contrast to reading the metrics above: a failure comes back as a value.
 */
export const createCompleteReviewSessionStats = createEndpoint<ReviewCompletionStatsData>(
  forPair(PATH.CREATE_REVIEW_SESSION_STATS),
  'POST',
);

// Goals, progress and streaks

export const fetchDailyGoals = createEndpointWithResponse<
  CurrentLevels & OfPair,
  ServerDailyGoal[]
>(forPair(PATH.DAILY_GOALS), 'GET');
/**
 * Shares its path with `saveUserProgress`; the verb alone tells reading from writing. Reading is
 * lenient, so check the result before treating it as progress.
 */
export const fetchUserProgress = createEndpointWithResponse<OfPair, StreakProgress>(
  forPair(PATH.USER_PROGRESS),
  'GET',
);
/**
 * Rejects on failure, because progress that was not stored must not pass for saved.
 */
export const saveUserProgress = createEndpoint<OfPair & StreakProgress>(
  forPair(PATH.USER_PROGRESS),
  'POST',
  true,
);
export const updateBrokenStreak = createEndpoint<
  OfPair & { currentStreak: number; maxStreak: number; brokenAt: string }
>(forPair(PATH.UPDATE_BROKEN_STREAK), 'POST');
/**
 * Answers with the streak as it stands afterwards, in the shape that `fetchUserProgress` gives. It
 * may also be a failure record or undefined, so check before storing it.
 */
export const restoreBrokenStreak = createEndpointWithResponse<
  OfPair & { dailyStreakDate: string },
  StreakProgress
>(forPair(PATH.RESTORE_BROKEN_STREAK), 'POST');
/**
 * Three outcomes need telling apart: an answer with `brokenAt`, one without it, and a failure
 * record, which has no `brokenAt` either.
 */
export const checkBrokenStreak = createEndpointWithResponse<OfPair, { brokenAt?: string }>(
  forPair(PATH.CHECK_BROKEN_STREAK),
  'GET',
);
export const fetchUserStreakRankAndDates = createEndpointWithResponse<OfPair, StreakRankAndDates>(
  forPair(PATH.USER_STREAK_RANK_AND_DATES),
  'GET',
);
export const getStreakLeaderboardData = createEndpointWithResponse<
  { limit: number },
  { userId: string; userName?: string; currentStreak: number }[]
>(forPair(PATH.STREAK_LEADERBOARD), 'GET');
/**
 * The type asks for levels but for no pair, so the request is about the pair that is current when
 * it goes out.
 */
export const getLanguageProgress = createEndpointWithResponse<CurrentLevels, KnownWordsCounts>(
  forPair(PATH.FETCH_LANGUAGE_PROGRESS),
  'GET',
);
export const submitLanguageProgressTrackerData = createEndpoint<LanguageProgressTrackerSurvey>(
  forPair(PATH.LANGUAGE_PROGRESS_TRACKER),
  'POST',
  true,
);

// Pronunciation, lessons, quick chats and games

export const getPronunciationFeedbackV2 = createEndpointWithResponse<
  Omit<FeedbackRequestPayload, 'local_time'>,
  FeedbackResponsePayload
>(forPair(PATH.PRONUNCIATION_FEEDBACK), 'POST', true);
/**
 * The path has no place for an `id`, so here it travels in the body.
 */
export const getPronunciationAudioFeedback = createEndpointWithResponse<
  Id,
  { feedbackAudio: string }
>(forPair(PATH.PRONUNCIATION_AUDIO_FEEDBACK), 'POST', true);
export const getPronunciationFeedbackExample = createEndpointWithResponse<
  undefined,
  FeedbackExampleResponsePayload
>(forPair(PATH.GET_PRONUNCIATION_EXAMPLE_SENTENCE), 'GET', true);
export const reportPronunciationVideoWatched = createEndpoint<Id>(
  forPair(PATH.VIDEO_VIEW),
  'POST',
  true,
);
/**
 * Without type arguments the function takes no payload and its result is `unknown`.
 */
export const getUserLessonsProgressWithMetadata = createEndpointWithResponse(
  forPair(PATH.GET_USER_LESSONS_PROGRESS_WITH_METADATA),
  'GET',
);
export const getLessonData = createEndpointWithResponse<Id>(forPair(PATH.GET_LESSON_DATA), 'GET');
/**
 * Rejects even for answers that the client handles itself, for the same reason as a finished
 * review: a lost lesson must not look like a stored one.
 */
export const postLessonProgress = createEndpoint<
  PostLessonProgress & OfPair & { local_time: string }
>(forPair(PATH.POST_USER_LESSON_PROGRESS), 'POST', 'evenWhenHandled');
export const getAllQuickChatScenarios = createEndpointWithResponse<
  undefined,
  (QuickChatsScenario & { practiced?: number })[]
>(forPair(PATH.GET_ALL_QUICKCHAT_SCENARIOS), 'GET', true);
export const getQuickChatScenarioInfo = createEndpointWithResponse<
  Id,
  QuickChatsScenario & { messages: QuickChatsScenarioMessage[] }
>(forPair(PATH.GET_QUICKCHAT_SCENARIO_INFO), 'GET', true);
/**
 * The `id` is a number here and not the text of `Id`; in the path both read the same.
 */
export const markPracticedQuickChatScenario = createEndpoint<{ id: number }>(
  forPair(PATH.MARK_PRACTICED_QUICKCHAT_SCENARIO),
  'POST',
  true,
);
export const getBotWordGameLeaderboardData = createEndpointWithResponse<{ limit: number }>(
  forPair(PATH.BOT_WORD_GAME_LEADERBOARD),
  'GET',
);

/**
 * One shape for both directions: it is read by `fetchUserProgress` and `restoreBrokenStreak` and
 * sent by `saveUserProgress`, so a change here touches what is written as well as what is expected
 * back.
 */
type StreakProgress = {
  currentStreak: number;
  maxStreak: number;
  dailyStreakDate: string;
};
