/*
 * Dispatches the new total and not a step: a count of 2 is sent as 3, a missing one as 1. An id
 * that isn't in the loaded data changes nothing.
 */
import { practicedQuickChatsScenario, selectQuickChatsData } from '#/state/quickChats';
import { store } from '#/state/store';

/** Counts a completed practice, here and on the service. */
export const markPracticedScenario = (scenarioId: number): void => {
  const scenario = selectQuickChatsData(store.getState()).data?.find(({ id }) => id === scenarioId);
  if (!scenario) return;
  store.dispatch(
    practicedQuickChatsScenario({ scenarioId, practicedTimes: (scenario.practiced || 0) + 1 }),
  );
};
