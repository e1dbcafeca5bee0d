import type {
  BotGameInputMessage,
  BotGameState,
  BotGameWord,
  BotResponseContent,
  LanguagePairCode,
} from '@tavrel/models';

/** What the service's answer to a turn tells the machine of a game. */
export type TurnEvent =
  | { type: 'PROCESSED_CLUE'; response: BotResponseContent }
  | { type: 'FETCHED_NEW_CLUE'; response: BotResponseContent }
  | {
      type: 'PROCESSED_CLUE_WITH_ERROR' | 'NEW_CLUE_FETCH_ERRORED' | 'GAME_ERROR_OCCURRED';
      errorMessage: string;
    };

export type CloseEvent = { type: 'CLOSE'; status: BotGameState };

/** What both versions of the game need to begin; the routes of their screens are given it. */
export type BotWordGameParams = {
  gameId: string;
  langPairCode: LanguagePairCode;
  word: BotGameWord;
};

export type BotWordGameContext = BotWordGameParams & {
  /** Oldest first. */
  messages: BotGameInputMessage[];
  /** The machine's own sender, by which the answers of the service come back. */
  send?: (event: TurnEvent) => void;
  /** The learner describes: the clue being written, then the one being answered. */
  lastClue?: string;
  lastResponse?: BotResponseContent;
  cluesPosted?: number;
  /** The learner guesses: the guess being written, then the one that goes out for the next clue. */
  lastGuess?: string;
  cluesGiven?: number;
};
