/*
 * Renames a looked-up entry's fields to those of a special word, with is_special_word set to
 * false; optional values pass through, undefined included.
 */
import type { Image, LookupWordEntry, SpecialWordWithImages } from '@tavrel/models';

export const lookupWordEntryToSpecialWord = (
  entry: LookupWordEntry & { images: Image[] },
): SpecialWordWithImages => ({
  audio_url: entry.audioUrl,
  id: entry.id,
  images: entry.images,
  ipa_txt: entry.ipaText,
  is_extended_word: entry.isExtendedWordEntry,
  is_special_word: false,
  known_txt: entry.knownText,
  learn_txt: entry.text,
  reading: entry.reading,
  word_learn_gender: entry.gender,
});
