/*
 * Decides which text stands for a word in an image search and runs that search. The word is first
 * swapped for a concrete one of its sentence if it is abstract, then its learnt text is searched,
 * then its known text if nothing was found. The same choice of word is exported, so that analytics
 * can name the term that was searched.
 */
import type { AnySentence, LanguagePairCode, SentenceWord, WordEntry } from '@tavrel/models';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import { isWordEntry } from '@tavrel/models/words';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/utils/languages';
import type { WordRecord } from '#/features/flashcards/panels/wordRecord';
import { runImageSearch } from '../imageSearch/imageSearchService';
import { containsJustLatin, removeDiacriticsFromHebrewText } from '../imageSearch/searchTexts';

/** Whatever a flashcard can teach with pictures. */
export type WordToPicture = WordEntry | SentenceWord | (WordRecord & { id: string });

type WordToSearch = { id: string; learn_txt: string; known_txt: string };

/**
 * The order matters: the two type guards come before the flags, which are read from whatever is
 * left. A record with both flags set counts as an extended word.
 */
export const getEntityType = (word: WordToPicture) => {
  if (isSentenceWord(word)) return 'sentence_word';
  if (isWordEntry(word)) return 'word_entry';
  const { is_extended_word, is_custom_translation } = word as WordRecord;
  if (is_extended_word) return 'extended_word';
  return is_custom_translation ? 'custom_translation' : 'word';
};

const toWordToSearch = (word: WordToPicture): WordToSearch =>
  isWordEntry(word)
    ? { id: word.id, learn_txt: word.text, known_txt: word.knownText }
    : (word as WordToSearch);

/** Nothing can be seen of an abstract word, so pictures are searched for another of its sentence. */
export const getWordToSearchFor = (word: WordToPicture, sentence?: AnySentence): WordToSearch => {
  const words = (sentence?.sentence_words ?? []) as readonly SentenceWord[];
  // Abstractness is read from the sentence's own entry with the same id, so without a sentence, or
  // for a word entry, the word itself is searched.
  const isAbstract = !isWordEntry(word) && words.find(({ id }) => id === word.id)?.abstract;
  // With an abstract word first and a concrete one second, the second is searched. If all are
  // abstract, find gives undefined and the word itself is used.
  return (isAbstract && words.find(({ abstract }) => !abstract)) || toWordToSearch(word);
};

/** Searches in the language that is learnt first, and in the known one when that gives nothing. */
export const searchImages = async ({
  count,
  langPairCode,
  sentence,
  targetFlashcardType,
  word,
}: {
  count: number;
  langPairCode: LanguagePairCode;
  sentence?: AnySentence;
  targetFlashcardType?: string;
  word: WordToPicture;
}) => {
  const { id, learn_txt, known_txt } = getWordToSearchFor(word, sentence);
  const learnLanguage = getLearnLanguage(langPairCode);
  const search = (textToSearch: string, languageCode: typeof learnLanguage) =>
    runImageSearch({
      id,
      langPairCode,
      languageCode,
      targetFlashcardType,
      targetNumberOfImages: count,
      textToSearch,
      type: getEntityType(word),
    });
  const searchInKnownLanguage = () => search(known_txt, getKnownLanguage(langPairCode));

  // A Chinese entry written in Latin letters alone skips the first search and goes straight to the
  // known language.
  if (learnLanguage === 'zh-CN' && containsJustLatin(learn_txt)) return searchInKnownLanguage();
  const found = await search(
    learnLanguage === 'he-IL' ? removeDiacriticsFromHebrewText(learn_txt) : learn_txt,
    learnLanguage,
  );
  // Just an empty result leads to the second search. A search that rejects goes to the caller as
  // it is.
  return found.length > 0 ? found : searchInKnownLanguage();
};
