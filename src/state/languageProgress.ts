/*
 * Tracks the known-word counts of each language pair and the state of their load. A load is marked
 * as initiated and then ends in success or error, and an action for one pair leaves the entries of
 * the others as they are. While a reload runs, and also when it fails, the old counts stay in
 * place.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type KnownWordsCounts = {
  knownWordsCount: number;
  /** With the words that the learner's stated level implies. */
  knownWordsCountWithPresetLevel: number;
};

/** The counts are missing until the first load has ended well. */
interface LanguageProgressEntry extends Partial<KnownWordsCounts> {
  isFetching: boolean;
  dataFetchError: boolean;
}

export type LanguageProgressState = Partial<Record<LanguagePairCode, LanguageProgressEntry>>;

export const INITIAL_LANGUAGE_PROGRESS_STATE: LanguageProgressEntry = {
  knownWordsCount: 0,
  knownWordsCountWithPresetLevel: 0,
  isFetching: false,
  dataFetchError: false,
};

type OfPair = {
  langPairCode: LanguagePairCode;
};

const INITIAL_STATE: LanguageProgressState = {};

export const languagesProgressReducer = createDynamicReducer<LanguageProgressState>(
  'LANGUAGE_PROGRESS',
  INITIAL_STATE,
);
languagesProgressReducer.createReducer(resetApp, () => INITIAL_STATE);

export const initializeProgress = languagesProgressReducer.createAction('INIT');
export const wordStatusUpdated = languagesProgressReducer.createAction('UPDATE_WORD_STATUS');

/**
 * Only fills a gap: a pair that already has an entry keeps its counts and flags. A new one starts
 * with counts of 0, not with missing ones.
 */
export const initializeLanguageProgress = languagesProgressReducer.createAction<OfPair>(
  'INIT_LANGUAGE',
  (state, { payload: { langPairCode } }) => ({
    ...state,
    [langPairCode]: state[langPairCode] ?? INITIAL_LANGUAGE_PROGRESS_STATE,
  }),
);
/**
 * Spreading a missing entry adds nothing, so a pair that was never initialised gets just the two
 * flags here and no counts.
 */
export const fetchLanguageProgressInitiated = languagesProgressReducer.createAction<OfPair>(
  'FETCH_INITIATED',
  (state, { payload: { langPairCode } }) => ({
    ...state,
    [langPairCode]: { ...state[langPairCode], isFetching: true, dataFetchError: false },
  }),
);
/**
 * Replaces the pair's entry as a whole, so both counts must come with the data.
 */
export const fetchLanguageProgressSucceeded = languagesProgressReducer.createAction<
  OfPair & { data: KnownWordsCounts }
>('FETCH_SUCCESS', (state, { payload: { data, langPairCode } }) => ({
  ...state,
  [langPairCode]: { ...data, isFetching: false, dataFetchError: false },
}));
export const fetchLanguageProgressError = languagesProgressReducer.createAction<OfPair>(
  'FETCH_ERROR',
  (state, { payload: { langPairCode } }) => ({
    ...state,
    [langPairCode]: { ...state[langPairCode], isFetching: false, dataFetchError: true },
  }),
);
