/*
 * Runs a game as a state machine: it waits for its sender, takes a clue, has it processed, shows
 * the response and then goes back for another clue or on to an ending. Service answers arrive as
 * events. The machine sets no limit on clues itself, but relies on being sent EXHAUSTED_CLUES or
 * USER_WON. The closeAfter states just wait until CLOSE leads to the final state.
 */
import { assign, setup } from 'xstate';
import type {
  BotWordGameContext,
  BotWordGameParams,
  CloseEvent,
  TurnEvent,
} from './botWordGameContext';
import { closeGame } from './closeGame';
import { processClue } from './playTurn';

type Events =
  | TurnEvent
  | CloseEvent
  | { type: 'INITIALIZE'; send: BotWordGameContext['send'] }
  | { type: 'ENTERED_CLUE' | 'SUBMITTED_CLUE'; clue: string }
  | { type: 'USER_WON' | 'WANTS_TO_ENTER_NEW_CLUE' | 'EXHAUSTED_CLUES' };

/** The learner describes a word and the bot guesses. A clue counts as soon as it is sent. */
export const botWordGameMachine = setup({
  types: {
    context: {} as BotWordGameContext,
    events: {} as Events,
    input: {} as BotWordGameParams,
  },
  actions: {
    // Runs on entry to the final state, which only a CLOSE event reaches, so the event carries the
    // game's status.
    closeGame: ({ context, event }) => closeGame(context, event),
    // Entry actions run after those of the transition, so the context already holds the new clue
    // in messages and cluesPosted. The result is dropped; the machine moves on by a later event.
    processClue: ({ context }) => void processClue(context),
    forgetTurn: assign({ lastClue: undefined, lastResponse: undefined }),
  },
}).createMachine({
  id: 'botWordGame',
  // The sender is missing until INITIALIZE, and a clue submitted before that is ignored. The unset
  // cluesPosted counts as 0, so the first clue makes it 1; forgetTurn leaves both it and the
  // messages alone.
  context: ({ input }) => ({ ...input, messages: [] }),
  initial: 'idle',
  on: { GAME_ERROR_OCCURRED: '.closeAfterError', CLOSE: '.close' },
  states: {
    idle: {
      on: {
        INITIALIZE: {
          target: 'readyForClue',
          actions: assign(({ event: { send } }) => ({ send })),
        },
      },
    },
    readyForClue: {
      on: {
        ENTERED_CLUE: { actions: assign({ lastClue: ({ event }) => event.clue }) },
        SUBMITTED_CLUE: {
          target: 'processingClue',
          actions: assign(({ context, event: { clue } }) => ({
            lastClue: clue,
            messages: [...context.messages, { role: 'user', content: clue }],
            cluesPosted: (context.cluesPosted ?? 0) + 1,
          })),
        },
      },
    },
    processingClue: {
      entry: 'processClue',
      on: {
        PROCESSED_CLUE: {
          target: 'showingClueResponse',
          actions: assign(({ context, event: { response } }) => ({
            lastResponse: response,
            messages: [...context.messages, { role: 'assistant', content: response }],
          })),
        },
        PROCESSED_CLUE_WITH_ERROR: 'processedClueWithError',
      },
    },
    showingClueResponse: {
      on: {
        USER_WON: 'closeAfterGameWonByUser',
        WANTS_TO_ENTER_NEW_CLUE: { target: 'readyForClue', actions: 'forgetTurn' },
        EXHAUSTED_CLUES: 'closeAfterNoCluesLeft',
      },
    },
    processedClueWithError: {
      on: { WANTS_TO_ENTER_NEW_CLUE: { target: 'readyForClue', actions: 'forgetTurn' } },
    },
    closeAfterGameWonByUser: {},
    closeAfterNoCluesLeft: {},
    closeAfterError: {},
    close: { type: 'final', entry: 'closeGame' },
  },
});
