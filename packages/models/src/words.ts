import { z } from 'zod';
import { ImageSchema } from './images';
import { plainGuard } from './plainGuard';
import { getTypeValidationFunction } from './typeValidation';

/** A learner's own translation of a word. */
export const CustomTranslationSchema = z.object({
  id: z.string(),
  known_txt: z.string(),
  learn_txt: z.string(),
});
export type CustomTranslation = z.infer<typeof CustomTranslationSchema>;

/** A dictionary word beyond the curated special words. */
export const ExtendedWordSchema = z.object({
  gender: z.string().optional(),
  id: z.string(),
  ipa_txt: z.string().optional(),
  known_txt: z.string(),
  learn_txt: z.string(),
  reading: z.string().optional(),
  word_type: z.string().optional(),
});
export type ExtendedWord = z.infer<typeof ExtendedWordSchema>;

const WordNotExistsSchema = z.object({ wordNotExists: z.literal(true) }).strict();
export type WordNotExists = z.infer<typeof WordNotExistsSchema>;
export const isWordNotExists = plainGuard(WordNotExistsSchema);

export const WordSchema = z.object({ id: z.string(), txt: z.string() });
export type Word = z.infer<typeof WordSchema>;

export const WordEntrySchema = z.object({
  id: z.string(),
  knownText: z.string(),
  text: z.string(),
});
export type WordEntry = z.infer<typeof WordEntrySchema>;
export const isWordEntry = plainGuard(WordEntrySchema);

export const WordEntryWithWordSchema = WordEntrySchema.extend({ word: WordSchema });
export type WordEntryWithWord = z.infer<typeof WordEntryWithWordSchema>;
export const isWordEntryWithWord = getTypeValidationFunction(WordEntryWithWordSchema);

const LookupWordEntrySchema = WordEntrySchema.extend({
  audioUrl: z.string().optional(),
  gender: z.string().optional(),
  hasFlashcard: z.boolean(),
  ipaText: z.string().optional(),
  isExtendedWordEntry: z.boolean(),
  reading: z.string().optional(),
});
export type LookupWordEntry = z.infer<typeof LookupWordEntrySchema>;
export const isLookupWordEntry = plainGuard(LookupWordEntrySchema);

/** A word as it stands in sentences, for choosing one of them. */
export const SearchWordSchema = z.object({
  /** That of its dictionary form. */
  id: z.string(),
  known_word_id: z.string().optional(),
  /** In the language of the search; what was typed is its beginning. */
  display_txt: z.string(),
  /** In the other language of the pair. */
  translation_txt: z.string(),
  no_of_sentences: z.number(),
  sentence_word_reading: z.string().optional(),
  special_word_reading: z.string().optional(),
});
export type SearchWord = z.infer<typeof SearchWordSchema>;

/**
 * A curated word with its articles, forms and gender. Flashcards have these fields under names of their
 * own: a new one is shown in reviews only once `WordFlashcardAttributesSchema` has it and the service
 * fills it in there.
 */
export const SpecialWordSchema = z.object({
  audio_url: z.string().optional(),
  id: z.string(),
  ipa_txt: z.string().optional(),
  is_custom_translation: z.boolean().optional(),
  is_extended_word: z.boolean().optional(),
  is_special_word: z.boolean().optional(),
  known_txt: z.string(),
  learn_txt_diacritics: z.string().optional(),
  plural_article: z.string().optional(),
  plural_article_word_known_txt: z.string().optional(),
  plural_article_word_learn_txt: z.string().optional(),
  plural_word_learn_txt: z.string().optional(),
  reading: z.string().optional(),
  singular_article: z.string().optional(),
  singular_article_word_known_txt: z.string().optional(),
  singular_article_word_learn_txt: z.string().optional(),
  singular_word_learn_txt: z.string().optional(),
  word_learn_gender: z.string().optional(),
  learn_txt: z.string(),
});
export type SpecialWord = z.infer<typeof SpecialWordSchema>;
export const isSpecialWord = getTypeValidationFunction(SpecialWordSchema);

export const SpecialWordWithImagesSchema = SpecialWordSchema.extend({
  images: z.array(ImageSchema),
});
export type SpecialWordWithImages = z.infer<typeof SpecialWordWithImagesSchema>;
export const isSpecialWordWithImages = getTypeValidationFunction(SpecialWordWithImagesSchema);

/** A special word that stands for a letter of the alphabet. */
const AlphabetWordSchema = SpecialWordSchema.and(
  z.object({
    letter_audio_url: z.string(),
    letter_ipa_txt: z.string(),
    letter_learn_txt: z.string(),
    notes: z.string().optional(),
  }),
);
export type AlphabetWord = z.infer<typeof AlphabetWordSchema>;
export const isAlphabetWord = plainGuard(AlphabetWordSchema);
