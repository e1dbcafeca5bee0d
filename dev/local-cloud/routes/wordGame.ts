/*
 * Connects the routes of the word game to the functions that play it. Each move is a POST whose
 * body is checked before the game sees it; the game of the day and the leaderboard are plain
 * reads.
 */
import {
  isCompleteBotGameRequestPayload,
  isGetNewClueFromBotGameRequestPayload,
  isPostNewClueToBotGameRequestPayload,
  languagePairCodes,
  PATH,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import {
  answerClue,
  endGame,
  getGameOfTheDay,
  getWordGameLeaderboard,
  giveBackPlays,
  giveClue,
} from '../learning/wordGame';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const LeaderboardSchema = z.object({ limit: z.coerce.number().int().min(1) });

/**
 * The guard and the answering function share the type Body, so a route that pairs the wrong two
 * doesn't compile.
 */
const post = <Body>(
  path: string,
  isBody: (body: unknown) => body is Body,
  answer: (context: ServiceContext, body: Body) => unknown,
): ServiceRoute => ({
  method: 'POST',
  path: PATH.LANGUAGE_PREFIX + path,
  handler: (context) => {
    // The guards only say yes or no, so the error can't name the bad field as a schema's would.
    if (!isBody(context.body)) throw new HttpError(400, 'The game cannot read this.');
    return answer(context, context.body);
  },
});

/** The day's word game, and who wins it most. */
export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_NEW_BOT_GAME_V2,
    handler: getGameOfTheDay,
  },
  post(PATH.POST_NEW_CLUE_TO_BOT_GAME, isPostNewClueToBotGameRequestPayload, answerClue),
  post(PATH.GET_NEW_CLUE_FOR_BOT_GAME, isGetNewClueFromBotGameRequestPayload, giveClue),
  post(PATH.COMPLETE_BOT_GAME, isCompleteBotGameRequestPayload, endGame),
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.RESET_BOT_GAME_PLAYS,
    // This path has no language pair in it, so the codes of all pairs are handed over.
    handler: (context) => giveBackPlays(context, languagePairCodes),
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.BOT_WORD_GAME_LEADERBOARD,
    handler: (context) =>
      getWordGameLeaderboard(context, LeaderboardSchema.parse(context.query).limit),
  },
];
