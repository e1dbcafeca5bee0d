/** Progress, streaks, achievements and reports. */
export const progress = {
  SHARE: 'Share',
  SHARING: {
    achievement:
      'I just earned the "%{title}" achievement for the %{language} language on the Tavrel Ombrin App!',
  },
  WORD_PAIRS_PRACTICED: 'Word Pairs Practiced',
  YOUR_PROGRESS: 'Your Progress',
  NICE_JOB: 'Nice Job!',
  ALMOST_THERE: 'Almost There!',
  PERCENTAGE_WITH_UNIT: '%{percentage}%',
  COMPLETE_ADJECTIVE: 'complete',
  PROGRESS_DAILY_STREAK: 'new \ndaily streak',
  PROGRESS_HIGH_STREAK: 'new \nhigh streak',
  STREAK_DAYS: {
    one: '1 Day',
    other: '%{count} Days',
  },
  GREAT: 'Great!',
  CEFR_INFO_TEXT_PRONUNCIATION_PROGRESS:
    '\n# Pronunciation Flashcards\nHere you can see how many pronunciation flashcards you’ve added so far, and how many there are for your language.\n\n**Basics of Spelling** cards connect the sounds of the language with the letters that write them.\n\n**Ear Training** cards play one of two words that sound nearly the same, so your ears learn to tell them apart.\n\nFinish a pronunciation lesson to add more of them. \n',
  CEFR_INFO_TEXT_HIGH_STREAKS:
    '\n# High Streak\nEvery day, we’ll give you a daily streak goal to complete on the home screen. Finish it to increase your streak. It’s meant to be a short goal, so that you can focus on the most important language learning skill of all: building a robust study habit. See how high of a number you can get! \n',
  STREAK_INFO_TEXT_WITH_LESSONS:
    '\n# High Streak\nFinish a lesson or your daily streak goal, and your streak grows by one day. See how high of a number you can get!\n\n**Today’s goal:** %{goal} \n',
  CEFR_INFO_TEXT_KNOWN_WORDS:
    '\n# Known Words\nHere you can see how many words you have flashcards for, together with the words you marked as known. Make flashcards for new words, and you’ll watch the number grow.\n\nYou don’t need every word in the dictionary: the most common ones turn up again and again in everyday conversations, so each of them opens a lot of doors. \n',
  CEFR_INFO_TEXT_CEFR_LEVEL:
    '\n# CEFR Level\nThe **CEFR** is the scale that schools, universities and employers use to describe how well someone knows a language. We estimate your level from the number of words you know. It’s a good compass for your vocabulary, but it isn’t a language exam.\n\n## A1 (300 words)\nYou can introduce yourself, ask simple questions and order a coffee.\n\n## A2 (600 words)\nYou can go shopping, talk about your family and your day, and find your way around town.\n\n## B1 (1,200 words)\nYou can manage most situations on a trip, and tell people about your plans and experiences.\n\n## B2 (2,500 words)\nYou can chat with native speakers without much effort and follow the main points of the news.\n\n## C1 (5,000 words)\nYou can express yourself fluently at work or at university, and you catch what’s said between the lines.\n\n## C2 (10,000 words)\nYou can understand practically everything you hear or read, and find the right words for the finest differences. \n',
  FLASHCARDS_MARKED_CORRECT: 'Flashcards Marked Correct',
  PROGRESS_REPORT: {
    modal: {
      title: {
        first: 'Your first progress card is ready!',
        other: 'Your latest progress card is ready!',
      },
      paragraph: {
        first: 'Want to see how much you’ve learned since you first started?',
        other: 'Want to see how much you’ve learned since last time?',
      },
      buttons: {
        decline: 'No',
        accept: 'Yes',
      },
    },
    screen: {
      message: 'Your progress since you first started',
      category_titles: {
        pronunciationPatterns: 'Pronunciation Patterns',
        reviews: 'Reviews',
        spellingPatterns: 'Words Learned',
        videosWatched: 'Videos Watched',
        wordPairs: 'Word Pairs',
      },
      total: 'Total: %{count}',
      button: 'Wow, I’m Doing Great!',
    },
  },
  ACHIEVEMENTS: {
    headerTitle: 'My Achievements',
    notificationTitle: 'Achievement Earned!',
    noAchievementsToShowMessage: 'No Achievements found',
    earnedAchievementsMessage: {
      one: '1 Achievement Earned',
      other: '%{count} Achievements Earned',
    },
    categoryName: {
      1: 'Start Strong',
      2: 'Learning Journey',
    },
    categoryDescription: {
      1: 'Set yourself up for success by learning how to get the most out of the app.',
      2: 'Your journey towards fluency is taken one step at a time.',
    },
    achievementInfo: {
      languageLearner: {
        name: 'Language Learner',
        description: 'Learn a new language with Tavrel Ombrin',
      },
      learnHowToDoReviews: {
        name: 'Learn How To Do Reviews',
        description: 'Learn how to do self-grading reviews',
      },
      completedFirstReview: {
        name: 'Complete First Review',
        description: 'Complete your first review for %{language}',
      },
      firstVocabSetCompleted: {
        name: 'Complete First Word Set',
        description: 'Complete your first set of %{language} words',
      },
      completedGuidedLearning: {
        name: 'Complete Guided Learning',
        description: 'Complete all weeks for Guided Learning',
      },
      completedGuidedLearningWeek1: {
        name: 'Complete Week 1',
        description: 'Complete all sections for Week 1',
      },
      completedGuidedLearningWeek2: {
        name: 'Complete Week 2',
        description: 'Complete all sections for Week 2',
      },
      completedGuidedLearningWeek3: {
        name: 'Complete Week 3',
        description: 'Complete all sections for Week 3',
      },
      completedFirstGuidedLearningChapter: {
        name: 'Complete First Section',
        description: 'Complete your first section',
      },
      learnHowEarTrainersWork: {
        name: 'Learn how Ear Trainers work',
        description: 'Learn how Ear Trainers work',
      },
      completedFirstPronunciationLesson: {
        name: 'Complete First Pronunciation Lesson',
        description: 'Complete your first pronunciation lesson',
      },
      readFlashtip: {
        name: 'Read More',
        description: 'Read a Flashtip to learn about the app',
      },
      createdWordFlashcards: {
        name: 'Words Come First',
        description: 'Create flashcards for a word',
      },
      markedWordAsSkipped: {
        name: 'Skip Over a Word',
        description: 'Mark a word as skipped',
      },
      markedWordAsKnown: {
        name: 'Already Know it',
        description: 'Mark a word as known',
      },
      personalImageUploaded: {
        name: 'Personalized Image',
        description: 'Upload an image to a flashcard',
      },
      seeTranslation: {
        name: 'Translation Help',
        description: 'Use the See Translation in a review session',
      },
      flashcardDeleted: {
        name: 'Out With the Old',
        description: 'Delete a flashcard in a review session when it is no longer useful',
      },
      reviewImageUpdated: {
        name: 'Change it up',
        description: 'Change an image to help you better remember a flashcard',
      },
      advancedImageSearch: {
        name: 'More Image Results',
        description: 'Use Find More to get access to more images',
      },
      personalDrawingImageUploaded: {
        name: 'Be a Korvelin',
        description: 'Draw an image for a flashcard',
      },
      completed100PercentCorrectReview: {
        name: 'Perfection',
        description: 'Get ALL flashcards as correct during a review session',
      },
      completed50PercentOrMoreCorrectReview: {
        name: 'Persistence',
        description: 'Some days are tough, even review sessions. Keep going!',
      },
      undoReviewAnswer: {
        name: 'Deja Vu',
        description: 'Use the Undo feature to correct a review session answer',
      },
    },
  },
  WEEKLY_STUDY_REPORT: {
    promptModal: {
      title: {
        firstPrompt: 'Your first Weekly Study Report is ready!',
        other: 'Your latest Weekly Study Report is ready!',
      },
      body: 'Want to see how your activity compared against your goals for the last week?',
      buttons: {
        decline: 'No',
        accept: 'Yes',
      },
    },
    report: {
      loadingMessage: 'Hold tight while we generate your Weekly Study Report...',
      heading: "Your week's activity",
      timeSpentMessage: 'Time spent in the app',
      highlights: 'Highlights',
      timeSpentDailyMessage: 'Time spend in the app Daily breakdown',
      dailyStudyGoalTip: '%{studyMinutes}min\n your goal',
      feedbackMessage: 'Did you like this report?',
      feedbackAcknowledgement: 'Thank you!',
      button: 'Dismiss',
    },
  },
  METRICS: {
    title: 'Study Metrics',
    weeklyReportTitle: 'Weekly Study Reports',
    stats: 'Stats',
    noData:
      "Looks like you're just getting started. Spend some time in the app and check back here next week.",
    tryAgain: 'Try again',
    reviewSessionStatsTitle: 'Review Session Stats',
    reviewSessionStatsNoData:
      'No data is available at the moment. Spend some time in the app, complete review sessions, and check back here later.',
  },
  STREAK_LEADERBOARD: {
    title: 'Streak Leaderboard',
    tryAgain: 'Try again',
    noDataMessage: 'No data is available at the moment. Please check back later.',
    sharingTitle: 'Streak Leaderboard on the Tavrel Ombrin App!',
    sharingMessage:
      'I just earned a spot on the streak leaderboard for %{language} language on the Tavrel Ombrin App!',
  },
  STREAK_MODAL_TIPS: {
    1: 'Setting up study reminders in Settings can help improve your streak and learning habit.',
    2: 'Miss a day, and your streak resets to zero.',
    3: "Practice each day so you don't lose your streak.",
    4: 'Practice everyday to increase your streak and create a successful learning habit.',
  },
  SPELLING_PATTERNS_PRACTICED: 'Spelling Patterns Practiced',
  TASK_PROGRESS_GO_HOME: 'Go Back Home',
  TASK_PROGRESS_CONTINUE_FLASHCARD_CREATION: 'Continue Creating Flashcards',
  TASK_PROGRESS_GOT_IT: 'Got it',
  TASK_COMPLETED: '“%{task}” completed.',
  PROGRESS_VIDEO_WATCHED: '%{video} Video watched.',
  PROGRESS_SPELLING_FLASHCARDS_CREATED: 'Basics of Spelling Flashcards created.',
  PROGRESS_EAR_TRAINING_FLASHCARDS_CREATED: 'Ear Training Flashcards created.',
  REVIEW_COMPLETED: 'Review completed',
  DAILY_STREAK_TASK: 'Daily Streak Goal',
  TODAY_TASK: "Today's Goal",
  BONUS_TASK: 'Bonus Goal',
  N_REVIEWS_COMPLETED: '%{current} of "%{total}" reviews completed.',
  REVIEW_NEXT_N_FLASHCARDS: 'Review Next %{count} Flashcards',
  NO_MORE_FLASHCARDS_TO_REVIEW: 'There are no more flashcards to review.',
  TASK_PROGRESS_CONFIGURED_STUDY_REMINDERS:
    'You set reminders to learn to keep you on track for success!',
  DAILY_TASKS_BUTTON: "See Today's Goals",
} as const;
