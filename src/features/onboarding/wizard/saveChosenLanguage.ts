import type { LanguagePairCode } from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { useSyncExternalStore } from 'react';
import { createListeners } from '#/platform/listeners';
import { log } from '#/services/log';
import { waitForLanguageSwitch } from '#/services/preferences/languageLogics';
import { withRetryModal } from '#/services/withRetryModal';
import { beginErrand } from '#/state/errand';
import { switchToLanguage } from '#/state/preferences';
import { selectIsUserLanguageDisabled } from '#/state/realTimeConfigSelectors';
import { store } from '#/state/store';
import { noop } from '#/ui-kit/noop';
import type { LanguageSelectionContext } from './languageSelectionContext';
import { addNewLanguage } from './wizardActions';

/** One entry for each language that is on its way, telling whether its learner is still here. */
const saving = new Set<() => boolean>();
const listeners = createListeners<[]>();

const isSaving = () => [...saving].some((isWanted) => isWanted());

/** Whether a language that the learner has chosen is still on its way into the store. */
export const useIsSavingLanguage = (): boolean =>
  useSyncExternalStore(listeners.add, isSaving, isSaving);

/**
 * Tries once, and offers a failure for a retry: the opener of the wizard has led the learner on by the
 * time the server answers, so that happens wherever they are.
 */
const save = async (attempt: () => Promise<void>, retry = attempt): Promise<void> => {
  const isWanted = beginErrand();
  saving.add(isWanted);
  listeners.call();
  try {
    await attempt().catch((failure) => {
      // Over the screen of a disabled language no alert stays open.
      if (!isWanted() || selectIsUserLanguageDisabled(store.getState())) throw failure;
      return withRetryModal(retry);
    });
  } catch (failure) {
    log('warn', `The chosen language was not saved: ${getErrorMessage(failure)}`, 'ONBOARDING');
  } finally {
    saving.delete(isWanted);
    listeners.call();
  }
};

/** Adds the language after the wizard's last step. */
export const saveChosenLanguage = (context: LanguageSelectionContext): Promise<void> =>
  save(
    () => addNewLanguage(context),
    () => addNewLanguage({ ...context, onFinish: noop }),
  );

/** Goes back to a language that the learner once had, and has no other now. */
export const returnToLanguage = (
  { onFinish }: LanguageSelectionContext,
  code: LanguagePairCode,
): void => {
  void save(() => {
    store.dispatch(switchToLanguage(code));
    return waitForLanguageSwitch();
  });
  onFinish();
};
