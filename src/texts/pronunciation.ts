/** The pronunciation trainer, its videos and its lessons. */
export const pronunciation = {
  WATCH_THE_VIDEO: 'WATCH THE VIDEO',
  BASICS_OF_SPELLING: 'Basics of Spelling',
  BASICS_OF_SPELLING_TIP: 'Add images to help you remember the new pronunciation pattern.',
  PRONUNCIATION_PICKER_LEAVE_TITLE:
    'If you leave this pronunciation lesson now, the images you’ve selected won’t be saved. Are you sure you want to leave?',
  PRONUNCIATION_PICKER_LEAVE_YES: 'Yes, discard selections',
  PRONUNCIATION_PICKER_LEAVE_NO: 'No, finish up this lesson',
  PRONUNCIATION_PICKER_DO_YOU_NOTICE: 'Do you notice the difference between these sounds?',
  PRONUNCIATION_PICKER_ADD_CARD: 'Test yourself on the difference',
  PRONUNCIATION_PICKER_LISTEN_AND_ADD_CARD: {
    header: 'Ear Training',
    info: 'Focus on the sound, not the word.',
  },
  EAR_TRAINING_START_FIRST_PARAGRAPH: {
    1: "It isn't that we misinterpret what we hear. It's that we can't hear the difference.",
    2: 'FOCUS on the difference in the sounds, not the specific words.',
  },
  EAR_TRAINING_START_SECOND_PARAGRAPH: {
    1: 'We need to train our brains to hear the difference between new sounds.',
    2: 'Practice saying them out loud each time.',
  },
  PRONUNCIATION_FLASHCARDS_PROGRESS: {
    basics_of_spelling: 'Basics of Spelling',
    ear_training: 'Ear Training',
  },
  LESSON_COMPLETE: 'Lesson complete!',
  WATCH_AGAIN: 'Watch Again',
  THE_METHOD_NO_WATCHED_VIDEOS: {
    title: "You haven't watched any videos yet :(",
    description:
      'After you watch a video in this section, it will appear here so you can come back and view it again.',
  },
  THE_METHOD_ALL_VIDEOS_WATCHED: {
    title: 'Great job!',
    body: 'You’ve completed your crash course on How to Learn More Effectively.',
  },
  VIDEOS: 'Videos',
  METHOD_VIDEOS: 'Method Videos',
  START_LESSON: 'Start Lesson',
  IM_READY: "I'm Ready",
  LETS_DO_IT: "Let's Do It!",
  LETS_PRACTICE_AGAIN: 'Let’s Practice, Again!',
  BASICS_OF_SPELLING_ONBOARDING: {
    1: 'We need to ',
    2: 'build connections ',
    3: 'in your brain between the ',
    4: 'sounds of your new language ',
    5: 'and the ',
    6: 'spelling patterns ',
    7: 'that produce those sounds.',
  },
  BASICS_OF_SPELLING_MINI_REVIEW_INTRODUCTION: {
    1: '1. Hear the sound',
    2: '2. Look at the spelling pattern that produced it',
    3: '3. Practice making the sound out loud',
  },
  BASICS_OF_SPELLING_MEMORIZATION: {
    1: 'The better you learn these pronunciation patterns, ',
    2: 'the easier it will be to memorize ',
    3: 'words for the rest of your language learning journey.',
  },
  BASICS_OF_SPELLING_PRONUNCIATION_IMPROVEMENT: {
    1: 'Learning these patterns won’t just improve your learning speed; ',
    2: 'you’ll permanently improve ',
    3: 'your pronunciation habits, too!',
  },
  EARTRAINING_MINI_REVIEW_INTRODUCTION: {
    message: "Let's review these sounds just\nlike they'll be in your upcoming\nreview sessions.",
  },
  EARTRAINING_MINI_REVIEW_PRACTICE: {
    message1: "You've finished this lesson.",
    message2:
      "You'll be tested on these flashcards\n**repeatedly** as they are critical to\ntraining your ears to hear new\nsounds.",
  },
  MINIMAL_PAIR_ONBOARDING: {
    navigation: {
      next: 'Next',
      final: 'I believe I can learn!',
    },
    screen1: {
      text1: 'Learning a new language means learning new sounds.',
      text2: {
        1: 'We need to train our brains to hear the difference between ',
        2: 'familiar sounds',
        3: ' and new ',
        4: 'sounds',
        5: '.',
      },
    },
    screen2: {
      text1: "To understand this better, let's try a quick verbal exercise.",
      text2: 'Start by saying,',
      text3: '"my cat, Stan"',
      text4: 'out loud twice.',
    },
    screen3: {
      text1: {
        1: 'Next, say, "',
        2: 'my cat’s tan',
        3: '" out loud twice.',
      },
    },
    screen4: {
      text1: 'Now, say the following out loud:',
      text2: '"my cat, Stan";',
      text3: '"my cat’s tan"',
    },
    screen5: {
      text1: {
        1: 'Do you notice a slight difference in how you pronounce the second ',
        2: '"t"',
        3: ' in both phrases?',
      },
    },
    screenYes: {
      text1: 'Seeing is believing. In this case, hearing is believing.',
      text2:
        "You'll train your ears to recognize the differences in sounds of your new language with ear trainer pairs similar to this one.",
    },
    screenNo: {
      text1: 'Seeing is believing. In this case, hearing is believing.',
      text2: "Don't worry: your brain is hardwired to ignore differences between foreign sounds.",
      text3: 'Ear trainer pairs like this one will help rewire your brain to hear new sounds.',
    },
  },
  AROUND_N_MINUTES: 'Around %{n} min',
  PRACTICE_FLASHCARD: 'Practice Flashcard',
  VIDEO_PLAYER: {
    controls: 'Show or hide the controls',
    enterFullScreen: 'Full screen',
    failed: 'The video could not be loaded.',
    leaveFullScreen: 'Leave full screen',
    pause: 'Pause',
    play: 'Play',
    position: 'Position in the video',
    tryAgain: 'Try Again',
  },
  VIDEO_TRANSCRIPT: 'Video Transcript',
  Masterclass: {
    header: 'Masterclass',
    subHeader: 'February 8th',
    seeAllVideos: 'See all videos',
    aboutHeading: 'About Masterclass',
    about:
      'Every other week, we take the language-learning questions that our coaching clients ask most, record a deep dive into them, and share it with you here.\n\nHow do you speak with confidence? When is it time to care about grammar? How on earth do you roll an "r"? And how do you learn from series, films and books? We cover it all.\n\nFrom time to time, a guest speaker joins us, too.',
  },
  WATCHED_VIDEOS: 'Watched Videos',
  PRONUNCIATION_SECTION_PROGRESS: '%{progress}% Progress',
} as const;
