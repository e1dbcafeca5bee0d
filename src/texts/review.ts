/** Review sessions: before, during and after. */
export const review = {
  STATIC_CARD_CREATE: {
    title: 'You’ve reviewed everything!',
    body: 'If you’d like to learn more today, then create more cards to review them here!',
    button: 'Create Flashcards',
  },
  STATIC_CARD_SUSPENDED: {
    title: 'Your flashcards are suspended',
    body: 'To review them again, choose “Unsuspend Flashcards” in the settings.',
    button: 'Open Settings',
  },
  PREREVIEW: {
    REVIEW_N_FLASHCARDS: 'Review %{count} Flashcards',
    TIMING: {
      TITLE: 'Perfect timing = Never forget',
      BODY: "Our algorithm finds the perfect moment to remind you about everything you've learned so you can easily remember.",
    },
    CONSISTENCY: {
      TITLE: '',
      BODY: 'Consistently testing yourself right before you forget a word can double the effectiveness of your review.',
    },
    CHALLENGING: {
      TITLE: 'Challenging reviews are ideal.',
      BODY: "The closer you are to forgetting something, the more ingrained it'll be when you finally remember it.",
    },
  },
  STATIC_CARD_FINISH: {
    leave: 'Go Back Home',
  },
  REVIEW_CARD_CHANGE_IMAGE: 'Change Image',
  REVIEW_CARD_SEE_TRANSLATION: 'See Translation',
  REVIEW_CARD_ADD_FLASHCARDS_FROM_SENTENCE: 'Add more from this sentence',
  REVIEW_CARD_SEE_SENTENCE_GRAMMAR: 'Learn Grammar',
  REVIEW_CARD_REPORT_ERROR: 'Report Error',
  REVIEW_CARD_DELETE_FLASHCARD: 'Delete Flashcard',
  REVIEW_CARD_TRANSLATION_TITLE: 'Translation',
  REVIEW_SESSION_ADD_MORE_FROM_SENTENCE_ERROR_TITLE: 'Eep!',
  REVIEW_SESSION_ADD_MORE_FROM_SENTENCE_ERROR_MESSAGE:
    "Sorry, something weird happened and we couldn't make that work. We'll look into what went wrong. We're at least 99% certain it wasn't your fault...",
  REVIEW_SESSION: {
    PAUSE: 'Pause',
    RESUME: 'Resume',
    PAUSE_DESCRIPTION:
      'Don’t worry, if you pause your review, you’ll be able to pick up where you left off when you come back.',
    PAUSE_REVIEW: 'Pause Review',
    RESUME_REVIEW: 'Resume Review',
  },
  REVIEW_TITLE: 'Review',
  REVIEW_COULD_NOT_LOAD:
    "Sorry, we couldn't load your review session. Please check your connection and try again!",
  REVIEW_SEE_ANSWER: 'See Answer',
  REVIEW_SEE_QUESTION: 'See Question',
  REVIEW_LISTEN_BUTTON: 'Listen',
  REVIEW_LISTEN_ERROR: 'Error',
  AUDIO_RECORDING: {
    start_recording: 'Hold to Answer',
    review_recording: 'Play Recording',
    play_recording: 'Compare Your Answer',
    permissions_ask: {
      text: 'Please update your Settings to allow the Tavrel Ombrin app access to your microphone and storage.',
      dismiss_button: 'Dismiss',
      accept_button: 'Go to Settings',
    },
  },
  REVIEW_INCORRECT_MODAL: {
    title: 'Keep going!',
    underlinedTextStart: 'You marked your answer as',
    underlinedTextSharedLine: 'incorrect.',
    regularTextSharedLine: " We'll show you the",
    regularTextRemainder: 'flashcard again at the end of this session to help you memorize it.',
    button: 'Practice next flashcard',
  },
  REVIEW_REPETITION_MODAL: {
    title: "You're doing great!",
    text: "Let's revisit a few flashcards to help ingrain them.",
    button: 'Review flashcards',
  },
  UNDO: 'Undo',
  REVIEW_ONBOARDING: {
    WELCOME: {
      title: 'Welcome to Review Sessions!',
      body: 'Tavrel Ombrin uses self-grading review sessions.',
    },
    EXPLANATION: {
      title: 'What does this mean?',
      block:
        'It means that YOU determine whether you remembered something well enough to mark yourself as correct.',
      extra: 'Because you decide to what standard you’d like to hold yourself.',
    },
    FIRST_GOAL: {
      title: 'Is your long-term goal perfect, native-like fluency?',
      body: {
        1: 'If so, mark yourself as correct ',
        2: 'ONLY',
        3: ' when you remember something perfectly.',
      },
    },
    SECOND_GOAL: {
      title: 'Is your long-term goal to know enough to get by?',
      body: 'Then, mark your answer as correct when you remember the gist of what’s on the backside of a flashcard.',
    },
    RECAP: {
      title: 'Recap',
      steps: {
        1: 'Read the question',
        2: 'Answer the question in your head or aloud if you like',
        3: 'TAP the screen to see the correct answer',
        4: 'Self-grade by tapping on the correct or incorrect icon',
      },
    },
  },
  INPUT_ANSWER: 'Type Your Answer',
  REVIEW_SESSION_CONTROLS: {
    TITLE: 'Review Session Options',
    SWIPING_OPTION: 'Enable Swiping',
    BUTTON_CONTROLS_OPTION: 'Disable Review Controls',
  },
} as const;
