/** From the welcome pages to the first flashcards. */
export const onboarding = {
  LETS_GO: "Let's Go",
  ONBOARDING_LETS_CREATE_FIRST_FLASHCARDS: "Let's create your first flashcards!",
  ONBOARDING_START_CONFIRMATION_PICK_IMAGE_MESSAGE:
    'We’ll show you a word.\nPick an image to help you remember it, or take a photo.',
  ONBOARDING_START_TUTORIAL_BUTTON: "Let's Go!",
  ONBOARDING_SKIP_TUTORIAL_BUTTON: 'Skip Tutorial',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION: 'Leave Tutorial?',
  ONBOARDING_LEAVE_TUTORIAL_ARE_YOU_SURE_MESSAGE:
    'Are you sure you want to quit the tutorial? We promise it will only take a minute!',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_COMPLETE: 'Complete Tutorial',
  ONBOARDING_LEAVE_TUTORIAL_CONFIRMATION_BUTTON_LEAVE: 'Leave',
  ONBOARDING_REVIEW_PROMPT_HEADER: 'We made your first flashcards.',
  ONBOARDING_REVIEW_PROMPT_SUBTEXT: 'Let’s practice your new word!',
  ONBOARDING_REVIEW_PROMPT_MESSAGE:
    "1. We'll ask you a question, guess the answer. \n2. Tap to see if you’re right. \n3. If you’re correct, swipe right. \n4. If you’re incorrect, swipe left.",
  ONBOARDING_REVIEW_PROMPT_REVIEW: 'Review',
  ONBOARDING_TUTORIAL_COMPLETE_SUBTEXT: ' is now in your\nshort-term memory.',
  ONBOARDING_TUTORIAL_COMPLETE_MESSAGE:
    'Our Spaced Repetition Algorithm will figure out when to quiz you next, so it moves into your long-term memory quickly.',
  ONBOARDING_TUTORIAL_ERROR_HEADER: 'Ooops!',
  ONBOARDING_TUTORIAL_ERROR_MESSAGE:
    'Something went wrong. Sorry for the inconvenience. Please try again later.',
  SELECT_LANGUAGE: {
    header: 'Select a language to learn',
    disabled: {
      title: 'Sorry, there is a short delay.',
      description:
        'Languages below are being updated. While you wait, choose another language or try again in a few hours.',
    },
  },
  START_YOUR_LANGUAGE_JOURNEY: 'Start Your Language Journey',
  WHAT_YOU_WILL_LEARN: {
    HEADER: "Here's what you can achieve!",
    1: 'Hear with ease and speak with fluency',
    2: 'Build vocabulary that matters to you',
    3: 'Learn with 5-minute goals',
  },
  SET_REMINDERS_TO_LEARN: {
    SET_YOURSELF_FOR_SUCCESS: 'Set yourself up for success:',
    GET_REMINDERS_TO_LEARN: 'Get reminders to learn',
    BEST_TIME_TO_LEARN_INFORMATION:
      'The best times to remind yourself to learn are linked to a habit you already have such as breakfast, commuting to work, or walking your dog.',
    REMIND_ME_TO_LEARN_AT: 'Remind me to learn at:',
    CHANGE_IN_SETTINGS_NOTE: '*You can change these anytime in the settings menu.',
    REMIND_ME: 'Remind Me',
    SKIP_FOR_NOW: 'Skip for now',
  },
  STUDY_TIME_PER_DAY_QUESTION: 'How long would you like to learn each day?',
  MINUTES_PER_DAY: 'mins/day',
  FLUENCY_GOALS_SCREEN: {
    title: 'Your success in learning %{language} begins here!',
    weekObjectives: {
      1: 'Foundations: Acquire sounds, spellings, and new skills that speed up your learning',
      2: 'Rewire Your Ears: Gain the ability to identify sounds you’ve never recognized before',
      3: 'Leveling Up: Tackle advanced memorization skills along with an introduction to grammar',
      4: 'Fine Tuning: Master your accent, and permanently improve your ability to remember words',
    },
  },
  STREAK_GOALS_SCREEN: {
    title: 'Set Your %{language} Learning Goal',
    subTitle: 'Setting a goal helps make learning a language a daily habit.',
    options: {
      1: '7-day streak',
      2: '14-day streak',
      3: '21-day streak',
      4: '30-day streak',
    },
    optionsTip: {
      1: 'A nice start',
      2: 'Great',
      3: 'Determined',
      4: 'Dedicated',
    },
    select: 'SET STREAK GOAL',
  },
  WEEK: 'Week',
  GET_STARTED: 'Get Started',
  LEARN_REASONS: {
    title: 'Why are you learning %{language}?',
    reasons: {
      Travel: 'Travel',
      School: 'School',
      Career: 'Career',
      Relocation: 'Relocation to a new country',
      Connect: 'Connect with friends/family',
      BrainTraining: 'Brain Training',
      Other: 'Other',
    },
  },
  FLUENCY_GOALS_INTRO_TEXT: {
    1: "In this upcoming section, we'll ask you about your fluency goals in %{language} ",
    2: 'to create a plan customized specifically for your goals.',
  },
  ASK_FLUENCY_GOAL_FOR_WATCHING_TV: {
    QUESTION: 'What is your fluency goal for watching TV shows or films in %{language}?',
    ANSWERS: {
      FOLLOW_SHORT_PHRASES_SPOKEN_SLOWLY:
        'Follow very short phrases spoken slowly with long pauses in between',
      IDENTIFY_MAIN_POINTS: 'Identify main points of news topics',
      FOLLOW_TV_MEDIA_WITH_STRAIGHTFORWARD_LANGUAGE:
        'Follow many shows and films that use straightforward language',
      DONT_CARE_OR_NOT_A_GOAL: "Don't care or not a goal",
    },
  },
  ASK_FLUENCY_GOAL_FOR_LISTENING: {
    QUESTION: 'What is your fluency goal for understanding verbal instructions in %{language}?',
    ANSWERS: {
      UNDERSTAND_SHORT_INSTRUCTIONS: 'Understand short, simple directions and instructions',
      UNDERSTAND_MAIN_POINTS: 'Understand main points of messages and travel directions',
      FOLLOW_DETAILED_INSTRUCTIONS:
        'Follow detailed directions and simple instructions for equipment',
      DONT_CARE_OR_NOT_A_GOAL: "Don't care or not a goal",
    },
  },
  ASK_FLUENCY_GOAL_FOR_READING: {
    QUESTION: 'What is your fluency goal for reading in %{language}?',
    ANSWERS: {
      FOLLOW_SHORT_SIMPLE_DIRECTIONS: 'Follow short, simple written directions',
      UNDERSTAND_EVERYDAY_SIGNS: 'Understand simple everyday signs and notices',
      UNDERSTAND_EVERYDAY_MEDIA: 'Understand letters, books, and websites',
      IDENTIFY_RELEVANCE_IN_NEWS_AND_PROFESSIONAL_TOPICS:
        'Find what matters to you in news and professional texts',
      UNDERSTAND_COMPLEX_DETAILED_INSTRUCTIONS: 'Understand long, detailed instructions',
      DONT_CARE_OR_NOT_A_GOAL: "Don't care or not a goal",
    },
  },
  ASK_FLUENCY_GOAL_FOR_SPEAKING: {
    QUESTION: 'What is your fluency goal for holding conversations in %{language}?',
    ANSWERS: {
      MAKE_BASIC_INTRODUCTIONS: 'Make basic introductions and ask how people are',
      PARTICIPATE_IN_SHORT_CONVERSATIONS: 'Participate in short conversations and express feelings',
      HOLD_EVERYDAY_CONVERSATIONS: 'Hold and follow everyday conversations',
      DONT_CARE_OR_NOT_A_GOAL: "Don't care or not a goal",
    },
  },
  ASK_FLUENCY_GOAL_FOR_WRITING: {
    QUESTION: 'What is your fluency goal for writing in %{language}?',
    ANSWERS: {
      WRITE_SHORT_SIMPLE_MESSAGES: 'Write short, simple messages',
      WRITE_MESSAGES_ABOUT_NEWS: 'Write messages giving news or covering cultural topics',
      WRITE_ABOUT_PERSONAL_THINGS: 'Write about personal experiences and emotions',
      DONT_CARE_OR_NOT_A_GOAL: "Don't care or not a goal",
    },
  },
  WEEKDAYS_TO_LEARN: {
    title: 'Which days of the week would you like to learn:',
    info: 'Daily reviews are best but any regular routine will support your goals.',
  },
  HOW_DID_YOU_HEAR: {
    title: 'How did you hear about us?',
    options: {
      SocialMedia: 'Social media',
      WebSearch: 'Web search',
      BlogOrNews: 'Blog or news article',
      OnlineAds: 'Online ads',
      AppStore: 'App Store',
      FriendsOrFamily: 'Friends or family',
    },
  },
  PRONUNCIATION_SCREEN_GUIDANCE: {
    title: 'Focusing on pronunciation early on helps:',
    point1: 'it become easier for you to mimic sounds',
    point2: 'you understand new vocabulary',
    point3:
      'build a solid foundation for you to be understood and to understand the spoken language',
  },
} as const;
