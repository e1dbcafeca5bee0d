import type { LanguagePairCode } from '@tavrel/models';
import { withoutAccents } from './findWords';
import { type GameWord, getWordGameContent, toTokens } from './wordGameContent';

const NEGATIONS = new Set(
  'not no never without cannot don doesn isn can aren won nunca sin jamas ne n pas jamais sans non mai senza'.split(
    ' ',
  ),
);
/** "can't" comes apart like "can"; only the former denies. */
const NEGATED_BY_T = new Set(['don', 'doesn', 'isn', 'can', 'aren', 'won']);
/** How many words after it a "not" is about. */
const REACH = 4;
const CLAUSE_ENDS = /[.,;:!?¡¿]|\b(?:but|pero|mais|ma)\b/i;

const textsOf = ({ known, learn }: GameWord) => [known, learn].map(withoutAccents);

const namesOf = ({ known, knownPlural, learn, plural }: GameWord) =>
  [known, knownPlural, learn, plural?.replace(/^\S+ /, '')].flatMap((name) => {
    const tokens = toTokens(name ?? '');
    return tokens.length === 1 ? tokens : [];
  });

type Evidence = {
  /** What the clues say of the word: that it has a trait, or that it lacks it. */
  traits: Map<string, 1 | -1>;
  /** Who names a thing describes another one by it. */
  named: Set<GameWord>;
};

const readClues = (pair: LanguagePairCode, clues: readonly string[], target?: GameWord) => {
  const { findTraits, words } = getWordGameContent(pair);
  const evidence: Evidence = { traits: new Map(), named: new Set() };
  for (const clause of clues.flatMap((clue) => clue.split(CLAUSE_ENDS))) {
    let negatedUntil = -1;
    const tokens = toTokens(clause);
    for (const [index, token] of tokens.entries()) {
      if (NEGATIONS.has(token) && (!NEGATED_BY_T.has(token) || tokens[index + 1] === 't')) {
        negatedUntil = index + REACH;
        continue;
      }
      const named = words.filter((word) => namesOf(word).includes(token));
      // The word itself, without its accents perhaps, says nothing about it.
      if (target && named.includes(target)) continue;
      for (const word of named) evidence.named.add(word);
      const isDenied = index <= negatedUntil && named.length === 0;
      for (const trait of findTraits(token)) {
        if (isDenied) evidence.traits.set(trait, -1);
        else if (!evidence.traits.has(trait)) evidence.traits.set(trait, 1);
      }
    }
  }
  return evidence;
};

/** The fewer words have a trait, the more it tells. */
const weigh = (words: readonly GameWord[], trait: string) =>
  Math.log((words.length + 1) / words.filter(({ traits }) => traits.includes(trait)).length);

const EQUAL = 1e-9;

type Turn = {
  /** All clues of the game so far. */
  clues: readonly string[];
  /** The keys of what was guessed before. */
  guessed: readonly string[];
  /** The key of the word that is described, where it is known. */
  target?: string;
  isLast: boolean;
};

/**
 * Guesses what the clues describe, by their words alone. The word in question is found when they fit
 * it better than any other; as long as they fit others just as well, one of those is guessed. Clues
 * that say nothing the bot understands give no guess, only a shot in the dark at the end.
 */
export const guessWord = (
  pair: LanguagePairCode,
  { clues, guessed, target, isLast }: Turn,
): GameWord | undefined => {
  const { words } = getWordGameContent(pair);
  const described = words.find(({ key }) => key === target);
  const { named, traits } = readClues(pair, clues, described);
  if (traits.size === 0 && !isLast) return undefined;

  const score = (word: GameWord) =>
    [...traits].reduce(
      (sum, [trait, sign]) =>
        word.traits.includes(trait) ? sum + sign * weigh(words, trait) : sum,
      0,
    );
  /** "puente" would pass for "té". */
  const passesForTarget = (word: GameWord) =>
    described !== undefined &&
    word !== described &&
    textsOf(word).some((text) => textsOf(described).some((part) => text.includes(part)));
  const candidates = words
    .filter((word) => !named.has(word) && !guessed.includes(word.key) && !passesForTarget(word))
    .map((word) => ({ word, score: score(word) }))
    .sort((left, right) => right.score - left.score);
  const best = candidates.filter(({ score }) => score > candidates[0]!.score - EQUAL);
  return (best.find(({ word }) => word !== described) ?? best[0])?.word;
};
