/** The app says these in English everywhere. */
export const guidanceTexts = {
  imageSelector:
    'Make the most of your personalized flashcards with special image selection features such as advanced image search, drawing, and photos from your camera roll.',
  everydayTopics:
    'Prepare yourself for everyday situations with relevant questions, sentences, phrases, and more.',
  addYourOwnContent:
    "Want to learn ANYTHING you want? You're in the correct spot: simply search your term, or add your own translation, to create flashcards to review.",
  wordsAddAWord:
    'Once you search for a word you want to learn, pay special attention to the related images for each translation - the images will give you context about the translation so you learn and use the correct word.',
  wordsSet:
    'Most programs teach words in themes: you’ll learn colors today, numbers tomorrow, and professions the next day.  Unfortunately, this can cause serious long-term problems in your ability to remember similar words (i.e. you get your colors mixed up with each other!).\n\nOur method teaches you the most frequently used words first: why learn “niece” in the beginning when you’re going to need “mother” 4 times more often?  This will make the most of your time as you work to reach a conversational level of fluency.',
  languageProgressTracker:
    "Use the Tavrel Ombrin's powerful image-based flashcard method and SRS to boost your language learning journey while using other learning resources.\n\n Submit activities and time spent using outside resources during your language journey.",
  whyLogActivities:
    'So, why do this?\n\n As you make progress, this information will:\nhelp you track your overall language learning progress,\n test you on your submitted activity/time,\n create flashcards for these activity topics,\n show you meaningful reflection points in your journey, and more.',
};
