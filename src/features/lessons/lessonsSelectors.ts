/*
 * Reads the lessons slice and its data from the root state.
 */
import type { RootState } from '#/state/rootReducer';

export const selectLessonsState = (state: RootState) => state.lessons;
export const selectLessonsData = (state: RootState) => state.lessons.data;
