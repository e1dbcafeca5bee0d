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
  PRACTICE: 'Practice',
  PRACTICE_AGAIN: 'Practice Again',
} as const;
