/*
 * Decides whether to ask the learner about notifications for new sentences, and records the
 * answer. The accept, reject and dismiss functions all go through one function, which stores the
 * decision, then tracks it.
 */
import { trackNewSentencesInterest } from '#/services/homeTrackers';
import { updateUserPreferences } from '#/state/preferences';
import {
  selectHasSeenNewSentenceNotificationModal,
  selectIsGuidedLearningEnabled,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';

type Decision = 'yes' | 'no' | 'other';

export const getShouldShowNewSentenceNotificationModal = (): boolean => {
  const state = store.getState();
  return !selectHasSeenNewSentenceNotificationModal(state) && !selectIsGuidedLearningEnabled(state);
};

export const storeNewSentenceNotificationDecision = (decision: Decision): void => {
  // Checked before anything else, so without a language pair neither the preference nor the
  // tracking is touched.
  if (!selectUserLanguagePairCode(store.getState())) throw new Error('langPairCode not set');
  store.dispatch(updateUserPreferences({ newSentenceNotificationDecision: decision }));
  trackNewSentencesInterest(decision);
  // Dismissing counts as `other`: it is stored and tracked like an answer, but earns no thanks.
  if (decision !== 'other') SnackbarAPI.showSnackbar(t('NEW_SENTENCES_NOTIFICATION.thankYou'));
};

export const acceptNewSentenceNotifications = () => storeNewSentenceNotificationDecision('yes');
export const rejectNewSentenceNotifications = () => storeNewSentenceNotificationDecision('no');
export const dismissNewSentenceNotifications = () => storeNewSentenceNotificationDecision('other');
