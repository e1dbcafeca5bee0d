/*
 * Opens the guidance sheet about a wrongly placed word unless the user's data says the tip was
 * dismissed. That is read at each call, so a dismissal holds from the next one.
 */
import { QuickChatsUserGuidanceForIncorrectlyPlacedWord } from '#/modals/guidance/quickChatsGuidance';
import { openGuidanceSheet } from '#/modals/guidance/userGuidance';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';

/** Comes back until the learner ticks that it shall not. */
export const openIncorrectlyPlaceWordUserGuidance = (): void => {
  if (selectUserAppData(store.getState()).hasDismissedQuickChatsIncorrectlyPlacedWordTip) return;
  openGuidanceSheet(<QuickChatsUserGuidanceForIncorrectlyPlacedWord />);
};
