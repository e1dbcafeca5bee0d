/*
 * Asks the server whether the flashcards of the current language are suspended, and suspends them
 * or brings them back. Both changes share one function, which looks up its server method, message
 * and tracker in kinds. It rejects when the call fails, and freezeFlashcardsVisibilityMachine
 * relies on that to return to the earlier state.
 */
import { modalApi } from '#/navigation/modalApi';
import { invokeInServer } from '#/services/serviceClient';
import { trackFlashcardsFrozen, trackFlashcardsUnfrozen } from '#/services/settingsTrackers';
import { beginErrand } from '#/state/errand';
import {
  selectIsBootcampParticipant,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { deleteReviewSession } from '#/state/reviewSession';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';

export type FreezingVisibility = { hasFrozen: boolean };

/** Why this learner suspends cards, as far as the app can tell. */
export const selectReasonsForAllowingToFreezeFlashcards = (state: RootState): string[] =>
  selectIsBootcampParticipant(state) ? ['bootcamp'] : [];

/** When the service doesn't answer, the learner is offered to suspend. */
export const loadFlashcardFreezingVisibility = async (): Promise<FreezingVisibility> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  // This stands outside the try on purpose of the result: it rejects and leads the machine to
  // cannotShow, whereas a failed server call is caught below and counts as not frozen.
  if (!langPairCode) throw new Error('No language pair code');
  try {
    const hasFrozen = await invokeInServer('getHasFrozenFlashcards', { params: { langPairCode } });
    return { hasFrozen };
  } catch (failure) {
    console.warn('Failed to get frozen flashcards');
    console.warn(failure);
    return { hasFrozen: false };
  }
};

const kinds = {
  freeze: {
    method: 'freezeFlashcards',
    // A function, so that the text is looked up when it is shown and not while the module loads.
    done: () => t('FLASHCARDS_FROZEN_SUCCESSFULLY'),
    track: trackFlashcardsFrozen,
  },
  unfreeze: {
    method: 'unfreezeFlashcards',
    done: () => t('FLASHCARDS_UNFROZEN_SUCCESSFULLY'),
    track: trackFlashcardsUnfrozen,
  },
} as const;

const freezeOrUnfreezeFlashcard = async (kind: keyof typeof kinds): Promise<void> => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  if (!langPairCode) throw new Error('langPairCode not set when trying to freeze flashcards');
  const reasons = selectReasonsForAllowingToFreezeFlashcards(state);
  const { method, done, track } = kinds[kind];
  const isWanted = beginErrand();

  modalApi.openModal('LoadingIndicatorModal');
  try {
    await invokeInServer(method, { params: { langPairCode }, retriable: true });
    // The server has already made the change here; only the message, the tracking and the local
    // clean-up are skipped.
    if (!isWanted()) return;
    SnackbarAPI.showSnackbar(done());
    track(reasons);
    // Uses the pair read before the call, so a switch of language in the meantime doesn't cost the
    // other language its session.
    store.dispatch(deleteReviewSession({ langPairCode }));
  } finally {
    // Runs after success, after the early return and after a failure, so the loading modal doesn't
    // outlast the call.
    modalApi.closeModal();
  }
};

export const freezeFlashcards = () => freezeOrUnfreezeFlashcard('freeze');
export const unfreezeFlashcards = () => freezeOrUnfreezeFlashcard('unfreeze');
