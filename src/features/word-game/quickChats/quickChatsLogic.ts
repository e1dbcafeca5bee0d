/*
 * Keeps the list of scenarios in the store: fetches it when the screen gets focus and it is
 * absent, drops it when the language changes, and updates it after a practice. The parts talk
 * through actions, so the focus logic only asks for a fetch and fetchLogic does it. Both async
 * parts check after their await whether their result still fits the state, as the list may have
 * gone meanwhile.
 */
import { bug } from '#/services/debugTrace';
import {
  getAllQuickChatScenarios,
  markPracticedQuickChatScenario,
} from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { createLogic, type Logic } from '#/state/logic';
import {
  addLanguageProfile,
  resetLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import {
  deleteQuickChatsData,
  fetchQuickChatsData,
  fetchQuickChatsDataFailed,
  fetchQuickChatsDataSucceeded,
  practicedQuickChatsScenario,
  quickChatsScreenFocused,
  selectQuickChatsData,
  updateQuickChatsData,
} from '#/state/quickChats';

/** A list that is dropped is also not wanted any more where it is still on its way. */
const beginListErrand = () => beginErrand({ ofPair: true, newestOf: 'quickChatsList' });

/**
 * The errand is begun only to outdate a fetch that is under way; its result is not needed here.
 */
const clearOnLanguageChangeLogic = createLogic<unknown>({
  type: [addLanguageProfile.type, resetLanguagePreferences.type, updateUserLanguage.type],
  latest: true,
  process: (_input, dispatch) => {
    beginListErrand();
    dispatch(deleteQuickChatsData());
  },
});

const fetchWhenFocusedLogic = createLogic<unknown>({
  type: quickChatsScreenFocused.type,
  latest: true,
  process: ({ getState }, dispatch) => {
    // An empty list is still a list and is not fetched again. After a failure there is no data, so
    // the next focus tries once more.
    if (!selectQuickChatsData(getState()).data) dispatch(fetchQuickChatsData());
  },
});

const fetchLogic = createLogic<unknown>({
  type: fetchQuickChatsData.type,
  latest: true,
  process: async (_input, dispatch) => {
    // Has to come before the await, so that a later errand can outdate this one.
    const isWanted = beginListErrand();
    try {
      const scenarios = await getAllQuickChatScenarios();
      if (!isWanted()) return;
      // A call that the client refused by itself is answered with nothing.
      if (!Array.isArray(scenarios)) throw new Error('The answer is no list');
      // Sorts a copy, as sort changes the array it is called on.
      const data = [...scenarios].sort((left, right) => left.order - right.order);
      dispatch(fetchQuickChatsDataSucceeded({ data }));
    } catch (error) {
      bug('Error in fetchQuickChatsDataLogic', error);
      // The error is logged in any case but reaches the state only if the list is still wanted.
      if (isWanted()) dispatch(fetchQuickChatsDataFailed());
    }
  },
});

/**
 * practicedTimes is the new total, not a step: it replaces the old number.
 */
const recordPracticeLogic = createLogic<{ scenarioId: number; practicedTimes: number }>({
  type: practicedQuickChatsScenario.type,
  latest: true,
  process: async ({ getState, action }, dispatch) => {
    const { scenarioId, practicedTimes } = action.payload;
    // Held from before the call, to be compared by identity afterwards.
    const { data } = selectQuickChatsData(getState());
    try {
      await markPracticedQuickChatScenario({ id: scenarioId });
    } catch (error) {
      // Goes on after a failure, so the practice still counts in the list on the screen.
      bug('Error in praicticedQuickChatsScenarioLogic', error);
    }
    // Dropped meanwhile, or even fetched anew: then it is not the list that was practised from.
    if (!data || selectQuickChatsData(getState()).data !== data) return;
    // A new array and a new item, while the other scenarios stay the same objects.
    dispatch(
      updateQuickChatsData({
        data: data.map((item) =>
          item.id === scenarioId ? { ...item, practiced: practicedTimes } : item,
        ),
      }),
    );
  },
});

export const quickChatsLogic: readonly Logic[] = [
  clearOnLanguageChangeLogic,
  fetchWhenFocusedLogic,
  fetchLogic,
  recordPracticeLogic,
];
