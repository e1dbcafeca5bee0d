/*
 * Decides whether to ask learners how much pronunciation matters to them, opens the modal that
 * asks, and stores the answer. The check reads the Redux store and a remote flag, and needs them
 * all to agree. The opener saves nothing itself: it turns the learner's choice into an event for
 * the machine that passed in send. The two save functions then write to the preferences of the
 * current language pair, which is what makes the check answer no from then on.
 */
import { getIsTooAdvancedForEarTraining } from '@tavrel/utils/pronunciationItems';
import { modalApi } from '#/navigation/modalApi';
import { getIsPronunciationTargetModalEnabled } from '#/services/remoteConfigFlags';
import { updateLanguagePreferences } from '#/state/preferences';
import {
  selectIsGuidedLearningEnabled,
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
  selectUserPronunciationLevel,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import {
  type PronunciationTarget,
  trackPronunciationTargetModalDismissed,
  trackPronunciationTargetSet,
} from './pronunciationTrackers';

type TargetEvent =
  { type: 'SEND_PRONUNCIATION_PREFERENCES'; target: PronunciationTarget } | { type: 'CLOSE_MODAL' };

/** Learners are asked once for each language how much its pronunciation matters to them. */
export const getShouldShowPronunciationTargetModal = (): boolean => {
  // An unknown level means no modal, as there is nothing yet to compare with the limit for ear
  // training.
  const state = store.getState();
  const level = selectUserPronunciationLevel(state);
  return (
    level !== undefined &&
    getIsPronunciationTargetModalEnabled() &&
    selectIsGuidedLearningEnabled(state) &&
    !selectUserLanguagePreferences(state)?.pronunciationTarget &&
    !getIsTooAdvancedForEarTraining(level)
  );
};

export const openPronunciationTargetModalFromMachine = ({
  send,
}: {
  send: (event: TargetEvent) => void;
}): void => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  // The modal can't be shown without a language pair, so this fails loudly before anything opens.
  if (!langPairCode) throw new Error('No langPairCode available');
  modalApi.openModal('PronunciationTarget', {
    langPairCode,
    onAccept: (target: PronunciationTarget) =>
      send({ type: 'SEND_PRONUNCIATION_PREFERENCES', target }),
    onDismiss: () => send({ type: 'CLOSE_MODAL' }),
  });
};

const storeTarget = (pronunciationTarget: PronunciationTarget) => {
  const code = selectUserLanguagePairCode(store.getState());
  // Without a language pair nothing is stored, though the callers still send their tracking event.
  if (code)
    store.dispatch(updateLanguagePreferences({ code, preferences: { pronunciationTarget } }));
};

export const savePronunciationTargetModalDismissed = (): void => {
  // A dismissal is stored as a target too: any non-empty value stops the modal from being shown
  // again for this language.
  storeTarget('dismissed');
  trackPronunciationTargetModalDismissed();
};

export const savePronunciationTargetModalSet = (pronunciationTarget: PronunciationTarget): void => {
  storeTarget(pronunciationTarget);
  trackPronunciationTargetSet(pronunciationTarget);
};
