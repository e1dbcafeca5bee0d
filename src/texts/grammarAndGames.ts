/** Grammar, the word game and quick chats. */
export const grammarAndGames = {
  ARTICLES: {
    navHeaderTitle: 'Articles',
    loading: 'Loading...',
    noArticlesMessage: 'Sorry, there are no articles available at this time.',
    readMore: 'READ MORE',
  },
  JISHO_ATTRIBUTION: 'Powered by Jisho',
  GRAMMAR_ARTICLES: 'Grammar Articles',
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
  WORD_GAME: {
    joinQuestMessage:
      "Join the quest for this month's top spot.\n\nWin any game to unlock the leaderboard rankings.",
  },
  WORDGAME_LEADERBOARD: {
    title: 'Game Leaderboard',
    gameScreenLeaderboardMessage: "See this month's leaderboard",
    monthBeginMessage:
      "This month's leaderboard rankings are just beginning. Rack up your wins and check back to see if you made the top 10!",
    noData: 'No data is available at the moment. Please check back later.',
    userWithNoWinsMessage:
      "You're on your way to making the leaderboard. Earn a game win to view this month's leaderboard rankings.",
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
  PRACTICE: 'Practice',
  PRACTICE_AGAIN: 'Practice Again',
} as const;
