/*
 * Defines the quiz questions of a lesson. Each one embeds the teaching item it asks about and adds
 * a literal type, by which unions can pick the right schema. The vocabulary quizzes have a union
 * of their own here, and the others are exported one by one for use in larger schemas.
 */
import { z } from 'zod';
import {
  LetterSymbolAlphabetItemSchema,
  MinimalPairItemSchema,
  QuickChatItemSchema,
  SentenceItemSchema,
  StoryItemSchema,
  WordItemSchema,
} from './lessonItems';

/**
 * The right answer is kept apart from the wrong ones, so the options have to be put together and
 * mixed before they are shown. otherWords may be empty.
 */
export const QuizVocabItemGuessFromAudioSchema = z.object({
  otherWords: z.array(WordItemSchema),
  type: z.literal('guessFromAudio'),
  word: WordItemSchema,
});
export type QuizVocabItemGuessFromAudio = z.infer<typeof QuizVocabItemGuessFromAudioSchema>;

/**
 * No word is singled out, since each has to be matched with its own image.
 */
export const QuizVocabItemMatchWordToImageSchema = z.object({
  type: z.literal('matchWordToImage'),
  words: z.array(WordItemSchema),
});
export type QuizVocabItemMatchWordToImage = z.infer<typeof QuizVocabItemMatchWordToImageSchema>;

export const QuizVocabItemSortWordPartsSchema = z.object({
  type: z.literal('sortWordParts'),
  word: WordItemSchema,
});
export type QuizVocabItemSortWordParts = z.infer<typeof QuizVocabItemSortWordPartsSchema>;

/**
 * Takes exactly one wrong word, unlike the audio quiz with its list.
 */
export const QuizVocabItemGuessWordFromMultipleImagesSchema = z.object({
  otherWord: WordItemSchema,
  type: z.literal('guessWordFromMultipleImages'),
  word: WordItemSchema,
});
export type QuizVocabItemGuessWordFromMultipleImages = z.infer<
  typeof QuizVocabItemGuessWordFromMultipleImagesSchema
>;

/**
 * Stands outside QuizVocabSchema, so a value of type 'testWordPronunciation' fails there and must
 * be checked with this schema.
 */
export const QuizVocabItemTestPronunciationSchema = z.object({
  type: z.literal('testWordPronunciation'),
  word: WordItemSchema,
});
export type QuizVocabItemTestPronunciation = z.infer<typeof QuizVocabItemTestPronunciationSchema>;

/** The quizzes that the player builds from a group's words. */
export const QuizVocabSchema = z.discriminatedUnion('type', [
  QuizVocabItemGuessFromAudioSchema,
  QuizVocabItemMatchWordToImageSchema,
  QuizVocabItemSortWordPartsSchema,
  QuizVocabItemGuessWordFromMultipleImagesSchema,
]);
/**
 * Checking type narrows this: 'matchWordToImage' has words, while the other three have a single
 * word.
 */
export type QuizVocab = z.infer<typeof QuizVocabSchema>;

/**
 * The wrong options are bare strings because the learner hears one sound and chooses among written
 * symbols. The number in the field name is not enforced; the array takes any length.
 */
export const QuizSoundToLetterSchema = z.object({
  symbol: LetterSymbolAlphabetItemSchema,
  twoOtherSimilarSoundingLettersOrSymbols: z.array(z.string()),
  type: z.literal('guessLetterFromSound'),
});
export type QuizSoundToLetter = z.infer<typeof QuizSoundToLetterSchema>;

/**
 * The reverse direction needs whole letter items as wrong options, since each choice must bring
 * its own audio.
 */
export const QuizLetterToSoundSchema = z.object({
  symbol: LetterSymbolAlphabetItemSchema,
  twoOtherSimilarSoundingLettersOrSymbols: z.array(LetterSymbolAlphabetItemSchema),
  type: z.literal('guessSoundFromLetterText'),
});
export type QuizLetterToSound = z.infer<typeof QuizLetterToSoundSchema>;

/**
 * Needs nothing beyond the sentence item, which already has both the audio and the text to build.
 */
export const QuizSentenceOrPhraseListenAndBuildSchema = z.object({
  sentence: SentenceItemSchema,
  type: z.literal('listenSoundAndBuildSentence'),
});
export type QuizSentenceOrPhraseListenAndBuild = z.infer<
  typeof QuizSentenceOrPhraseListenAndBuildSchema
>;

/**
 * The gapped text comes next to the full sentence; the removed word has no field of its own.
 */
export const QuizSentenceOrPhraseFillInTheBlankSchema = z.object({
  completionHintForRedactedWord: z.string(),
  sentence: SentenceItemSchema,
  sentenceWithRedactedWordForQuiz: z.string(),
  type: z.literal('fillInTheBlankSentence'),
});
export type QuizSentenceOrPhraseFillInTheBlank = z.infer<
  typeof QuizSentenceOrPhraseFillInTheBlankSchema
>;

/**
 * Has no sentence item inside, so the translation is given here and there is neither audio nor the
 * full sentence.
 */
export const QuizGrammarSchema = z.object({
  grammarQuestion: z.object({
    completionHintForRedactedWord: z.string(),
    promptLearnerToQuizOnTheRedactedWord: z.string(),
    sentenceWithRedactedWordForQuiz: z.string(),
    translation: z.string(),
  }),
  type: z.literal('chooseCorrectGrammar'),
});
export type QuizGrammar = z.infer<typeof QuizGrammarSchema>;

/**
 * Holds both words but not which of them is played, so that choice is made outside this data.
 */
export const QuizMinimalPairSchema = z.object({
  pair: MinimalPairItemSchema,
  type: z.literal('chooseWhichSoundYouHeard'),
});
export type QuizMinimalPair = z.infer<typeof QuizMinimalPairSchema>;

/**
 * The gaps and hints are already in each line of the conversation, so the item is enough.
 */
export const QuizQuickChatSchema = z.object({
  item: QuickChatItemSchema,
  type: z.literal('completeConversation'),
});
export type QuizQuickChat = z.infer<typeof QuizQuickChatSchema>;

/**
 * The questions come from the story item. This type marks a single quiz; the group around it is
 * called 'quizStoryGroup'.
 */
export const QuizStorySchema = z.object({
  item: StoryItemSchema,
  type: z.literal('quizStory'),
});
export type QuizStory = z.infer<typeof QuizStorySchema>;
