/*
 * Gathers the word game's server calls and maps the game's own names to those of the payload, such
 * as clueText to `clue` and guessText to `userResponse`. Failures of the requests are left to the
 * caller, except when the end of a game is reported: that one is logged and goes no further.
 */
import type { BotGameState, LanguagePairCode } from '@tavrel/models';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';

type ForPair = { langPairCode: LanguagePairCode };

export const fetchNewGameDataProcedure = ({ langPairCode }: ForPair) =>
  invokeInServer('getNewBotGameV2', { params: { langPairCode } });

type NewClue = ForPair & {
  clueText: string;
  gameId: string;
  /**
   * Counts from 1; the game machines also use it to tell whether a failure was the last one
   * allowed.
   */
  clueSequenceNum: number;
  /**
   * The three fields of the word are filled for the first clue only and stay undefined after it.
   */
  knownWordText?: string;
  learnWordText?: string;
  wordId?: string;
};

export const postClueToBotGameProcedure = ({
  langPairCode,
  clueText,
  gameId,
  clueSequenceNum,
  knownWordText,
  learnWordText,
  wordId,
}: NewClue) =>
  invokeInServer('postNewClueToBotGame', {
    params: {
      langPairCode,
      payload: {
        clue: clueText,
        clueSequenceNum,
        gameId,
        knownWordText,
        learnWordText,
        wordId,
      },
    },
  });

/**
 * For the first clue there is no guess yet, so guessText carries the fixed request for a clue
 * instead.
 */
type NewGuess = ForPair & { guessText: string; gameId: string; clueSequenceNum: number };

export const getNewClueFromBotGameProcedure = ({
  langPairCode,
  guessText,
  gameId,
  clueSequenceNum,
}: NewGuess) =>
  invokeInServer('getNewClueForBotGame', {
    params: { langPairCode, payload: { clueSequenceNum, gameId, userResponse: guessText } },
  });

/**
 * cluesUsed is missing when the game was left before any clue was counted.
 */
type FinishedGame = ForPair & { gameId: string; cluesUsed?: number; gameState: BotGameState };

/** The learner is on the way home already, so a failure is of no interest to anybody. */
export const completeBotGameProcedure = async ({
  langPairCode,
  gameId,
  cluesUsed,
  gameState,
}: FinishedGame): Promise<void> => {
  // The await matters: without it a rejection would slip past this catch, and callers don't wait
  // for the promise.
  try {
    await invokeInServer('completeBotGame', {
      params: { langPairCode, payload: { cluesUsed, gameId, gameState } },
    });
  } catch (error) {
    logFailure('The end of the game was not reported', error);
  }
};

export const resetGamePlaysProcedure = () => invokeInServer('resetGamePlays', {});
