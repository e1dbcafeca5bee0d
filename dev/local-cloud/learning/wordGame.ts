/*
 * Runs the daily word game in its two versions: the bot guesses from the learner's clues, or the
 * learner guesses from the bot's. The words follow from the date alone, so they are worked out
 * again at each call, while the store keeps one record a day with the clues given so far and the
 * games that ended. getGameOfTheDay hands out ids holding date and version, the clue functions
 * read the date back from them, and endGame closes the day for both versions. The leaderboard
 * counts wins from the same records.
 */
import type {
  BotGameState,
  BotGameVersion,
  BotGameWord,
  BotResponseContent,
  CompleteBotGameRequestPayload,
  GetNewBotGameResultV2Type,
  GetNewClueFromBotGameRequestPayload,
  PostNewClueToBotGameRequestPayload,
  PostNewClueToBotGameResultType,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import { HttpError } from '../http';
import type { ServiceContext } from '../serviceApi';
import { guessWord } from './guessWord';
import { createMedia } from './media';
import { type GameWord, getWordGameContent } from './wordGameContent';

/**
 * Also the step by which the choice moves on each day, so that neighbouring days offer different
 * words.
 */
const OFFERED_WORDS = 10;
const LAST_CLUE = 6;
const STORE = 'wordGames';

/**
 * One such record is kept for each date, under the date as its key.
 */
type DayOfGames = {
  isOver: boolean;
  /** Those that the learner ended or left, the day's only one unless plays were given back. */
  ended: { state: BotGameState; version: BotGameVersion; cluesUsed?: number; at: number }[];
  /** The game in which the learner gives clues, as far as it has come. */
  description?: { word?: string; clues: string[]; guessed: string[]; lastNumber: number };
};

/**
 * Shared by all days without a record, so it must be copied with a spread and never changed in
 * place.
 */
const NEW_DAY: DayOfGames = { isOver: false, ended: [] };
const ALREADY_PLAYED = "You've already played today's game.";

const toId = (date: string, version: BotGameVersion) => `${date}.${version}`;
/** A game that began before midnight is still that day's. */
const readId = (gameId: string) => {
  const [, date, version] = /^(\d{4}-\d\d-\d\d)\.(give_clues|get_clues)$/.exec(gameId) ?? [];
  // The pattern alone would let 2024-02-30 through, so the date itself is checked as well.
  if (!date || !DateTime.fromISO(date).isValid) throw new HttpError(404, 'There is no such game.');
  return { date, version: version as BotGameVersion };
};

/** The same words all day, and others on the next. */
const chooseWords = ({ langPairCode }: ServiceContext, date: string) => {
  const { clues, words } = getWordGameContent(langPairCode);
  // The number of the day since 1970, such as 19844 for 2024-05-01. Reading the date as UTC makes
  // it a whole number of days, whatever the zone of the machine.
  const day = Math.floor(DateTime.fromISO(date, { zone: 'utc' }).toSeconds() / 86_400);
  const keys = [...clues.keys()];
  // Goes round the words that have clues: with 30 of them, day 19844 takes index 14. Each key with
  // clues must also be among the words, or there is nothing to guess.
  const guessed = words.find(({ key }) => key === keys[day % keys.length])!;
  // The word to guess is taken out first, so that the other version of the game can't give it
  // away.
  const offered = words.filter((word) => word !== guessed);
  // With 95 words to offer, day 19844 starts at 198440 % 95 = 80 and takes 80 to 89; the next day
  // takes 90 to 94 and goes on from 0.
  const first = day * OFFERED_WORDS;
  return {
    guessed,
    offered: Array.from(
      { length: OFFERED_WORDS },
      (_, index) => offered[(first + index) % offered.length]!,
    ),
  };
};

export const getGameOfTheDay = (context: ServiceContext): GetNewBotGameResultV2Type => {
  const { langPairCode, link, now, store } = context;
  const date = now.toISODate();
  // Asking for the game changes nothing in the store, so it can be fetched again until a game of
  // the day has ended.
  const { guessed, offered } = chooseWords(context, date);
  if (store<DayOfGames>(STORE).get(date)?.isOver) return { errorMessage: ALREADY_PLAYED };

  const media = createMedia(link, langPairCode);
  const toRecord = ({ id, known, learn, picture }: GameWord): BotGameWord => ({
    audioUrl: media.speech(learn),
    images: [{ url: media.picture(picture).url }],
    knownWordText: known,
    learnWordText: learn,
    wordId: id,
  });
  return {
    getCluesVersion: { gameId: toId(date, 'get_clues'), word: toRecord(guessed) },
    giveCluesVersion: { gameId: toId(date, 'give_clues'), words: offered.map(toRecord) },
  };
};

/**
 * Takes a clue from the learner and returns the bot's guess. The bot is given all clues and its
 * own earlier guesses of this game, which is why they are stored between calls.
 */
export const answerClue = (
  { langPairCode, store }: ServiceContext,
  { clue, clueSequenceNum, gameId, wordId }: PostNewClueToBotGameRequestPayload,
): PostNewClueToBotGameResultType => {
  const { words } = getWordGameContent(langPairCode);
  const { date } = readId(gameId);
  const days = store<DayOfGames>(STORE);
  const day = days.get(date) ?? NEW_DAY;
  if (day.isOver) return { errorMessage: ALREADY_PLAYED };

  // After number 3, a clue numbered 4 goes on with the game; 1, or 3 once more, starts with empty
  // lists.
  const known = day.description;
  // Numbers only rise within a game: the learner has begun anew after the app was closed.
  const game =
    known && clueSequenceNum > known.lastNumber
      ? known
      : { clues: [], guessed: [], word: undefined };
  // Only the first clue names the word, and it may have been lost on the way.
  const word = wordId ? words.find(({ id }) => id === wordId)?.key : game.word;
  const clues = [...game.clues, clue];
  // The target is undefined if no clue so far has named a word that is known. From the sixth clue
  // on, the bot is told that it is the last.
  const guess = guessWord(langPairCode, {
    clues,
    guessed: game.guessed,
    target: word,
    isLast: clueSequenceNum >= LAST_CLUE,
  });
  const guessed = guess ? [...game.guessed, guess.key] : game.guessed;
  // Saved before the check for a guess, so a clue that meant nothing to the bot still counts for
  // the next one.
  days.set(date, { ...day, description: { word, clues, guessed, lastNumber: clueSequenceNum } });
  if (!guess) return { errorMessage: 'Nothing in this clue is known to the bot.' };
  return { response: { word: guess.learn, translation: guess.known } };
};

export const giveClue = (
  context: ServiceContext,
  { clueSequenceNum, gameId }: GetNewClueFromBotGameRequestPayload,
): { response: BotResponseContent } | { errorMessage: string } => {
  // The date is taken from the id and not from the clock, so a game carried past midnight keeps
  // its word.
  const { date } = readId(gameId);
  if (context.store<DayOfGames>(STORE).get(date)?.isOver) return { errorMessage: ALREADY_PLAYED };
  const { guessed } = chooseWords(context, date);
  // Clue numbers start at 1 and the list at 0. A number outside the list finds nothing and is
  // answered with status 400.
  const clue = getWordGameContent(context.langPairCode).clues.get(guessed.key)![
    clueSequenceNum - 1
  ];
  if (!clue) throw new HttpError(400, 'A game has six clues.');
  return { response: clue };
};

export const endGame = (
  { now, store }: ServiceContext,
  { cluesUsed, gameId, gameState }: CompleteBotGameRequestPayload,
) => {
  const { date, version } = readId(gameId);
  const days = store<DayOfGames>(STORE);
  const day = days.get(date) ?? NEW_DAY;
  // A game that never started doesn't use up the day, and a second report of the end is ignored,
  // so a win isn't counted twice.
  if (gameState === 'yet_to_start' || day.isOver) return;
  const ended = { state: gameState, version, cluesUsed, at: now.toMillis() };
  // The description is left out of the new record on purpose to be noted here: after plays are
  // given back, the next game starts without old clues.
  days.set(date, { isOver: true, ended: [...day.ended, ended] });
};

/** The games of today may be played again; what was won stays won. */
export const giveBackPlays = (context: ServiceContext, pairs: readonly string[]) => {
  const date = context.now.toISODate();
  for (const pair of pairs) {
    // The pairs may be other languages than the one of this context, so each record is fetched by
    // its pair.
    const days = context.cloud.learnerRecords<DayOfGames>(context.learner.id, pair, STORE);
    const day = days.get(date);
    // Only isOver is reset. The ended games stay in the record, and the leaderboard goes on
    // counting them.
    if (day) days.set(date, { ...day, isOver: false });
  }
};

/** Months begin and end there, wherever learners are. */
const LEADERBOARD_ZONE = 'America/Chicago';

type Entry = { userId: string; userName?: string; wins: number };

/** Few play on one machine, so most of the company is made up; one keeps the name private. */
const company: { userName?: string; winsADay: number }[] = [
  { userName: 'Marisol', winsADay: 0.9 },
  { userName: 'Kenji', winsADay: 0.75 },
  { userName: 'Odile', winsADay: 0.6 },
  { winsADay: 0.5 },
  { userName: 'Tomasz', winsADay: 0.4 },
  { userName: 'Amara', winsADay: 0.35 },
  { userName: 'Jonas', winsADay: 0.2 },
  { userName: 'Priya', winsADay: 0.1 },
];

/** Who has won games this month, the most first; among equals those who are really here. */
export const getWordGameLeaderboard = (
  { cloud, langPairCode, learner, now }: ServiceContext,
  limit: number,
) => {
  const today = now.setZone(LEADERBOARD_ZONE);
  // Both moments are compared in the leaderboard's zone; the same month of another year doesn't
  // match.
  const isOfThisMonth = (at: number) =>
    DateTime.fromMillis(at, { zone: LEADERBOARD_ZONE }).hasSame(today, 'month');
  const learners = cloud.accounts.all().map(({ id, firstName }): Entry => {
    const games = cloud.learnerRecords<DayOfGames>(id, langPairCode, STORE).all();
    // Goes through all stored days, as one day may hold several ended games after plays were given
    // back.
    const wins = games
      .flatMap(({ ended }) => ended)
      .filter(({ at, state }) => state === 'completed_guessed_right' && isOfThisMonth(at));
    return { userId: id, userName: firstName, wins: wins.length };
  });
  // The wins grow with the day of the month: on the 10th, 0.75 a day gives 7. On the 1st all of
  // them round down to 0, so the made-up players are missing then.
  const others = company.map(
    ({ userName, winsADay }, index): Entry => ({
      userId: `company-${index + 1}`,
      userName,
      wins: Math.floor(today.day * winsADay),
    }),
  );
  // The sort keeps the order of equals, so learners must come first in the list. Positions are
  // given before the limit is applied: with a limit of 5, a learner in eighth place is added after
  // the first five and still has position 8. Without a win there is no entry, not even for the
  // learner who asks.
  return [...learners, ...others]
    .filter(({ wins }) => wins > 0)
    .sort((left, right) => right.wins - left.wins)
    .map((entry, index) => ({ position: index + 1, ...entry }))
    .filter(({ position, userId }) => position <= limit || userId === learner.id);
};
