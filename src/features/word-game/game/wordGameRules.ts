import type { BotGameWord, BotResponseContent } from '@tavrel/models';

/** Clues in one game. */
export const GAME_CHANCES = 6;
export const ALLOWED_CLUE_LENGTH = 250;
export const ALLOWED_INPUT_WORD_LENGTH = 50;
/** Stands in for a guess when the first clue is asked for; the chat doesn't show it. */
export const GET_FIRST_CLUE_TEXT = 'Give me your first clue';

const SHORTEST_CLUE = 5;

/** In lower case and without accents. */
export const getNormalizedLowercaseString = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

/** A word may come without one of its texts, and every text contains the empty one. */
const names = (text: string, word: string) => word !== '' && text.includes(word);

const removeLeadingSlash = (text: string) => text.replace(/^[/\\]/, '');

type CheckedClue =
  { clueText: string; errorMessage?: undefined } | { errorMessage: string; clueText?: undefined };

/** Gives the clue to send, or why it can't be sent. */
export const preProcessUserClueInput = (
  clue: string,
  learnWordText: string,
  knownWordText: string,
): CheckedClue => {
  if (!clue) return { errorMessage: 'clue is empty' };
  const clueText = removeLeadingSlash(clue);
  const lowercaseClue = clueText.toLowerCase();
  if ([knownWordText, learnWordText].some((word) => names(lowercaseClue, word.toLowerCase()))) {
    return { errorMessage: 'Give clues without using the actual word.' };
  }
  if (clueText.length < SHORTEST_CLUE) {
    return {
      errorMessage: 'Add a bit more detail to your description, It will help us guess the word.',
    };
  }
  return { clueText };
};

/** Whether the bot has guessed the word, in either language. */
export const checkIfResponseContainsWordText = (
  { word, translation }: BotResponseContent,
  learnWordText: string,
  knownWordText: string,
): boolean =>
  [word, translation].some((guess) =>
    [learnWordText, knownWordText].some((text) =>
      names(getNormalizedLowercaseString(guess), getNormalizedLowercaseString(text)),
    ),
  );

/** Whether the learner has guessed the word; its accents may be left out, but not be wrong. */
export const checkIfGuessedWordText = (
  guessText: string,
  { learnWordText }: Pick<BotGameWord, 'learnWordText'>,
): boolean => {
  const guess = guessText.toLowerCase();
  return (
    names(guess, learnWordText.toLowerCase()) ||
    names(guess, getNormalizedLowercaseString(learnWordText))
  );
};

export const removeTrailingChars = (text: string): string => text.replace(/[,.?]+$/, '');

export const preProcessBotResponse = ({
  word,
  translation,
}: BotResponseContent): { response: BotResponseContent } => ({
  response: { translation: removeTrailingChars(translation), word: removeTrailingChars(word) },
});
