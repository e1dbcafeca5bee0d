/*
 * Sets out the content fields of each premade flashcard kind, all extending one base that holds
 * the set, the position in it and the type. Every form narrows `type` to its own kind, which is
 * what lets definitions and flashcards be joined into discriminated unions. Missing-letter forms
 * derive from alphabet forms and tone forms from pronounce forms, so an edit to the source also
 * reaches the derived form.
 */
import { z } from 'zod';
import {
  AlphabetFlashcardTypeSchema,
  AnyPremadeFlashcardTypeSchema,
  MinimalPairFlashcardTypeSchema,
  MissingLetterFlashcardTypeSchema,
  PronounceFlashcardTypeSchema,
  SpellingFlashcardTypeSchema,
  StrokeOrderFlashcardTypeSchema,
  ToneFlashcardTypeSchema,
  WordStressFlashcardTypeSchema,
} from './flashcardTypes';

/**
 * Accepts the type of any premade kind and checks only the shared fields; passing it says nothing
 * about the content a particular kind needs.
 */
export const BasePremadeFlashcardDefinitionSchema = z.object({
  order_in_set: z.number(),
  set_id: z.number(),
  type: AnyPremadeFlashcardTypeSchema,
});

// What each kind teaches; definitions and flashcards add their own ids and state.
export const AlphabetFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: AlphabetFlashcardTypeSchema,
  img_url: z.string().optional(),
  img_url_handwriting: z.string().optional(),
  img_url_mnemonic: z.string().optional(),
  letter_audio_url: z.string().optional(),
  letter_ipa_txt: z.string().optional(),
  letter_learn_txt: z.string(),
  letter_learn_txt_back: z.string().optional(),
  notes: z.string().optional(),
  word_audio_url: z.string(),
  word_gender: z.string().optional(),
  word_ipa_txt: z.string(),
  word_known_txt: z.string(),
  word_learn_id: z.string(),
  word_learn_missing_letter_img: z.string().optional(),
  word_learn_txt: z.string(),
  word_learn_txt_bold: z.string().optional(),
  word_learn_txt_bold_img: z.string().optional(),
  word_learn_txt_extra: z.string().optional(),
  word_learn_txt_missing: z.string().optional(),
  writing_form: z.string().optional(),
});

/**
 * Everything else is inherited from the alphabet form, including its optional fields:
 * `word_learn_txt_missing` may be absent even here.
 */
export const MissingLetterFormSchema = AlphabetFormSchema.omit({
  word_learn_txt_extra: true,
}).extend({ type: MissingLetterFlashcardTypeSchema });

/**
 * The union for `tone_numbers` converts nothing: 3 stays a number and '3' stays a string, so
 * readers have to handle both.
 */
export const PronounceFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: PronounceFlashcardTypeSchema,
  extra_tone_word: z.string().optional(),
  extra_tone_word_audio: z.string().optional(),
  gender: z.string().optional(),
  img_url: z.string().optional(),
  notes: z.string().optional(),
  tone_numbers: z.union([z.string(), z.number()]).optional(),
  word_audio_url: z.string(),
  word_gender: z.string().optional(),
  word_ipa_txt: z.string(),
  word_known_txt: z.string(),
  word_learn_id: z.string(),
  word_learn_txt: z.string(),
  word_learn_txt_extra: z.string().optional(),
  writing_form: z.string().optional(),
});

/**
 * A later `extend` replaces a field of the same name, so the image that is optional for pronounce
 * cards becomes required here.
 */
export const ToneFormSchema = PronounceFormSchema.extend({
  type: ToneFlashcardTypeSchema,
  img_url: z.string(),
});

/**
 * Declares no image, so parsing a spelling card that carries `img_url` drops that key from the
 * output.
 */
export const SpellingFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: SpellingFlashcardTypeSchema,
  include_tones_instruction: z.string().optional(),
  notes: z.string().optional(),
  word_audio_url: z.string(),
  word_ipa_txt: z.string(),
  word_known_txt: z.string(),
  word_learn_id: z.string(),
  word_learn_txt: z.string(),
  writing_form: z.string().optional(),
});

/**
 * The bold and missing-letter texts are required here, though optional in the alphabet form, so
 * the two can't be exchanged even where their field names agree.
 */
export const StrokeOrderFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: StrokeOrderFlashcardTypeSchema,
  img_url: z.string(),
  img_url_mnemonic: z.string().optional(),
  letter_audio_url: z.string().optional(),
  letter_ipa_txt: z.string().optional(),
  letter_learn_txt: z.string(),
  notes: z.string().optional(),
  word_audio_url: z.string(),
  word_ipa_txt: z.string(),
  word_known_txt: z.string(),
  word_learn_id: z.string(),
  word_learn_txt: z.string(),
  word_learn_txt_bold: z.string(),
  word_learn_txt_missing: z.string(),
  writing_form: z.string().optional(),
});

/**
 * `notes` is required for this kind alone; in the other forms that have it, it may be missing.
 */
export const WordStressFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: WordStressFlashcardTypeSchema,
  img_url: z.string().optional(),
  notes: z.string(),
  word_audio_url: z.string(),
  word_ipa_txt: z.string(),
  word_known_txt: z.string(),
  word_learn_id: z.string(),
  word_learn_txt: z.string(),
  word_learn_txt_bold: z.string(),
  writing_form: z.string().optional(),
});

/**
 * Has two numbered words and none of the single-word fields such as `word_learn_txt` that all the
 * other forms share. Code that reads those fields must exclude this kind first.
 */
export const MinimalPairFormSchema = BasePremadeFlashcardDefinitionSchema.extend({
  type: MinimalPairFlashcardTypeSchema,
  word1_audio_url: z.string(),
  word1_ipa_txt: z.string(),
  word1_known_txt: z.string(),
  word1_txt: z.string(),
  word2_audio_url: z.string(),
  word2_ipa_txt: z.string(),
  word2_known_txt: z.string(),
  word2_txt: z.string(),
});
