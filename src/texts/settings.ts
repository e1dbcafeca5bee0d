/** Settings, profile and account. */
export const settings = {
  LOGOUT: 'Log out',
  ABOUT_TAVREL_OMBRIN: 'ABOUT TAVREL OMBRIN',
  PREFERENCES: 'PREFERENCES',
  MINI_REVIEWS_ON_LEARN: 'Mini-reviews on LEARN',
  MINI_REVIEWS_ON_LEARN_INFO_TEXT:
    '# Mini-reviews\nDuring a pronunciation lesson, we quiz you on each new card as soon as you’ve learned it. Recalling something right away helps it stick, and your next review session will feel easier.\n\nWant to go through your lessons without a break? Switch mini-reviews off here. You can bring them back whenever you like.',
  LOGIN_METHOD: 'Login Method',
  TERMS: 'Terms and Conditions',
  CONTACT_SUPPORT: 'Contact Support',
  FAQ: 'FAQ',
  VERSION_NUMBER: 'Version %{version} (%{build})',
  LANGUAGE_SETTINGS: 'LANGUAGE SETTINGS',
  SUPPORT: 'SUPPORT',
  ADVANCED_TOOLS: 'ADVANCED TOOLS',
  DELETE_IMAGE_CACHE: 'Delete Image Cache',
  CHANGE_DIFFICULTY: {
    SettingsMenuItem: 'Change Difficulty Level',
    modal: {
      title: 'Change Difficulty',
      message:
        "Do you think this difficulty level is not for you? Don't worry: you will not lose any flashcards or learning progress. Your Daily Streak may be jeopardized if you haven't reached 100% for the day.",
      yes: 'Yes, Change It',
      no: 'Cancel',
    },
  },
  RESET_ALL_DATA: {
    SettingsMenuItem: 'Reset All Data',
    modal: {
      title: 'Reset All Data',
      message:
        'For this language only, ALL data will be reset: \n1.  Flashcards will be DELETED \n2.  Known/skipped words will be reset to unknown \n3.  Pronunciation lessons and video progress will be LOST \n4.  Daily Streak, current and high, will be set to zero',
      consent:
        'I understand that once data has been reset, there is no way for Tavrel Ombrin to recover the data.',
      instruction: 'Hold down the button for 3 sec to delete your data',
      countdown: 'Deleting in %{count}...',
      resetting: 'Resetting...',
      yes: 'Reset All Data',
      no: 'Cancel',
    },
  },
  READING_TEXT_VISIBILITY_OPTION: {
    'ja-JP': 'Disable Furigana (reading)',
    'zh-CN': 'Disable Pinyin (reading)',
  },
  WORD_ORDER_FLASHCARDS: 'Word Order Flashcards',
  WORD_ORDER_FLASHCARDS_INFO_TEXT:
    'These cards take one word out of a sentence and ask you where it goes.\n\nThey’re worth making when your new language orders its words differently from yours: in German, for example, the verb often waits until the end.\n\nFor many sentences the answer is obvious, though, and extra cards make your reviews longer. That’s why they start switched off. Turn them on when word order gives you trouble.',
  USER_PROFILE: {
    levels: {
      beginner: 'Beginner Level',
      intermediate: 'Intermediate Level',
      advanced: 'Advanced Level',
    },
    progress_title: 'Your Progress',
    options: {
      study_metrics: 'Study Metrics',
      review_session_metrics: 'Review Session Stats',
      my_flashcards: 'My Flashcards',
      difficulty_change: 'Change Difficulty Level',
      articles: 'Articles',
    },
  },
  FREEZE_ALL_FLASHCARDS: 'Suspend All Flashcards',
  UNFREEZE_FLASHCARDS: 'Unsuspend Flashcards',
  FLASHCARDS_FROZEN_SUCCESSFULLY: 'Flashcards suspended successfully',
  FLASHCARDS_UNFROZEN_SUCCESSFULLY: 'Flashcards unsuspended successfully',
  DELETE_ACCOUNT: {
    screenTitle: 'Delete Account',
    warningTitle: 'Deleting your account is permanent',
    bullet1: 'Account deletion cannot be undone',
    bullet2:
      'Account deletion will delete your account login and ALL information associated with your account',
    bullet3: 'Account deletion will erase all flashcards and progress made in the app',
    acceptance:
      'I understand that once the account has been deleted, there is no way for Tavrel Ombrin to recover my account.',
    deleteInstructions: {
      1: 'Hold down the ',
      2: 'Delete Account',
      3: ' button for 3 sec to delete your account',
    },
    holdToDeleteAccount: 'Hold to Delete Account',
    deletingIn: 'Deleting in %{num} sec',
    pleaseWait: 'Please wait while we are deleting your account',
    success: 'Your account was deleted',
    redirecting: 'Redirecting you to sign up screen',
    pleaseTryAgain: 'There was a problem with deleting your account. Please try again.',
    goBack: 'Go Back to Settings',
  },
  HAPTIC_FEEDBACK: 'Haptic Feedback',
  ENABLE_QEL_BOOTCAMP_FEATURES: 'Enable QEL Bootcamp Features',
} as const;
