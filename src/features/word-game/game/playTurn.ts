/*
 * Carries out one exchange with the server for either version of the game and turns the outcome
 * into an event for the machine. Both functions read their input from the machine's context, check
 * the reply with readAnswer and pass the result to `send`. A failed call and an unusable reply end
 * in the same catch, where the clue's number decides between an error that can be recovered from
 * and the end of the game.
 */
import type { BotResponseContent, PostNewClueToBotGameResultType } from '@tavrel/models';
import { isBotResponseContent } from '@tavrel/models/wordGame';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import type { BotWordGameContext } from './botWordGameContext';
import { getNewClueFromBotGameProcedure, postClueToBotGameProcedure } from './wordGameRequests';
import { GAME_CHANCES, preProcessBotResponse } from './wordGameRules';

/**
 * Measured after trimming: " a " counts as 1 and is refused, "ox" passes.
 */
const SHORTEST_WORD = 2;

const readAnswer = ({
  errorMessage,
  response,
}: PostNewClueToBotGameResultType): BotResponseContent => {
  // Checked first, so a reply with an error message fails even if it also brings a usable
  // response.
  if (errorMessage) throw new Error(errorMessage);
  if (!isBotResponseContent(response) || response.word.trim().length < SHORTEST_WORD) {
    throw new Error('Unexpected response');
  }
  return response;
};

/** What went wrong with the last clue ends the game. */
const toErrorEvent = <Type extends string>(
  error: unknown,
  clueSequenceNum: number,
  type: Type,
) => ({
  type: clueSequenceNum >= GAME_CHANCES ? ('GAME_ERROR_OCCURRED' as const) : type,
  errorMessage: getErrorMessage(error),
});

/** Sends the learner's clue to the bot and its guess to the machine. */
export const processClue = async ({
  cluesPosted,
  gameId,
  langPairCode,
  lastClue,
  send,
  word,
}: BotWordGameContext): Promise<void> => {
  if (!send) throw new Error('send not set');
  // A count of 0 stops here too, so the machine has to count the clue and store it before this
  // runs.
  if (!cluesPosted || !lastClue || !langPairCode || !gameId) return;
  // For later clues this is false, and spreading false into the request adds nothing.
  const wordOfFirstClue = cluesPosted === 1 &&
    word && {
      knownWordText: word.knownWordText,
      learnWordText: word.learnWordText,
      wordId: word.wordId,
    };
  try {
    const answer = await postClueToBotGameProcedure({
      clueSequenceNum: cluesPosted,
      clueText: lastClue,
      gameId,
      langPairCode,
      ...wordOfFirstClue,
    });
    // Stays inside the try, so that what readAnswer throws becomes an error event too.
    send({ type: 'PROCESSED_CLUE', ...preProcessBotResponse(readAnswer(answer)) });
  } catch (error) {
    send(toErrorEvent(error, cluesPosted, 'PROCESSED_CLUE_WITH_ERROR'));
  }
};

/** Sends the learner's guess to the bot and its next clue to the machine. */
export const getNewClueFromBotGame = async ({
  cluesGiven = 0,
  gameId,
  langPairCode,
  lastGuess,
  send,
}: BotWordGameContext): Promise<void> => {
  if (!send) throw new Error('send not set');
  if (!lastGuess || !langPairCode || !gameId) return;
  // cluesGiven covers only clues that have come, so a retry asks for the same number: with 1
  // given, it is clue 2 until that one arrives.
  const clueSequenceNum = cluesGiven + 1;
  try {
    const answer = await getNewClueFromBotGameProcedure({
      clueSequenceNum,
      gameId,
      guessText: lastGuess,
      langPairCode,
    });
    send({ type: 'FETCHED_NEW_CLUE', response: readAnswer(answer) });
  } catch (error) {
    send(toErrorEvent(error, clueSequenceNum, 'NEW_CLUE_FETCH_ERRORED'));
  }
};
