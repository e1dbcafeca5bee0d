import { modalApi } from '#/navigation/modalApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

/** Does nothing while achievements are shown already, or before a language is chosen. */
export const openAchievementsModal = (onDismiss?: () => void): void => {
  if (!selectUserLanguagePairCode(store.getState())) return;
  const current = modalApi.getCurrentModal();
  if (current === 'AchievementInfoModal' || current === 'AchievementsModal') return;
  modalApi.openModal('AchievementsModal', { onDismiss });
};
