/*
 * Handles applause for the guided learning quote and its dismissal. Both handlers read the quote
 * from the store, update it there first, track the event and then send the server the full new
 * state of the quote. Without a quote or a current task they do nothing.
 */
import { log } from '#/services/log';
import { invokeInServer } from '#/services/serviceClient';
import {
  dismissGuidedLearningQuote,
  selectGuidedLearningData,
  updateGuidedLearningQuoteClaps,
} from '#/state/guidedLearning';
import { store } from '#/state/store';
import { getCurrentChapterAndWeek } from './getCurrentChapterAndWeek';
import {
  trackUserClapsAndClosesGuidedLearningQuote,
  trackUserClapsGuidedLearningQuote,
  trackUserClosesGuidedLearningQuoteWithoutClaps,
} from './guidedLearningTrackers';

/** The quote, and the chapter that it is shown with: that of the current task. */
const getShownQuote = () => {
  const { quote, tasks = [] } = selectGuidedLearningData(store.getState()) ?? {};
  // The check on tasks also keeps getCurrentChapterAndWeek from throwing on an empty list.
  if (!quote || tasks.length === 0) return undefined;
  const { chapter: chapterId, week: weekId } = getCurrentChapterAndWeek(tasks);
  return { quote, chapterId, weekId };
};

const sendQuote = (params: {
  chapterId: number;
  weekId: number;
  claps: number;
  dismissed: boolean;
}) => {
  // Not awaited: a failure is logged, and the change in the store stays.
  invokeInServer('updateGuidedLearningQuote', { params }).catch((failure) =>
    log('warn', `The quote was not updated: ${failure}`, 'GUIDED_LEARNING'),
  );
};

export const processOnQuoteClap = (): void => {
  const shown = getShownQuote();
  if (!shown) return;
  const { quote, ...place } = shown;
  // Counted from the store at each call, so two claps in a row send 1 and then 2, the total and
  // not the increase.
  const claps = quote.claps + 1;
  store.dispatch(updateGuidedLearningQuoteClaps(claps));
  trackUserClapsGuidedLearningQuote({ claps, quote: quote.text });
  sendQuote({ ...place, claps, dismissed: quote.dismissed });
};

export const processOnQuoteDismiss = (): void => {
  const shown = getShownQuote();
  if (!shown) return;
  const { quote, ...place } = shown;
  // Taken before the dispatch; the count decides which of the two events is tracked.
  const { claps, text } = quote;
  store.dispatch(dismissGuidedLearningQuote());
  if (claps > 0) trackUserClapsAndClosesGuidedLearningQuote({ claps, quote: text });
  else trackUserClosesGuidedLearningQuoteWithoutClaps(text);
  sendQuote({ ...place, claps, dismissed: true });
};
