/** The day's goals, the home screen, guided learning and notifications. */
export const home = {
  COMPLETE_REVIEW_SESSION: {
    one: 'Complete a review session',
    other: 'Complete %{count} review sessions',
  },
  CREATE_SIMPLE_WORD_FLASHCARD: {
    one: 'Create 1 vocab flashcard',
    other: 'Create %{count} vocab flashcards',
  },
  CREATE_SIMPLE_WORD_OR_GRAMMAR_FLASHCARD: {
    one: 'Create 1 vocab or grammar flashcard',
    other: 'Create %{count} vocab or grammar flashcards',
  },
  COMPLETE_ONBOARDING_TUTORIAL: {
    one: 'Learn to create flashcards',
    other: 'Learn to create %{count} flashcards',
  },
  SET_STUDY_REMINDER_TIME: 'Set yourself up for success: get reminders to learn',
  UPDATE_PROFILE_PICTURE: 'Customize your profile by changing your avatar',
  COMPLETE_PRONUNCIATION_LESSON: {
    0: 'Boost your %{language} pronunciation',
    1: 'Learn the %{language} sound system',
    2: 'Rewire your brain and train your ears',
    3: 'Train your eyes to see spelling patterns',
  },
  TASK_DURATION_MINUTES: '%{minutes} min',
  X_OF_Y: '%{x} of %{y} completed',
  X_OF_Y_TASKS: '%{x} of %{y} goals completed',
  NO_MORE_TASKS: "You've completed all your goals for the day.",

  WORD_OF_THE_DAY: {
    banner: {
      word_only: 'Check out Today\'s <span class="bold">Word of the Day</span> 😳',
      word_and_results:
        'Check out Today\'s <span class="bold">Word of the Day</span> and <span class="bold">yesterday\'s results</span> 😳',
      yesterday_results_only: 'Check out <span class="bold">yesterday\'s results</span> 😳',
    },
    screen: {
      today_title: "Today's Word Of The Day",
      today_description:
        'Which image below do you think most users have added to their flashcards for the word <span class="bold">%{word}</span>?',
      yesterday_title: "Yesterday's Word Of The Day",
      back_tomorrow: 'Come back tomorrow to find out the results.',
    },
    elements: {
      right_answer: 'Right Answer',
      your_choice: 'Your Choice',
    },
  },
  HOME_USER_GUIDANCE: {
    chapter_progress: {
      progress_indicator_markdown: '**%{completedChaptersCount}** / %{maxChaptersCount}',
    },
    guided_learning: {
      chapter_title: 'Section %{chapterNumber}',
    },
  },
  NOTIFICATIONS: {
    title: 'Notifications',
    empty: {
      title: 'Hooray!',
      body: 'You are up to date! Check back later for updates about the app.',
    },
    dailyReminder: {
      title: 'Build Your Streak!',
      message:
        'Got 60 seconds? Even one minute of study will help grow your language learning habit!',
    },
    WORD_TO_ANY: {
      message: 'Review "%{word}" now before it leaves your short-term memory.',
    },
    ALPHABET: {
      message:
        'Research shows now is the best time to perfect the pronunciation of "%{word}". Test yourself in a review.',
    },
    MINIMAL_PAIR: {
      message:
        'Think you can hear the difference between  "%{word1}" and  "%{word2}"? Check to see if you\'re correct!',
    },
  },
  TODAYS_GUIDED_LEARNING: 'Today’s Goals',
  UP_NEXT: 'Up Next',
  DAILY_STREAK: 'Daily Streak',
  COMPLETED: 'Completed',
  HOME_LEARN_ON_YOUR_OWN: {
    header: 'Practice and Learn More',
    words: 'Words',
    reviewTile: 'Review Flashcards',
    pronunciation: 'Pronunciation',
    grammar: 'Grammar',
    custom_sentence: 'Add Your Content',
    liveCoaching: 'Live Coaching',
    game: 'Word Game',
    topics: 'Everyday Topics',
    locked_modals: {
      method: {
        title: 'Watch your first video to unlock this section',
        description:
          'This section is packed full of videos and tips to teach you to learn more effectively while using the app.',
      },
    },
  },
  GUIDED_LEARNING: {
    CATEGORY: {
      CREATE: 'Create',
      REVIEW: 'Review',
      LEARN: 'Learn',
    },
    TASK_TITLE: {
      VIDEO: 'Watch a Video',
      EAR_TRAINER_FLOW: 'Learn to hear the unhearable',
      REVIEW_FLOW: 'Learn how to review flashcards',
      REVIEW: 'Practice flashcards to boost retention',
      CREATE_WORD_ONLY: 'Learn a new word from your surroundings',
      CREATE_VOCAB: 'Learn new %{language} words',
      CREATE_GRAMMAR: 'Learn a new sentence in %{language}',
      CREATE_TOPIC_FLASHCARDS: 'Learn an Everyday Topic',
    },
    CHAPTER_MESSAGES: {
      2: 'Short and often beats long and rare. Ten minutes a day will take you further than one big session on Sunday.',
      3: 'Say every new word out loud. Your mouth needs practice as much as your memory does.',
      4: 'Pick images that mean something to you. A photo of your own dog sticks better than anyone else’s.',
      5: 'Forgetting is part of learning. Each time you dig a word back up, it sits a little deeper.',
      6: 'Try to answer before you flip the card. A wrong guess still prepares your brain for the right answer.',
      7: 'Struggling to hear a sound? Keep listening. Your ears can learn new sounds at any age.',
      8: 'Name things around you as you go about your day. Your kitchen is a great place to start.',
      9: 'Learn words inside sentences whenever you can. You’ll pick up the grammar along the way.',
      10: 'Look how far you’ve come! Keep reviewing: what you practice today is what you’ll say without thinking later.',
      11: 'Put on a song or a show in your new language. You don’t need to catch it all; enjoy each word you recognize.',
      12: 'Does a card keep tripping you up? Change its image or add a second one, and give your memory a fresh hook.',
      13: 'Talk to yourself! Describing what you’re doing is speaking practice with no audience.',
      14: 'Sleep helps your brain store what you learned. A short review in the evening is time well spent.',
      15: 'Mistakes mean that you’re using the language. Say it anyway, and fix it on the next try.',
    },
  },
  GRAMMAR_GUIDE: 'Grammar Guide',
  GRAMMAR_GUIDE_FEATURE: {
    homeBannerText: 'Learn %{language} grammar faster with our new guide. Take a look now!',
  },
  SENTENCE_GRAMMAR: {
    homeBannerText:
      'Master Grammar with Ease! Our new feature breaks down sentences word-by-word, helping you understand grammar concepts better.',
    screenHeading: '%{lang} Grammar',
    guidanceModalHeading: 'Explore Grammar Deeper!',
    guidanceModalMessage:
      'Select the sentence you want and tap "Learn Grammar" to uncover the grammatical structure of your sentence. \n\nCurious about a specific word? Simply tap on it for a detailed explanation of its grammar and how it\'s used in the sentence.',
  },
  QUICK_CHATS: {
    homeBannerText: 'Jumpstart your learning with everyday conversations',
    homeTileText: 'Quick Chats',
    mainHeaderText: 'Quick Chats',
    scenariosTabText: 'Scenarios',
    practicedTabText: 'Practiced',
    noScenariosAvailable: 'There are no scenarios available.',
    noPracticedScenariosAvailable: 'There are no practiced scenarios available.',
    fillInTheBlankQuestion: 'Tap the correct option to complete the conversation',
    listenToAudioAndPickCorrectResponseQuestion: 'Listen to the audio and tap what you hear',
    tapOptionsInTheCorrectOrderQuestion:
      'Tap the options in the correct order to match what you hear.',
    wayToGo: 'Way to go!',
    goodProgressMessage:
      'Every practice brings you closer to confidently navigating everyday life.',
    badProgressHeading: 'Repeated practice leads to mastery.',
    badProgressMessage: 'Try again to boost your confidence in handling this scenario.',
    backToQuickChats: 'Back to Quick Chats',
    userGuidanceFirstSeen:
      'Discover everyday phrases and questions through short conversations. \n\nSelect a topic that sparks your interest to begin.',
    userGuidancePracticedTitle: "It's still available.",
    userGuidancePracticedMessage:
      "Scenarios that you've practiced three times are moved to the '**Practiced**' tab.\n\nYou can always revisit any of them whenever you'd like.",
    userGuidanceForIncorrectlyPlacedWord: 'Tap the incorrectly placed word to reset it.',
  },
  PRONUNCIATION_FEEDBACK: {
    homeBannerText:
      'Perfect your %{language} pronunciation with all-new, AI-powered feedback. Click here to try it now!',
    hold_to_record: 'Hold to Record',
    listen: 'Listen',
  },
  QEL_BOOTCAMP: 'Qelmara %{language}',
  WEEKLY_COACHING_TILE_TITLE: 'Live Coaching',
  REVIEW_NOTIFICATION_CHANNEL_NAME: 'Review reminders',
  REVIEW_NOTIFICATION_CHANNEL_DESCRIPTION: 'Review reminders for Tavrel Ombrin',
  OFFER_TO_HELP: {
    title: 'We need your help',
    firstParagraph:
      'Help us understand the way you learn so we can create the best experience for all language learners.',
    secondParagraph:
      'We will send you a sneak peek into what we are working on and we ask for your input:',
    button: 'Yes, I want to help',
    thankYou: 'Thank you for your response!',
  },
} as const;
