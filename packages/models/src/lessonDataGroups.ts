/*
 * Defines the activities that a lesson is made of. Each group pairs a fixed type with a list of
 * items, either teaching material or quizzes, and a union keyed on that type joins them all.
 * Parsing thus picks the group by its type first and then checks the items against that group's
 * schema alone.
 */
import { z } from 'zod';
import {
  GrammarRuleItemSchema,
  LetterSymbolAlphabetItemSchema,
  MinimalPairItemSchema,
  QuickChatItemSchema,
  SentenceItemSchema,
  StoryItemSchema,
  WordItemSchema,
} from './lessonItems';
import {
  QuizGrammarSchema,
  QuizLetterToSoundSchema,
  QuizMinimalPairSchema,
  QuizQuickChatSchema,
  QuizSentenceOrPhraseFillInTheBlankSchema,
  QuizSentenceOrPhraseListenAndBuildSchema,
  QuizSoundToLetterSchema,
  QuizStorySchema,
} from './lessonQuizzes';

/**
 * The generic Type keeps the name as a literal, such as 'teachVocab', instead of widening it to
 * string; the union and the narrowing of DataGroup depend on that. An empty item list passes.
 */
const dataGroup = <Type extends string, Item extends z.ZodTypeAny>(type: Type, item: Item) =>
  z.object({ items: z.array(item), type: z.literal(type) });

export const TeachStoryDataGroupSchema = dataGroup('teachStory', StoryItemSchema);
/**
 * The group is named 'quizStoryGroup' because 'quizStory' is already the type of the items inside
 * it.
 */
export const QuizStoryDataGroupSchema = dataGroup('quizStoryGroup', QuizStorySchema);
export const TeachQuickChatDataGroupSchema = dataGroup('teachQuickChat', QuickChatItemSchema);
export const QuizQuickChatDataGroupSchema = dataGroup('quizQuickChat', QuizQuickChatSchema);
export const TeachVocabDataGroupSchema = dataGroup('teachVocab', WordItemSchema);
/**
 * Holds plain words like the teaching group, not finished quizzes, so only the group type tells
 * the two apart.
 */
export const QuizVocabDataGroupSchema = dataGroup('quizVocab', WordItemSchema);
export const TeachLetterDataGroupSchema = dataGroup('teachLetter', LetterSymbolAlphabetItemSchema);
/**
 * The items carry a type of their own, so both directions of the letter quiz may be mixed in one
 * group.
 */
export const QuizLetterDataGroupSchema = dataGroup(
  'quizLetter',
  z.discriminatedUnion('type', [QuizLetterToSoundSchema, QuizSoundToLetterSchema]),
);
export const TeachSentenceOrPhraseDataGroupSchema = dataGroup(
  'teachSentenceOrPhrase',
  SentenceItemSchema,
);
/**
 * Here too each item is checked by its own type, and building and gap filling may alternate.
 */
export const QuizSentenceDataGroupSchema = dataGroup(
  'quizSentence',
  z.discriminatedUnion('type', [
    QuizSentenceOrPhraseListenAndBuildSchema,
    QuizSentenceOrPhraseFillInTheBlankSchema,
  ]),
);
export const TeachGrammarDataGroupSchema = dataGroup('teachGrammar', GrammarRuleItemSchema);
export const QuizGrammarDataGroupSchema = dataGroup('quizGrammar', QuizGrammarSchema);
export const TeachMinimalPairDataGroupSchema = dataGroup('teachMinimalPair', MinimalPairItemSchema);
export const QuizMinimalPairDataGroupSchema = dataGroup('quizMinimalPair', QuizMinimalPairSchema);

/** One activity of a lesson. */
export const DataGroupSchema = z.discriminatedUnion('type', [
  TeachStoryDataGroupSchema,
  QuizStoryDataGroupSchema,
  TeachQuickChatDataGroupSchema,
  QuizQuickChatDataGroupSchema,
  TeachVocabDataGroupSchema,
  QuizVocabDataGroupSchema,
  TeachLetterDataGroupSchema,
  QuizLetterDataGroupSchema,
  TeachSentenceOrPhraseDataGroupSchema,
  QuizSentenceDataGroupSchema,
  TeachGrammarDataGroupSchema,
  QuizGrammarDataGroupSchema,
  TeachMinimalPairDataGroupSchema,
  QuizMinimalPairDataGroupSchema,
]);
/**
 * Testing type narrows items as well: for 'teachStory' they are stories. A new group must be
 * listed in the union above, under a type not yet taken, to be part of this.
 */
export type DataGroup = z.infer<typeof DataGroupSchema>;
