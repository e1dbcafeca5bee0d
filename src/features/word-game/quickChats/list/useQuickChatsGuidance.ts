import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import {
  showQuickChatFirstSeenUserGuidanceModalIfApplicable,
  showQuickChatPracticedUserGuidanceModalIfApplicable,
} from '#/modals/guidance/userGuidance';
import { selectQuickChatsData } from '#/state/quickChats';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';
import { PRACTICES_TO_MOVE } from './practicesToMove';

/** The first visit is explained, and a later one where practised scenarios go. */
export const useQuickChatsGuidance = (): void => {
  const { data, loading } = useSelector(selectQuickChatsData);
  const isFocused = useIsFocused();

  useEffect(() => {
    // Data from an earlier load may be there while a new one runs; the choice waits until that has
    // ended.
    if (!isFocused || !data || loading) return;
    // Read at this moment and not through a selector, so that setting the flag doesn't run the
    // effect again and bring the second guidance right after the first.
    if (!selectUserAppData(store.getState()).hasShownUserGuidanceForQuickChatsFirstSeen) {
      showQuickChatFirstSeenUserGuidanceModalIfApplicable();
    } else if (data.some(({ practiced = 0 }) => practiced > 0 && practiced < PRACTICES_TO_MOVE)) {
      // With the limit at 3, a scenario practised once or twice leads here.
      showQuickChatPracticedUserGuidanceModalIfApplicable();
    }
  }, [data, isFocused, loading]);
};
