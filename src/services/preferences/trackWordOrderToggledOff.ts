/*
 * Reports to analytics that word order was switched off, with the given source and the levels of
 * the current pair; without a pair it sends nothing.
 */
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { analytics } from '../analytics';
import { getLevelsOfPairForAnalyticsEvent } from '../analyticsProperties';

export const trackWordOrderToggledOff = (source: string): void => {
  const code = selectUserLanguagePairCode(store.getState());
  if (!code) return;
  analytics.track('Word Order toggled off', {
    source,
    ...getLevelsOfPairForAnalyticsEvent(code),
  });
};
