/*
 * Keeps two separate lists: the types of tips that are active and the ids of tips still on offer.
 * Loading and resetting dismissed tips carry no reducer, so the ids change only through the set,
 * empty and remove actions or `resetApp`. Changing one list leaves the other alone.
 */
import type { FlashTip } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type FlashTipType = FlashTip['type'];

export type FlashTipsState = {
  activeTypes: FlashTipType[];
  /** Tips for the current pair that the learner hasn't dismissed. */
  availableFlashTipIds: string[];
};

export const INITIAL_FLASH_TIPS_STATE: FlashTipsState = {
  activeTypes: [],
  availableFlashTipIds: [],
};

export const flashTipsReducer = createDynamicReducer<FlashTipsState>(
  'FLASH_TIPS',
  INITIAL_FLASH_TIPS_STATE,
);
flashTipsReducer.createReducer(resetApp, () => INITIAL_FLASH_TIPS_STATE);

export const loadAvailableFlashTipIds = flashTipsReducer.createAction('FETCH_AVAILABLE');
export const resetUserDismissedFlashTips = flashTipsReducer.createAction(
  'RESET_DISMISSED_FLASH_TIPS',
);
export const resetFlashTipsActiveTypes = flashTipsReducer.createAction(
  'RESET_ACTIVE_TYPES',
  (state) => ({ ...state, activeTypes: [] }),
);
/**
 * The set keeps each type once and in its first place: adding the first of two active types again
 * leaves the list as it was.
 */
export const addActiveFlashTipType = flashTipsReducer.createAction<FlashTipType>(
  'ADD_ACTIVE_TYPE',
  (state, { payload }) => ({
    ...state,
    activeTypes: [...new Set([...state.activeTypes, payload])],
  }),
);
/**
 * Additions aren't counted, so one removal ends a type however often it was added.
 */
export const removeActiveFlashTipType = flashTipsReducer.createAction<FlashTipType>(
  'REMOVE_ACTIVE_TYPE',
  (state, { payload }) => ({
    ...state,
    activeTypes: state.activeTypes.filter((type) => type !== payload),
  }),
);
/**
 * Replaces the list and merges nothing, so ids missing from the payload are no longer on offer.
 */
export const setAvailableFlashTipIds = flashTipsReducer.createAction<string[]>(
  'SET_AVAILABLE',
  (state, { payload }) => ({ ...state, availableFlashTipIds: payload }),
);
export const emptyOutAvailableFlashTipIds = flashTipsReducer.createAction(
  'EMPTY_OUT_AVAILABLE',
  (state) => ({ ...state, availableFlashTipIds: [] }),
);
/**
 * An unknown id changes nothing in the contents, but the array is still a new one.
 */
export const removeAvailableFlashTipId = flashTipsReducer.createAction<string>(
  'REMOVE_AVAILABLE',
  (state, { payload }) => ({
    ...state,
    availableFlashTipIds: state.availableFlashTipIds.filter((id) => id !== payload),
  }),
);
