/*
 * Ends either version of the word game: it goes to the Home screen, reports the result to the
 * server and tracks it. Both closing functions are made by closeVersion and differ only in the
 * version's name and the counter they read from the context.
 */
import type { BotGameState, BotGameVersion } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import { createTracker } from '#/services/createTracker';
import type { BotWordGameContext, CloseEvent } from './botWordGameContext';
import { completeBotGameProcedure } from './wordGameRequests';

type Completion = { status: BotGameState; clues?: number; version: BotGameVersion };

/**
 * The `clues` key is left out when there is no count, but a count of 0 is kept.
 */
export const trackGameCompletion = createTracker<[Completion]>(
  'word_game_complete',
  ({ clues, status, version }) => ({ ...(clues !== undefined && { clues }), status, version }),
);

const closeVersion =
  (version: BotGameVersion, countClues: (context: BotWordGameContext) => number | undefined) =>
  (context: BotWordGameContext, event: CloseEvent | { type: string }): void => {
    // Comes before the check below, so the learner gets home even when there is nothing to report.
    navigationApi.navigate('Home');
    const { gameId, langPairCode } = context;
    if (!langPairCode || !gameId || !('status' in event)) return;
    const clues = countClues(context);
    const { status } = event;
    // Not awaited; it catches its own failure, so the tracking below happens either way.
    completeBotGameProcedure({ cluesUsed: clues, gameId, gameState: status, langPairCode });
    trackGameCompletion({ clues, status, version });
  };

export const closeGame = closeVersion('give_clues', ({ cluesPosted }) => cluesPosted);
export const closeGetCluesGame = closeVersion('get_clues', ({ cluesGiven }) => cluesGiven);
