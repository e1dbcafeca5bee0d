/*
 * Joins the course's words with tables to give the word game of one language pair its words with
 * their traits, a lookup from a token to traits, and the clues of each word. getWordGameContent is
 * the way in: it refuses pairs without the game, builds the three parts on the first call for a
 * pair and keeps them in `loaded` for the life of the process. If building throws, nothing is
 * kept, so the next call starts over.
 */
import {
  BotWordGameEnabledLanguages,
  getLearnLanguage,
  type LanguagePairCode,
} from '@tavrel/models';
import { HttpError } from '../http';
import { withoutAccents } from './findWords';
import { getContent } from './languageContent';
import type { CourseWord } from './loadWords';
import { merge, need, readTable } from './readTable';

/** A word that the bot can think of, and what it knows about it. */
export type GameWord = CourseWord & { traits: readonly string[] };

export type Clue = { word: string; translation: string };

const CLUES = ['clue1', 'clue2', 'clue3', 'clue4', 'clue5', 'clue6'] as const;

export const toTokens = (text: string) =>
  withoutAccents(text)
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

const loadWords = (pair: LanguagePairCode): GameWord[] => {
  const words = new Map(getContent(pair).words.map((word) => [word.key, word]));
  return readTable('wordTraits.tsv').map((row) => {
    const word = words.get(need(row, 'id'));
    if (!word) throw new Error(`${pair} lacks the word "${row.id}" of the word game`);
    return { ...word, traits: need(row, 'traits').split(' ') };
  });
};

/** By their words in English and in the language that is learnt; a star stands for any ending. */
const loadTraits = (pair: LanguagePairCode) => {
  // Several rows may name the same text, so a text gathers a list of traits and a later row
  // doesn't replace an earlier one.
  const traitsOf = new Map<string, string[]>();
  // "es-MX" gives the column "es", so the variants of a language share one.
  const language = getLearnLanguage(pair).slice(0, 2);
  for (const row of readTable('traits.tsv')) {
    for (const text of `${need(row, 'en')} ${need(row, language)}`.split(' ')) {
      traitsOf.set(text, [...(traitsOf.get(text) ?? []), need(row, 'trait')]);
    }
  }
  // The star is cut off here: "anim*" becomes "anim" and fits "animals". A trait reached by two
  // texts comes back twice.
  const beginnings = [...traitsOf]
    .filter(([text]) => text.endsWith('*'))
    .map(([text, traits]) => [text.slice(0, -1), traits] as const);
  return (token: string) => [
    ...(traitsOf.get(token) ?? []),
    ...beginnings.flatMap(([beginning, traits]) => (token.startsWith(beginning) ? traits : [])),
  ];
};

const loadClues = (pair: LanguagePairCode) => {
  const translations = new Map(readTable('clues.tsv').map((row) => [row.id, row]));
  return new Map(
    merge(pair, 'clues.tsv', 'id').map((row) => {
      const translated = translations.get(row.id) ?? {};
      const clues = CLUES.map(
        (name): Clue => ({ word: need(row, name), translation: need(translated, name) }),
      );
      return [need(row, 'id'), clues];
    }),
  );
};

const load = (pair: LanguagePairCode) => ({
  words: loadWords(pair),
  findTraits: loadTraits(pair),
  /** From vague to plain, by the word's key. */
  clues: loadClues(pair),
});

type WordGameContent = ReturnType<typeof load>;

const loaded = new Map<LanguagePairCode, WordGameContent>();

export const getWordGameContent = (pair: LanguagePairCode): WordGameContent => {
  if (!BotWordGameEnabledLanguages.includes(pair)) {
    throw new HttpError(404, 'There is no word game in this language.');
  }
  const content = loaded.get(pair) ?? load(pair);
  // Reached after a successful load, or to store the same object again.
  loaded.set(pair, content);
  return content;
};
