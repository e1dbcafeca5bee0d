/*
 * Describes the calls of a word game against a bot and hands them to the shared request functions.
 * Game moves belong to a language pair, which goes into the path, while `payload` stays a separate
 * member of the argument and becomes the JSON body. Calls that return game data check it against a
 * schema before the caller sees it; completing a game and resetting plays report just success or
 * failure.
 */
import type {
  CompleteBotGameRequestPayload,
  GetNewClueFromBotGameRequestPayload,
  LanguagePairCode,
  PostNewClueToBotGameRequestPayload,
} from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import {
  GetNewBotGameResultTypeSchema,
  GetNewBotGameResultV2TypeSchema,
  PostNewClueToBotGameResultTypeSchema,
} from '@tavrel/models/wordGame';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

type ForPair = { langPairCode: LanguagePairCode };

export const botWordGameMethods = {
  getNewBotGameV2: ({ langPairCode }: ForPair) =>
    makeRequestWithResponse(
      { endpoint: PATH.LANGUAGE_PREFIX + PATH.GET_NEW_BOT_GAME_V2, langPairCode, method: 'GET' },
      parseWith(GetNewBotGameResultV2TypeSchema),
    ),

  // Not interchangeable with the V2 call: path and result schema both differ.
  getNewBotGame: ({ langPairCode }: ForPair) =>
    makeRequestWithResponse(
      { endpoint: PATH.LANGUAGE_PREFIX + PATH.GET_NEW_BOT_GAME, langPairCode, method: 'GET' },
      parseWith(GetNewBotGameResultTypeSchema),
    ),

  postNewClueToBotGame: ({
    langPairCode,
    payload,
  }: ForPair & { payload: PostNewClueToBotGameRequestPayload }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.POST_NEW_CLUE_TO_BOT_GAME,
        langPairCode,
        method: 'POST',
        payload,
      },
      parseWith(PostNewClueToBotGameResultTypeSchema),
    ),

  // Fetches by POST because it has a payload to send; the answer must fit the same schema as that
  // of `postNewClueToBotGame`.
  getNewClueForBotGame: ({
    langPairCode,
    payload,
  }: ForPair & { payload: GetNewClueFromBotGameRequestPayload }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.GET_NEW_CLUE_FOR_BOT_GAME,
        langPairCode,
        method: 'POST',
        payload,
      },
      parseWith(PostNewClueToBotGameResultTypeSchema),
    ),

  completeBotGame: ({
    langPairCode,
    payload,
  }: ForPair & { payload: CompleteBotGameRequestPayload }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.COMPLETE_BOT_GAME,
      langPairCode,
      method: 'POST',
      payload,
    }),

  // Takes no argument, so `invokeInServer('resetGamePlays')` needs no options.
  resetGamePlays: () =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.RESET_BOT_GAME_PLAYS,
      method: 'POST',
    }),
};
