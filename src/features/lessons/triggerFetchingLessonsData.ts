/*
 * Dispatches the lessons fetch without waiting for its result.
 */
import { fetchLessonsData } from '#/state/lessons';
import { store } from '#/state/store';

export const triggerFetchingLessonsData = (): void => {
  store.dispatch(fetchLessonsData());
};
