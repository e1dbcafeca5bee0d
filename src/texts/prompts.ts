/** Reminders, tips and the questions that we ask now and then. */
export const prompts = {
  NOT_NOW: 'Not Now',
  NOT_RIGHT_NOW: 'Not Right Now',
  COUNT_ME_IN: 'Count Me In!',
  ENABLE_NOTIFICATIONS: 'Enable Notifications',
  ENABLE_REMINDERS: 'Enable Reminders',
  FLASH_TIPS: {
    foundATip: {
      title: 'Nice, you found a tip!',
      description:
        'Tips turn up around the app right when they’re useful. Each one takes a few seconds to read, and once you’ve read it, it disappears.',
    },
    abstract: {
      title: 'Abstract',
      description:
        'This badge marks a word that’s hard to draw, like “although” or “idea”. Don’t hunt for a picture of the word itself: choose images that tell the story of the whole sentence.',
    },
    basicsOfSpellingTip1: {
      title: 'Start with pronunciation fundamentals, Part I',
      description:
        'These lessons tie each sound to the letters that write it. Learn that first, and you can sound out new words as you read them. A word that you can hear in your head is much easier to remember.',
    },
    basicsOfSpellingTip2: {
      title: 'Start with pronunciation fundamentals, Part II',
      description:
        'The words in these lessons are only here as examples of a sound. There’s no need to memorize what they mean: listen, look at the spelling, and say them out loud.',
    },
    earTrainer: {
      title: 'Train your ears with minimal pair tests',
      description:
        'A minimal pair is two words that differ in just one sound, like “ship” and “sheep”. We play one of them, you pick the one you heard, and we show you the answer right away. After some practice, sounds that seemed the same begin to come apart.',
    },
    vocabAndGrammarSets: {
      title: 'Start with the most frequently used words.',
      description:
        'A small number of words makes up most of what people say every day. Learn those first, and you’ll soon recognize something in every conversation.',
    },
    vocabAndGrammarSetTip1: {
      title: 'Recall more easily with carefully chosen word associations, Part I',
      description:
        'Lists by theme, like all the colors at once, make words easy to mix up. That’s why our sets put together words that you’d meet in one real scene.',
    },
    vocabAndGrammarSetTip2: {
      title: 'Recall more easily with carefully chosen word associations, Part II',
      description:
        'Say you’re learning “dog”, “to run” and “beach”. Picture a wet dog running down the beach towards you. Now each word reminds you of the other two.',
    },
    vocabAndGrammarSetTip3: {
      title: 'Recall more easily with carefully chosen word associations, Part III',
      description:
        'Before you learn the words of a new set, read through all of them and imagine one scene where they fit together. Keep that scene in mind as you choose your images.',
    },
    next_button: 'Next',
    last_button: 'Got it!',
  },
  NOTIFICATION_PICKER: {
    title: 'Set yourself up for success: get reminders to learn',
    body: 'Link your reminder to something you already do every day, such as having breakfast or commuting to work.',
    toggle: 'Notifications',
    settingsWarning: 'Tap here to activate notifications in your settings.',
    alarmPermissionsText: 'Tap here to allow setting reminders.',
    button: 'Save',
    permission_denied: 'Push Notifications Disabled',
    label: {
      empty: 'Get Reminders to Learn',
      disabled: 'Get Reminders to Learn (Disabled)',
      enabled: 'Get Reminders to Learn (%{time})',
    },
  },
  NEW_SENTENCES_NOTIFICATION: {
    title: 'Our tutors are actively creating new sentences! 🎉',
    explanation: 'Would you like us to notify you for a chance at a sneak peek at them?',
    thankYou: 'Thank you for your response!',
  },
  PRONUNCIATION_TARGET: {
    intro: 'How important is %{language} pronunciation to you right now?',
    soundNative: 'I want to sound native',
    understand: 'I want people to understand me',
    unimportant: "It's not important right now",
  },
  SEND_ANSWER: 'Send Answer',
  ENGLISH_LANGUAGE_COACHING_WARNING_MESSAGE:
    'This language is intended only for use with our Weekly Coaching program for English.',
  GET_NOTIFIED: 'Get Notified:',
  GET_NOTIFIED_MESSAGE:
    'Enable notifications to get daily study reminders, and to be the first to hear about discounts, sales and new features.',
  GET_STUDY_REMINDERS: 'Get Study Reminders',
  GET_STUDY_REMINDERS_MESSAGE: 'Enable scheduling to receive daily study reminders.',
  RATE_US_TITLE: 'Enjoying our app?',
  RATE_US_MESSAGE: 'Let us know what you think',
  RATE_US_CTA: 'Write a review',
} as const;
