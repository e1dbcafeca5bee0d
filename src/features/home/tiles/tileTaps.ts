/*
 * Counts how often the learner taps the home tiles. The numbers live in the user app data, one
 * field per tile, and the table below links tile ids to those fields for both reading and writing.
 */
import type { UserAppData } from '@tavrel/models';
import { store } from '#/state/store';
import { selectUserAppData, updateUserAppDataUpstream } from '#/state/userAppData';

/**
 * Only fields that exist in the user data and fit the naming pattern pass, so a misspelt counter
 * fails to compile.
 */
type Counter = keyof UserAppData & `home${string}TileTaps`;

const counters = {
  words: 'homeWordsTileTaps',
  review: 'homeReviewTileTaps',
  pronunciation: 'homePronunciationTileTaps',
  grammar: 'homeGrammarTileTaps',
  owncontent: 'homeAddYourContentTileTaps',
  qel: 'homeQELTileTaps',
  livecoaching: 'homeLiveCoachingTileTaps',
  quickchats: 'homeQuickChatsTileTaps',
  wordgame: 'homeWordGameTileTaps',
  'grammar-guide': 'homeGrammarGuideTileTaps',
  topics: 'homeTopicsTileTaps',
  videos: 'homeVideosTileTaps',
  masterclass: 'homeMasterclassTileTaps',
} satisfies Record<string, Counter>;

/**
 * Stays a union of the exact ids because the table uses satisfies, which checks it without
 * widening its keys to string.
 */
export type TileId = keyof typeof counters;

export const getTileTapCount = (id: TileId, state = store.getState()): number =>
  selectUserAppData(state)[counters[id]] ?? 0;

/** A single tap may be a try; only from the second on does it say what the learner likes. */
export const getTileTapCountIfMoreThan2 = (id: TileId, state = store.getState()): number => {
  // One tap gives 0, two give 2.
  const count = getTileTapCount(id, state);
  return count < 2 ? 0 : count;
};

/**
 * Reads the live store, so a missing counter becomes 1 and a 4 becomes 5.
 */
export const updateTapCount = (id: TileId): void => {
  store.dispatch(updateUserAppDataUpstream({ [counters[id]]: getTileTapCount(id) + 1 }));
};
