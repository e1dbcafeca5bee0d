/*
 * Turns a card of the content into the flat record that the app expects, with addresses for its
 * sound and pictures. Minimal pairs have a shape of their own and return early; the other types
 * share one set of fields, to which some add theirs.
 */
import type { AnyPremadeFlashcardDefinition } from '@tavrel/models';
import type { PronunciationSet } from './languageContent';
import type { Media } from './media';
import { stableId } from './stableId';

const toBold = (marked = '') => marked.replace(/\[([^\]]*)\]/, '<span class="bold">$1</span>');
/**
 * Like the bold form, it changes only the first pair of brackets: "[th]ink" becomes "_ink", one
 * underscore however many letters are hidden.
 */
const toGap = (marked = '') => marked.replace(/\[[^\]]*\]/, '_');

export const getPronunciationWordId = (word = '') => stableId('pronunciation', word);

/** A card of the pronunciation trainer as the app knows it. */
export const toPremadeDefinition = (
  card: PronunciationSet['cards'][number],
  set: Pick<PronunciationSet, 'id'>,
  media: Media,
): AnyPremadeFlashcardDefinition => {
  const shared = { id: card.id, order_in_set: card.order, set_id: set.id };
  const speak = (text: string | undefined) => (text ? media.speech(text) : undefined);
  if (card.type === 'MINIMAL_PAIR') {
    // The pair must have both its words, or this throws. Each is text, meaning, IPA and,
    // optionally, what the voice is given instead of the text.
    const [first, second] = card.words!;
    return {
      ...shared,
      type: 'MINIMAL_PAIR',
      word1_audio_url: media.speech(first![3] ?? first![0]),
      word1_ipa_txt: first![2],
      word1_known_txt: first![1],
      word1_txt: first![0],
      word2_audio_url: media.speech(second![3] ?? second![0]),
      word2_ipa_txt: second![2],
      word2_known_txt: second![1],
      word2_txt: second![0],
    };
  }
  const letter = {
    letter_audio_url: speak(card.letterSpoken ?? card.letter),
    letter_ipa_txt: card.letterIpa,
    letter_learn_txt: card.letter,
    letter_learn_txt_back: card.letterBack,
  };
  const strokes = card.letter && media.strokes(card.letter);
  // Fields that only some types have. A type that isn't listed adds nothing, as spreading
  // undefined has no effect.
  const byType: Record<string, object> = {
    ALPHABET: letter,
    MISSING_LETTER: letter,
    STROKE_ORDER: { ...letter, img_url_mnemonic: strokes },
    TONE: { extra_tone_word: card.toneWord, extra_tone_word_audio: speak(card.toneWord) },
  };
  return {
    ...shared,
    type: card.type,
    img_url: card.picture && media.picture(card.picture).url,
    notes: card.notes,
    tone_numbers: card.tones,
    word_audio_url: speak(card.spoken ?? card.word),
    word_ipa_txt: card.ipa,
    word_known_txt: card.known,
    word_learn_id: getPronunciationWordId(card.word),
    word_learn_txt: card.word,
    word_learn_txt_bold: card.marked && toBold(card.marked),
    word_learn_txt_missing: card.marked && toGap(card.marked),
    writing_form: card.writing,
    ...byType[card.type],
    // The content files are checked against the app's own schemas by a test.
  } as AnyPremadeFlashcardDefinition;
};
