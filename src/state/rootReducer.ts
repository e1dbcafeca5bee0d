/*
 * Builds the one reducer of the app out of its slices. `combineReducers` runs each slice on its
 * own part of the state, and `restorable` then puts stored slices back on `RESTORE_STATE` where a
 * slice hasn't merged them itself. `takingOver` wraps the result. The keys of `RootState` name the
 * slices for the selectors as well as for the stored state.
 */
import type { UserAppData } from '@tavrel/models';
import { combineReducers, type Reducer } from 'redux';
import { type AchievementsState, achievementsReducer } from './achievements';
import { type AsyncState, asyncReducer } from './asyncState';
import { type AudioCacheState, audioCacheReducer } from './audioCache';
import { authReducer } from './auth';
import { type CodePushState, codePushReducer } from './codePush';
import { type CoverState, coverReducer } from './cover';
import type { Action, Slice } from './createDynamicReducer';
import { type CredentialsState, credentialsReducer } from './credentials';
import { type DailyGoalsState, dailyGoalsReducer } from './dailyGoals';
import { type DeepLinkState, deepLinkReducer } from './deepLink';
import { type FileCacheState, fileCacheReducer } from './fileCache';
import { type FirebaseState, firebaseReducer } from './firebaseState';
import { type FlashTipsState, flashTipsReducer } from './flashTips';
import { type GuidedLearningState, guidedLearningReducer } from './guidedLearning';
import {
  type HomeUserSpecificNotificationsState,
  homeUserSpecificNotificationsReducer,
} from './homeUserSpecificNotifications';
import { type InAppNotificationState, inAppNotificationReducer } from './inAppNotification';
import { type LanguageProgressState, languagesProgressReducer } from './languageProgress';
import { type LearnState, learnReducer } from './learn';
import { type LessonsState, lessonsReducer } from './lessons';
import { type MainState, mainReducer } from './main';
import { type OutboxState, outboxReducer } from './outbox';
import { preferencesReducer } from './preferences';
import type { PreferencesState } from './preferencesState';
import { type ProgressReportsState, progressReportsReducer } from './progressReports';
import { type QuickChatsState, quickChatsReducer } from './quickChats';
import { type RealTimeConfig, realTimeConfigReducer } from './realTimeConfig';
import { restorable } from './restorable';
import { type ReviewSessionState, reviewSessionReducer } from './reviewSession';
import { type SequentialScreenState, sequentialScreenReducer } from './sequentialScreen';
import { takingOver } from './takeOver';
import { userAppDataReducer } from './userAppData';
import { type UserProgressState, userProgressReducer } from './userProgress';

/** Written out: slices that merge a restored state refer to it. */
export type RootState = {
  achievements: AchievementsState;
  /**
   * Stays as it is on `resetApp`, as do `codePush`, `firebaseState`, `realTimeConfig`,
   * `reviewOutbox`, `secure` and `sequentialScreen`; the test beside this reducer lists them.
   */
  asyncState: AsyncState;
  audio: AudioCacheState;
  auth: { isLoggedIn: boolean };
  codePush: CodePushState;
  cover: CoverState;
  dailyGoals: DailyGoalsState;
  deepLink: DeepLinkState;
  file: FileCacheState;
  firebaseState: FirebaseState;
  flashTips: FlashTipsState;
  guidedLearning: GuidedLearningState;
  homeUserSpecificNotifications: HomeUserSpecificNotificationsState;
  inAppNotification: InAppNotificationState;
  /**
   * Keyed by language pair, and a pair may have no entry, so selectors read it with `?.`.
   */
  languageProgress: LanguageProgressState;
  /**
   * Its `baseVocabSetsData` may be unset, and the selectors for the incomplete sets throw until
   * it's there.
   */
  learn: LearnState;
  lessons: LessonsState;
  /**
   * Holds `availableLanguages`, from which the enabled and disabled languages are worked out.
   */
  main: MainState;
  preferences: PreferencesState;
  progressReports: ProgressReportsState;
  quickChats: QuickChatsState;
  realTimeConfig: RealTimeConfig;
  /**
   * `restorable` looks stored slices up by these keys, so under another key it wouldn't find what
   * was kept under this one.
   */
  reviewOutbox: OutboxState;
  reviewSession: ReviewSessionState;
  /**
   * Contains the tokens, so log the state through `getSanitizedState`, which masks them.
   */
  secure: CredentialsState;
  sequentialScreen: SequentialScreenState;
  userAppData: UserAppData;
  userProgress: UserProgressState;
};

/**
 * The mapped type ties this object to `RootState`: a slice missing here, or one whose state has
 * another type, doesn't compile. A new slice needs an entry in both.
 */
const slices: { [Key in keyof RootState]: Slice<RootState[Key]> } = {
  achievements: achievementsReducer,
  asyncState: asyncReducer,
  audio: audioCacheReducer,
  auth: authReducer,
  codePush: codePushReducer,
  cover: coverReducer,
  dailyGoals: dailyGoalsReducer,
  deepLink: deepLinkReducer,
  file: fileCacheReducer,
  firebaseState: firebaseReducer,
  flashTips: flashTipsReducer,
  guidedLearning: guidedLearningReducer,
  homeUserSpecificNotifications: homeUserSpecificNotificationsReducer,
  inAppNotification: inAppNotificationReducer,
  languageProgress: languagesProgressReducer,
  learn: learnReducer,
  lessons: lessonsReducer,
  main: mainReducer,
  preferences: preferencesReducer,
  progressReports: progressReportsReducer,
  quickChats: quickChatsReducer,
  realTimeConfig: realTimeConfigReducer,
  // Phones have stored it under this name since it held reviews only.
  reviewOutbox: outboxReducer,
  reviewSession: reviewSessionReducer,
  secure: credentialsReducer,
  sequentialScreen: sequentialScreenReducer,
  userAppData: userAppDataReducer,
  userProgress: userProgressReducer,
};

/**
 * `restorable` has to wrap the combined reducer, because it compares each slice before and after
 * the run. `reviewSession` returns a new object on a restore and keeps its own merge; a slice that
 * comes out unchanged takes the stored object whole. The cast only fits the types together and
 * does nothing at run time.
 */
export const rootReducer = takingOver(
  restorable(combineReducers(slices) as unknown as Reducer<RootState, Action>),
);
