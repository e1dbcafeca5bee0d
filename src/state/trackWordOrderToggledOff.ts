import { analytics } from '#/services/analytics';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from './learnSelectors';
import { formatPronunciationLevel, formatUserLevel } from './preferenceRecords';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import { store } from './store';

export const trackWordOrderToggledOff = (source: string): void => {
  const state = store.getState();
  const code = selectUserLanguagePairCode(state);
  if (!code) return;
  analytics.track('Word Order toggled off', {
    source,
    userLevel: formatUserLevel(selectGetUserLevel(state)(code)),
    userPronunciationLevel: formatPronunciationLevel(selectGetUserPronunciationLevel(state)(code)),
  });
};
