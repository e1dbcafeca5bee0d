import type { LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils';
import { useSyncExternalStore } from 'react';
import { createListeners } from '#/platform/listeners';
import { log } from '#/services/log';
import { withRetryModal } from '#/services/withRetryModal';
import { beginErrand } from '#/state/errand';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectIsUserLanguageDisabled } from '#/state/realTimeConfigSelectors';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';
import type { LanguageSelectionContext } from './languageSelectionContext';
import { addNewLanguage } from './wizardActions';

const PATIENCE_MS = 10_000;

let saving = 0;
const listeners = createListeners<[]>();

const changeSaving = (difference: number) => {
  saving += difference;
  listeners.call();
};

const isSaving = () => saving > 0;

/** Whether a language that the learner has chosen is still on its way into the store. */
export const useIsSavingLanguage = (): boolean =>
  useSyncExternalStore(listeners.add, isSaving, isSaving);

/**
 * A learner without a current language may return to one that they once had. Their first page waits
 * for it, and asks for a language again when it doesn't come.
 */
export const waitForLanguage = (code: LanguagePairCode): void => {
  const stop = () => {
    clearTimeout(timer);
    unsubscribe();
    changeSaving(-1);
  };
  const timer = setTimeout(stop, PATIENCE_MS);
  const unsubscribe = store.subscribe(() => {
    if (selectUserLanguagePairCode(store.getState()) === code) stop();
  });
  changeSaving(1);
};

/**
 * Adds the language after the wizard's last step. The opener has led the learner on by the time the
 * server answers, so a failure is offered for a retry wherever they are.
 */
export const saveChosenLanguage = async (context: LanguageSelectionContext): Promise<void> => {
  const isWanted = beginErrand();
  changeSaving(1);
  try {
    await addNewLanguage(context).catch((failure) => {
      // Over the screen of a disabled language no alert stays open.
      if (!isWanted() || selectIsUserLanguageDisabled(store.getState())) throw failure;
      return withRetryModal(() => addNewLanguage({ ...context, onFinish: noop }));
    });
  } catch (failure) {
    log('warn', `The chosen language was not added: ${getErrorMessage(failure)}`, 'ONBOARDING');
  } finally {
    changeSaving(-1);
  }
};
