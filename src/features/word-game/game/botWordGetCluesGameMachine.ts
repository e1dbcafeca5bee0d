/*
 * Runs the game in which the bot gives clues and the learner guesses, as a state machine whose
 * context holds the messages, the number of clues given and the last guess. INITIALIZE has to come
 * first, as it stores the `send` through which the outcome of a request returns as an event. From
 * then on the game loops from gettingClue to the guess to its feedback, until a win, the last clue
 * or an error. The machine doesn't judge a guess itself: whoever sends USER_WON,
 * WANTS_ANOTHER_CLUE or EXHAUSTED_CLUES does.
 */
import { assign, setup } from 'xstate';
import type {
  BotWordGameContext,
  BotWordGameParams,
  CloseEvent,
  TurnEvent,
} from './botWordGameContext';
import { closeGetCluesGame } from './closeGame';
import { getNewClueFromBotGame } from './playTurn';
import { GET_FIRST_CLUE_TEXT } from './wordGameRules';

type Events =
  | TurnEvent
  | CloseEvent
  | { type: 'INITIALIZE'; send: BotWordGameContext['send'] }
  | { type: 'ENTERED_GUESS' | 'SUBMITTED_GUESS'; guess: string }
  | {
      type: 'USER_ASKED_FOR_FIRST_CLUE' | 'USER_WON' | 'WANTS_ANOTHER_CLUE' | 'EXHAUSTED_CLUES';
    };

/** The bot describes a word and the learner guesses. A clue counts only once it has come. */
export const botWordGetCluesGameMachine = setup({
  types: {
    context: {} as BotWordGameContext,
    events: {} as Events,
    input: {} as BotWordGameParams,
  },
  actions: {
    // The event goes along because its status says how the game ended; the context alone doesn't
    // tell.
    closeGetCluesGame: ({ context, event }) => closeGetCluesGame(context, event),
    // Not awaited: the outcome comes later as an event. One that arrives after CLOSE finds the
    // machine in its final state and changes nothing.
    getNewClueFromBotGame: ({ context }) => void getNewClueFromBotGame(context),
  },
}).createMachine({
  id: 'botWordGetCluesGame',
  // cluesGiven is not set here, so a game left before its first clue reports no count instead of
  // 0.
  context: ({ input }) => ({ ...input, messages: [] }),
  initial: 'idle',
  on: { GAME_ERROR_OCCURRED: '.closeAfterError', CLOSE: '.close' },
  states: {
    idle: {
      on: {
        INITIALIZE: {
          target: 'askForFirstClue',
          actions: assign(({ event: { send } }) => ({ send })),
        },
      },
    },
    askForFirstClue: {
      on: {
        USER_ASKED_FOR_FIRST_CLUE: {
          target: 'gettingClue',
          actions: assign(({ context }) => ({
            lastGuess: GET_FIRST_CLUE_TEXT,
            messages: [...context.messages, { role: 'user', content: GET_FIRST_CLUE_TEXT }],
          })),
        },
      },
    },
    gettingClue: {
      entry: 'getNewClueFromBotGame',
      on: {
        FETCHED_NEW_CLUE: {
          target: 'readyForUserGuess',
          actions: assign(({ context, event: { response } }) => ({
            cluesGiven: (context.cluesGiven ?? 0) + 1,
            lastGuess: undefined,
            messages: [...context.messages, { role: 'assistant', content: response }],
          })),
        },
        NEW_CLUE_FETCH_ERRORED: 'gettingClueErrored',
      },
    },
    readyForUserGuess: {
      on: {
        ENTERED_GUESS: { actions: assign({ lastGuess: ({ event }) => event.guess }) },
        SUBMITTED_GUESS: {
          target: 'showingGuessFeedback',
          actions: assign(({ context, event: { guess } }) => ({
            lastGuess: guess,
            messages: [...context.messages, { role: 'user', content: guess }],
          })),
        },
      },
    },
    showingGuessFeedback: {
      on: {
        USER_WON: 'closeAfterGameWonByUser',
        WANTS_ANOTHER_CLUE: 'gettingClue',
        EXHAUSTED_CLUES: 'closeAfterNoCluesLeft',
      },
    },
    gettingClueErrored: { on: { WANTS_ANOTHER_CLUE: 'gettingClue' } },
    closeAfterGameWonByUser: {},
    closeAfterNoCluesLeft: {},
    closeAfterError: {},
    close: { type: 'final', entry: 'closeGetCluesGame' },
  },
});
