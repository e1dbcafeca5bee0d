/** Word lists, search, topics and coaching sentences. */
export const vocabulary = {
  NO_TOPIC_SENTENCES: 'There are no sentences available for this topic.',
  TOPIC_SENTENCE: 'Topic Sentence',
  SEE_IT_LEARN_IT: {
    subtitle: 'Find more words you want to learn by using the search box below.',
    no_results: {
      error: 'No translations available.',
      description: 'Keep going! You can add your own translation for “%{term}”.',
    },
  },
  SETS_REMAINING: {
    one: '%{count} Set Remaining',
    other: '%{count} Sets Remaining',
  },
  MIXED_FREQUENCY_WORDS_TIP:
    "Here's a mix of high-frequency words that you might know and medium frequency words that you might not. Swipe the known words, tap the new ones!",
  TOOLTIP_SWIPE_WORD:
    '<span class="bold">Swipe a word</span> if you already know it or to skip learning it for now.',
  WORDROW_KNOW_IT: 'KNOW IT',
  WORDROW_SKIP_IT: 'SKIP IT',
  VOCAB_TAB: {
    SET_TITLE: 'Set %{level}',
    UNLOCK_INCOMPLETE_SETS_NOTIFICATION_MORE_SETS: {
      one: 'Complete a set to unlock more. There is %{count} more set available.',
      other: 'Complete a set to unlock more. There are %{count} more sets available.',
    },
    UNLOCK_INCOMPLETE_SETS_NOTIFICATION_NO_SETS:
      'Complete these remaining sets to unlock the next most frequently used words in your language.',
    MORE_AVAILABLE: {
      title: 'There are %{amount} more sets available.',
      subtitle: 'Complete a set to unlock more.',
    },
  },
  EXPLORE: {
    Header: 'Search Sentences',
    Title: 'FIND NEW WORDS AND \nSENTENCES TO LEARN',
    SearchPlaceholder: 'Start searching for words…',
    CompactHomeSearchPlaceholder: 'Search words you want to learn…',
    Searching: 'HOLD ON WHILE WE SEARCH FOR\nMATCHING TRANSLATIONS…',
    Error: 'SOMETHING WENT WRONG. PLEASE\nTRY YOUR SEARCH AGAIN.',
    no_results: {
      error: 'No search matches available.',
      description: 'Keep going! You can choose your own translation for “%{term}”.',
    },
    Result: {
      Sentences: {
        one: '1 SENTENCE',
        other: '%{count} SENTENCES',
      },
      RefineSearch: 'Please refine your search for better results.',
    },
  },
  LEARN_FROM_SENTENCE: 'Learn this word from a sentence',
  AVAILABLE_SENTENCES: 'Available sentences',
  AVAILABLE_TRANSLATIONS: 'Available translations',
  CHOOSE_A_TRANSLATION: 'Choose a Translation',
  CHOOSE_A_SENTENCE: 'Choose a sentence',
  FLASHCARDS_ALREADY_CREATED_FOR: 'Flashcards already created for:',
  QEL_BOOTCAMP_NEW_SENTENCE: 'New Sentence',
  QEL_BOOTCAMP_X_FLASHCARDS_CREATED_FOR_SENTENCE: '%{count} flashcards created for sentence',
  FLASHCARDS_CREATED_FOR_TOPIC_SENTENCE: 'Flashcards created',
  QEL_BOOTCAMP_HEADING: 'My Sentences',
  QEL_BOOTCAMP_NO_AVAILABLE_SENTENCES: 'No Sentences are available.',
  QEL_BOOTCAMP_NO_AVAILABLE_NEW_SENTENCES: 'No new sentences are available.',
  QEL_BOOTCAMP_NO_AVAILABLE_CREATED_SENTENCES:
    'No sentences are available for which you have created flashcards.',
  CUSTOM_TRANSLATION: {
    infoSection: {
      title: 'Add your own translation for "%{searchTerm}".',
      button: 'Create a custom flashcard',
      infoTipText: 'Create custom flashcards.',
    },
    modal: {
      dismissBtnText: 'Cancel',
      primaryBtnText: 'Add',
      textInputPlaceholder: 'Add a custom translation',
    },
  },
  MY_FLASHCARDS: {
    title: 'My Flashcards',
    infoTipText: 'Pronunciation flashcards do not appear here.',
    loading: 'Loading...',
    reachedEndMessage: 'You’ve reached the end of the list.',
    noWordsFoundMessage: 'You haven’t created any vocabulary or sentence flashcards yet :(',
    noWordsFoundButtonText: 'Create flashcards',
    welcomeNotificationMessageTitlePart1: 'Welcome to ',
    welcomeNotificationMessageTitlePart2: 'My Flashcards',
    welcomeNotificationMessageTitlePart3: '!',
    welcomeNotificationMessageBody:
      'Here you’ll find all the words you’re learning through vocabulary and sentence flashcards.',
    welcomeNotificationConfirmationButtonText: 'Got it!',
  },
  VOCAB_SET_CELEBRATION: {
    Title: {
      title1: 'Woohoo!',
      title2: 'Phenomenal work!',
      title3: 'Nice!',
      title4: 'On fire!',
      strongStart: 'It begins!',
      '10%': '10% complete!',
      '25%': '25% done!',
      '50%': 'Halfway already!',
      '75%': '75% done!',
      '90%': '90% through!',
      '1setLeft': '1 more set to go!',
      '100%': 'You did it!!',
    },
    Body: {
      title1: 'Another set down, way to go!',
      title2: "Every time you finish a set, you're building a stronger set of habits.",
      title3: "You're one step closer to mastering the most common words.",
      title4: 'Look at you, building up your foundations. ',
      strongStart: 'Bravo - you finished your first Vocab and Grammar set. Keep it up!',
      '10%': "This is a big milestone! You've really begun building a foundation for yourself!",
      '25%': "Huge! You're through 25% of the most common words in your language!",
      '50%': 'Aw yiss...you are officially halfway through and kicking all of the butts.',
      '75%': "Wow - really, really impressive. Keep it up and you'll be done in no time.",
      '90%': "Enjoy these last sets, there aren't too many left!",
      '1setLeft': 'Sooooo, sooooo close!!!',
      '100%': "Congratulations! You're done with the most common words in your language!",
    },
  },
  UNLOCK_HIGH_FREQUENCY_SET: 'Unlock High Frequency Set',
  UNLOCK_NEXT_SET: 'Unlock Next Set',
  SUPPORTED_TOPICS: {
    'dating-life': { title: 'Dating Life', subtitle: 'I am loving it' },
    restaurants: { title: 'Restaurants', subtitle: 'Learn how to order' },
    shopping: { title: 'Shopping', subtitle: 'Learn how to shop' },
    socializing: {
      title: 'Socializing',
      subtitle: 'Basic conversations in %{language} - learn how to hold simple conversations',
    },
    transport: { title: 'Transportation', subtitle: 'Learn how to say directions and more' },
  },
  WORD_LOOKUP: {
    cardTitle: 'Word Look Up',
  },
  NO_VOCAB_SETS: 'No additional vocabulary lists are available.',
  TRY_SEARCH_AGAIN: 'Please, try your search again.',
  LOADING_TRANSLATIONS: 'Hold on while we search for matching translations...',
} as const;
