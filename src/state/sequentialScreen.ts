import { createDynamicReducer, type StateWith } from './createDynamicReducer';

export type SequentialScreenState = {
  /** Which of the tips the start screen of the review shows next. */
  nextReviewScreen: number;
};

export const INITIAL_RANDOM_SCREEN_STATE: SequentialScreenState = { nextReviewScreen: 0 };

/** The tips keep their turn when a learner logs out. */
export const sequentialScreenReducer = createDynamicReducer<SequentialScreenState>(
  'RANDOM_SCREEN',
  INITIAL_RANDOM_SCREEN_STATE,
);

export const selectNextReviewScreen = (
  state: StateWith<'sequentialScreen', SequentialScreenState>,
) => state.sequentialScreen.nextReviewScreen;
