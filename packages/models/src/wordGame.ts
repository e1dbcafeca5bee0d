/*
 * Describes the data sent and kept for a word guessing game between a learner and a bot. A play is
 * followed by its `gameId`: a new game brings the words, numbered clues or guesses are each
 * answered by a response, and a completion payload reports the state. The record holds the same
 * state, version and messages for one play. Types and guards come from the same schemas, so a
 * change to a schema alters both.
 */
import { z } from 'zod';
import type { LanguagePairCode } from './languages';
import { getTypeValidationFunction } from './typeValidation';

/**
 * The annotation makes a misspelt pair a compile error, and `readonly` keeps typed code from
 * changing the shared list.
 */
export const BotWordGameEnabledLanguages: readonly LanguagePairCode[] = [
  'en-US_es-MX',
  'en-US_es-ES',
  'en-US_fr-FR',
  'en-US_it-IT',
];

/** Who gives the clues: the learner ("give_clues") or the bot ("get_clues"). */
const BotGameVersionSchema = z.union([z.literal('give_clues'), z.literal('get_clues')]);
export type BotGameVersion = z.infer<typeof BotGameVersionSchema>;
export const isBotGameVersion = getTypeValidationFunction(BotGameVersionSchema);

const BotGameStateSchema = z.union([
  z.literal('yet_to_start'),
  z.literal('completed_guessed_right'),
  z.literal('completed_guessed_wrong'),
  z.literal('completed_error'),
  z.literal('in_progress'),
]);
export type BotGameState = z.infer<typeof BotGameStateSchema>;
export const isBotGameState = getTypeValidationFunction(BotGameStateSchema);

/**
 * A word without pictures needs `images: []`, since only `audioUrl` may be left out.
 */
const BotGameWordSchema = z.object({
  audioUrl: z.string().optional(),
  images: z.array(z.object({ url: z.string() })),
  knownWordText: z.string(),
  learnWordText: z.string(),
  wordId: z.string(),
});
export type BotGameWord = z.infer<typeof BotGameWordSchema>;

/**
 * `words` is required even beside an `errorMessage`: a failure is `{ errorMessage: 'none', words:
 * [] }`, and without the list it does not pass.
 */
export const GetNewBotGameResultTypeSchema = z.object({
  errorMessage: z.string().optional(),
  gameId: z.string().optional(),
  words: z.array(BotGameWordSchema),
});
export type GetNewBotGameResultType = z.infer<typeof GetNewBotGameResultTypeSchema>;
export const isGetNewBotGameResultType = getTypeValidationFunction(GetNewBotGameResultTypeSchema);

export const GetCluesVersionDataSchema = z.object({
  gameId: z.string(),
  word: BotGameWordSchema,
});
export type GetCluesVersionData = z.infer<typeof GetCluesVersionDataSchema>;

/**
 * Several words, because here the learner picks one and names it with the first clue; the other
 * version has its single word settled from the start.
 */
export const GiveCluesVersionDataSchema = z.object({
  gameId: z.string(),
  words: z.array(BotGameWordSchema),
});
export type GiveCluesVersionData = z.infer<typeof GiveCluesVersionDataSchema>;

/**
 * The two versions are independent, each with a `gameId` of its own. An answer with only an
 * `errorMessage` passes, and so does `{}`, so a caller has to test for the version it wants.
 */
export const GetNewBotGameResultV2TypeSchema = z.object({
  errorMessage: z.string().optional(),
  getCluesVersion: GetCluesVersionDataSchema.optional(),
  giveCluesVersion: GiveCluesVersionDataSchema.optional(),
});
export type GetNewBotGameResultV2Type = z.infer<typeof GetNewBotGameResultV2TypeSchema>;
export const isGetNewBotGameResultV2Type = getTypeValidationFunction(
  GetNewBotGameResultV2TypeSchema,
);

/** Only the first clue names the word that the learner chose. */
const PostNewClueToBotGameRequestPayloadSchema = z.object({
  clue: z.string(),
  clueSequenceNum: z.number(),
  gameId: z.string(),
  knownWordText: z.string().optional(),
  learnWordText: z.string().optional(),
  wordId: z.string().optional(),
});
export type PostNewClueToBotGameRequestPayload = z.infer<
  typeof PostNewClueToBotGameRequestPayloadSchema
>;
export const isPostNewClueToBotGameRequestPayload = getTypeValidationFunction(
  PostNewClueToBotGameRequestPayloadSchema,
);

/**
 * Unlike a clue, a guess carries no word fields: `gameId` alone ties it to the word being guessed.
 */
const GetNewClueFromBotGameRequestPayloadSchema = z.object({
  clueSequenceNum: z.number(),
  gameId: z.string(),
  userResponse: z.string(),
});
export type GetNewClueFromBotGameRequestPayload = z.infer<
  typeof GetNewClueFromBotGameRequestPayloadSchema
>;
export const isGetNewClueFromBotGameRequestPayload = getTypeValidationFunction(
  GetNewClueFromBotGameRequestPayloadSchema,
);

const BotResponseContentSchema = z.object({ translation: z.string(), word: z.string() });
export type BotResponseContent = z.infer<typeof BotResponseContentSchema>;
export const isBotResponseContent = getTypeValidationFunction(BotResponseContentSchema);

/**
 * Not interchangeable with `BotResponseContentSchema`: this one requires `clue`, that one `word`,
 * and they share only `translation`.
 */
const BotResponseForGetCluesContentSchema = z.object({
  clue: z.string(),
  translation: z.string(),
});
export type BotResponseForGetCluesContent = z.infer<typeof BotResponseForGetCluesContentSchema>;
export const isBotResponseForGetCluesContent = getTypeValidationFunction(
  BotResponseForGetCluesContentSchema,
);

/** The answer to a clue and to a guess alike. */
export const PostNewClueToBotGameResultTypeSchema = z.object({
  errorMessage: z.string().optional(),
  response: BotResponseContentSchema.optional(),
});
export type PostNewClueToBotGameResultType = z.infer<typeof PostNewClueToBotGameResultTypeSchema>;
export const isPostNewClueToBotGameResultType = getTypeValidationFunction(
  PostNewClueToBotGameResultTypeSchema,
);
/**
 * The same function under a second name, so a change to the result schema changes the check for
 * guesses too.
 */
export const isGetNewClueFromBotGameResultType = isPostNewClueToBotGameResultType;

/**
 * `gameState` takes all five states here, not just those that begin with `completed_`.
 */
const CompleteBotGameRequestPayloadSchema = z.object({
  cluesUsed: z.number().optional(),
  gameId: z.string(),
  gameState: BotGameStateSchema,
});
export type CompleteBotGameRequestPayload = z.infer<typeof CompleteBotGameRequestPayloadSchema>;
export const isCompleteBotGameRequestPayload = getTypeValidationFunction(
  CompleteBotGameRequestPayloadSchema,
);

/**
 * Both `'barks'` and `{ translation: 'dog', word: 'perro' }` pass as content. An object with
 * `clue` in place of `word` matches neither branch.
 */
const BotGameInputMessageSchema = z.object({
  content: z.union([z.string(), BotResponseContentSchema]),
  role: z.string(),
});
export type BotGameInputMessage = z.infer<typeof BotGameInputMessageSchema>;
export const isBotGameInputMessage = getTypeValidationFunction(BotGameInputMessageSchema);

const BotGameInputMessagesSchema = z.array(BotGameInputMessageSchema);
export const isBotGameInputMessages = getTypeValidationFunction(BotGameInputMessagesSchema);

/**
 * The optional fields let the record of an unfinished game pass, but `messages` has to be there,
 * as `[]` before the first one. Times and dates are plain strings whose format is not checked, and
 * `langPairCode` is not limited to the enabled languages.
 */
const BotWordGameRecordSchema = z.object({
  cluesUsed: z.number().optional(),
  endTime: z.string().optional(),
  gameId: z.string(),
  gameState: BotGameStateSchema,
  gameVersion: BotGameVersionSchema,
  knownWordText: z.string().optional(),
  langPairCode: z.string(),
  learnWordText: z.string().optional(),
  messages: BotGameInputMessagesSchema,
  startTime: z.string(),
  userGameDate: z.string(),
  userId: z.string(),
  wordId: z.string().optional(),
});
export type BotWordGameRecord = z.infer<typeof BotWordGameRecordSchema>;
export const isBotWordGameRecord = getTypeValidationFunction(BotWordGameRecordSchema);
