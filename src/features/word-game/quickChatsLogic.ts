/*
 * Drops the quick chats list when a language profile is added, reset or switched, since the list
 * belongs to one language pair.
 */
import { createLogic, type Logic } from '#/state/logic';
import {
  addLanguageProfile,
  resetLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import { deleteQuickChatsData } from '#/state/quickChats';

export const quickChatsLogic: readonly Logic[] = [
  createLogic<unknown>({
    type: [addLanguageProfile.type, resetLanguagePreferences.type, updateUserLanguage.type],
    latest: true,
    process: (_input, dispatch) => dispatch(deleteQuickChatsData()),
  }),
];
