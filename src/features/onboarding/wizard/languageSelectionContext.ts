/*
 * Defines the events the language selection machine accepts, the context it keeps between steps,
 * and the values that context has before INIT. Events form a union told apart by type, so a check
 * on type gives access to the fields of that event alone. Optional fields in the context stand for
 * answers that may not have been given yet.
 */
import type {
  AllHowDidYouHearOptions,
  FluencyGoalCategory,
  LanguageModule,
  LanguagePairCode,
  Level,
  PronunciationLevel,
  UserLanguagePreferences,
  Weekday,
} from '@tavrel/models';
import { UserPreferencesDefaults } from '@tavrel/models/userPreferences';
import type { NotificationPermissionStatus } from '#/features/reminders/localPushNotifications';
import { noop } from '#/ui-kit/noop';

/**
 * Takes the union of the list's entries, so an option added to the list is accepted here too.
 */
export type HowDidYouHearOption = (typeof AllHowDidYouHearOptions)[number];
/**
 * NonNullable removes the missing case: the event must carry reasons, though the preference may
 * lack them.
 */
export type LearnReasons = NonNullable<UserLanguagePreferences['learnReasons']>;

export type LanguageSelectionEvent =
  | {
      type: 'INIT';
      isChangingDifficulty: boolean;
      /**
       * The wizard fills this in for a change of difficulty and leaves it undefined otherwise.
       */
      language?: LanguageModule;
      onFinish: () => void;
      send: (event: LanguageSelectionEvent) => void;
      wasUserLanguageDisabled: boolean;
    }
  | { type: 'GO_HOME_AND_RESET' }
  | { type: 'LANGUAGE_SELECTED'; language: LanguageModule }
  | { type: 'BACK' }
  | { type: 'USER_LANGUAGE_LEVEL_SELECTED'; userLevel: Level }
  | {
      type: 'USER_PRONUNCIATION_LEVEL_SELECTED';
      pronunciationLevel: PronunciationLevel;
      userLevel: Level;
    }
  | { type: 'OMIT_STATE' }
  | { type: 'NEXT' }
  | { type: 'SET_REMINDERS_TIME'; selectedRemindersTime: string }
  | { type: 'SKIP_SETTING_REMINDERS' }
  | { type: 'LEARN_REASONS_SELECTED'; learnReasons: LearnReasons }
  | { type: 'WEEKDAYS_TO_STUDY_SELECTED'; weekdays: Weekday[] }
  | { type: 'MINUTES_TO_STUDY_PER_DAY_SELECTED'; selectedMinutesToStudyPerDay: number }
  | { type: 'REMINDERS_TIME_SELECTED'; selectedRemindersTime: string }
  | { type: 'CANCEL' }
  | { type: 'NOTIFICATION_PERMISSIONS_RETRIEVED'; permissions: NotificationPermissionStatus }
  | { type: 'HOW_DID_YOU_HEAR_SELECTED'; option: HowDidYouHearOption }
  | { type: 'FLUENCY_GOAL_SELECTED'; answer: string };

/**
 * Fluency answers are kept directly under their category name, which lets WizardStep read one by
 * the goal of its question.
 */
export type LanguageSelectionContext = Partial<Record<FluencyGoalCategory, string>> & {
  /** BACK then leaves the wizard. */
  canNavigateBack: boolean;
  /** This visit asks for the levels of the current pair again. */
  isChangingDifficulty: boolean;
  onFinish: () => void;
  send: (event: LanguageSelectionEvent) => void;
  /** "HH:mm" */
  selectedRemindersTime: string;
  /** Missing for a learner who has no language yet. */
  previouslySelectedLangPairCode?: LanguagePairCode;
  selectedLanguage?: LanguageModule;
  hasSetWeekdaysToStudy?: boolean;
  userLevel?: Level;
  userPronunciationLevel?: PronunciationLevel;
  selectedMinutesToStudyPerDay?: number;
};

export const initialLanguageSelectionContext: LanguageSelectionContext = {
  canNavigateBack: false,
  isChangingDifficulty: false,
  onFinish: noop,
  // Throws, so that a use before a real send is set shows at once; an early onFinish, by contrast,
  // does nothing.
  send: () => {
    throw new Error('send not set');
  },
  selectedRemindersTime: UserPreferencesDefaults.localPushNotificationsTime,
};
