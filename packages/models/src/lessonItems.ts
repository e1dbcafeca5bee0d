/*
 * Describes the teaching material of lessons: letters, words, sentences, grammar rules, minimal
 * pairs, chats and stories. Letters and words are assembled from shared field sets, where a later
 * merge or extend overrides an earlier field of the same name; the others are written out in full.
 * Relations between fields, such as an answer and its options, are not checked.
 */
import { z } from 'zod';

/**
 * One schema instance shared by all lists of text; an empty list passes.
 */
const texts = z.array(z.string());

export const LearningAidsSchema = z.object({
  culturalUsageNotes: texts.optional(),
  ipa: z.string().optional(),
  phoneticSpelling: z.string().optional(),
  pronunciationHelpNotes: texts.optional(),
  romanizedTransliteration: z.string().optional(),
});

/** Media fields of lessons hold paths; the player puts the media address in front. */
export const CommonFieldsSchema = z.object({
  audioUrl: z.string(),
  images: texts,
  translation: z.string().optional(),
});

/**
 * The order matters: the aids bring an optional phoneticSpelling, and the extend after them makes
 * it required. With the extend placed before the merge, the field would be optional again.
 */
export const LetterSymbolAlphabetItemSchema = z
  .object({
    audioUrl: z.string(),
    exampleWords: z.array(
      z.object({ audioUrl: z.string(), translation: z.string(), word: z.string() }),
    ),
    symbol: z.string(),
  })
  .merge(LearningAidsSchema)
  .extend({ phoneticSpelling: z.string() });
export type LetterSymbolAlphabetItem = z.infer<typeof LetterSymbolAlphabetItemSchema>;

/**
 * The common fields leave translation optional and the extend makes it required. The aids may be
 * merged afterwards because they have no translation that could undo this; a word's
 * phoneticSpelling stays optional.
 */
export const WordItemSchema = z
  .object({
    exampleSentences: z.array(z.object({ sentence: z.string(), translation: z.string() })),
    word: z.string(),
  })
  .merge(CommonFieldsSchema)
  .extend({ translation: z.string() })
  .merge(LearningAidsSchema);
export type WordItem = z.infer<typeof WordItemSchema>;

/**
 * Apart from culturalUsageNotes every field is required, though images may be an empty list.
 */
export const SentenceItemSchema = z.object({
  audioUrl: z.string(),
  contextOfWhenThisSentenceCanBeUsed: z.string(),
  culturalUsageNotes: texts.optional(),
  images: texts,
  sentence: z.string(),
  sentenceGrammarExplanationInMarkdownFormat: z.string(),
  translation: z.string(),
});
export type SentenceItem = z.infer<typeof SentenceItemSchema>;

/**
 * Each example has its own audio and comes without images. The highlighted sentence is Markdown,
 * so it has to be rendered before it is shown.
 */
export const GrammarRuleItemSchema = z.object({
  exampleSentencesUsingThisGrammarRule: z.array(
    z.object({
      audioUrl: z.string(),
      contextOfWhenThisSentenceCanBeUsed: z.string(),
      explainHowThisSentenceIsUsingTheGrammarRuleInMarkdownFormat: z.string(),
      sentenceTextInMarkdownFormatHighlightingGrammar: z.string(),
      translation: z.string(),
    }),
  ),
  grammarRuleAndExplanationInMarkdownFormat: z.string(),
});
export type GrammarRuleItem = z.infer<typeof GrammarRuleItemSchema>;

/**
 * Unlike in the learning aids, ipa, phoneticSpelling and romanizedTransliteration are required
 * here, so both halves of a pair can be compared field by field.
 */
export const MinimalPairItemDataSchema = z.object({
  audioUrl: z.string(),
  ipa: z.string(),
  phonemicBreakdown: z.string(),
  phoneticSpelling: z.string(),
  romanizedTransliteration: z.string(),
  translation: z.string(),
  word: z.string(),
});
export type MinimalPairItemData = z.infer<typeof MinimalPairItemDataSchema>;

/**
 * The tuple takes exactly two words; one or three are refused, so reading pair[0] and pair[1]
 * needs no check.
 */
export const MinimalPairItemSchema = z.object({
  explanationOfDifferentiationInSoundsInMarkdownFormat: z.string(),
  pair: z.tuple([MinimalPairItemDataSchema, MinimalPairItemDataSchema]),
  tipsOnPronunciationOfEachInMarkdownFormat: z.string(),
});
export type MinimalPairItem = z.infer<typeof MinimalPairItemSchema>;

/**
 * Each line carries its full text and a second version with a gap, so the same item serves for
 * teaching and for the quiz.
 */
export const QuickChatItemSchema = z.object({
  contextOfConversationInMarkdownFormat: z.string(),
  conversation: z.array(
    z.object({
      audioUrl: z.string(),
      completionHintForRedactedWord: z.string(),
      explanationOfGrammarRulesInMarkdownFormat: z.string(),
      sentenceText: z.string(),
      sentenceTextWithRedactedWordForQuiz: z.string(),
      speakerName: z.string(),
      translation: z.string(),
    }),
  ),
});
export type QuickChatItem = z.infer<typeof QuickChatItemSchema>;

/**
 * The questions travel with the story, which lets the story quiz reuse this item as it is.
 * correctAnswer holds the answer's text, not its index, so it has to be compared with the options
 * as a string.
 */
export const StoryItemSchema = z.object({
  howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat: z.string(),
  story: z.array(
    z.object({
      audioUrl: z.string(),
      contextNotesInMarkdownFormat: z.string(),
      pronunciationGuidanceNotesInMarkdownFormat: z.string(),
      sentence: z.string(),
      sentenceStructureGrammarExplanationInMarkdownFormat: z.string(),
      translation: z.string(),
    }),
  ),
  thisStoryReadingComprehensionQuizQuestions: z.array(
    z.object({
      answerOptions: texts,
      correctAnswer: z.string(),
      multipleChoiceQuestion: z.string(),
      multipleChoiceQuestionTranslation: z.string(),
    }),
  ),
  title: z.string(),
  titleTranslation: z.string(),
});
export type StoryItem = z.infer<typeof StoryItemSchema>;
