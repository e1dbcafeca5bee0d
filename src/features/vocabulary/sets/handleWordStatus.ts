/*
 * Tracks the decision, sends it to the service and then tells the store. If the request fails, the
 * error goes to the caller and nothing is dispatched, though the event has already been tracked.
 */
import { analytics } from '#/services/analytics';
import { setWordStatus } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { wordStatusUpdated } from '#/state/languageProgress';
import { store } from '#/state/store';

const decisions = {
  known: { event: 'Card Creation - Know It', status: { known: true } },
  skipped: { event: 'Card Creation - Skip It', status: { skipped: true } },
} as const;

/** Records that the learner knows the word, or doesn't want to learn it now. */
export const handleWordStatus = async (
  { id }: { id: string },
  decision: keyof typeof decisions,
): Promise<void> => {
  const { event, status } = decisions[decision];
  // Begun before the request, so that the check below covers the whole wait.
  const isWanted = beginErrand({ ofPair: true });
  analytics.track(event);
  await setWordStatus({ id, status });
  if (isWanted()) store.dispatch(wordStatusUpdated());
};
