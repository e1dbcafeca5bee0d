import { useRef, useState } from 'react';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { getQuickChatScenarioInfo } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { t } from '#/texts/i18n';
import { useSnackbar } from '#/ui-kit/Snackbar';
import { useIsShown } from '#/ui-kit/useIsShown';
import { markPracticedScenario } from '../markPracticedScenario';

/**
 * Rejects an answer whose messages are not an array, so the code after it can map over them. An
 * empty array passes.
 */
const fetchScenario = async (id: number) => {
  const scenario = await getQuickChatScenarioInfo({ id: String(id) });
  if (!Array.isArray(scenario?.messages)) throw new Error('The scenario has no messages');
  return scenario;
};

/** Fetches a scenario's dialogue and opens its practice, one at a time. */
export const useScenarioOpener = () => {
  const [isBusy, setIsBusy] = useState(false);
  // A ref, because a second tap can come before the render that follows setIsBusy and would still
  // see the old state.
  const isOpening = useRef(false);
  const isShown = useIsShown();
  const { showSnackbar } = useSnackbar();

  const openScenario = async (id: number) => {
    if (isOpening.current) return;
    isOpening.current = true;
    setIsBusy(true);
    const isPairWanted = beginErrand({ ofPair: true });
    // Asked anew after the wait, since the learner may have left the screen in the meantime; then
    // neither navigation nor snackbar should follow.
    const isWanted = () => isShown.current && isPairWanted();
    try {
      const scenario = await fetchScenario(id);
      if (isWanted()) {
        // flatMap drops the empty arrays, so lines with a missing or empty URL are not preloaded.
        preloadAudioUrls(scenario.messages.flatMap(({ audioUrl }) => audioUrl || []));
        navigationApi.navigate('QuickChatsScenarioPractice', {
          scenario,
          onBack: navigationApi.goBack,
          onBackToQuickChats: navigationApi.goBack,
          // The id is bound here, so the practice only has to report that it was completed.
          onPracticeCompletion: () => markPracticedScenario(id),
        });
      }
    } catch (error) {
      // Logged even when the learner has left and gets no snackbar.
      logFailure('The conversation did not open', error);
      if (isWanted()) showSnackbar(t('GENERIC_SERVER_ERROR'));
    }
    // Reached after success and failure alike, as the error is caught above. The lock is released
    // in any case, the state set only while the screen is shown.
    isOpening.current = false;
    if (isShown.current) setIsBusy(false);
  };

  return { isBusy, openScenario };
};
