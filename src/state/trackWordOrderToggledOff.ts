/*
 * Reports to analytics that word order was switched off, with the source and the pair's levels,
 * and sends nothing while no language pair is selected.
 */
import { analytics } from '#/services/analytics';
import { getLevelsOfPairForAnalyticsEvent } from '#/services/analyticsProperties';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import { store } from './store';

export const trackWordOrderToggledOff = (source: string): void => {
  const code = selectUserLanguagePairCode(store.getState());
  if (!code) return;
  analytics.track('Word Order toggled off', {
    source,
    ...getLevelsOfPairForAnalyticsEvent(code),
  });
};
