/*
 * Decides which optional features a learner gets, from the language pair, the remote flags and the
 * stored preferences. The flags do not come from the state argument, so a changed flag alone does
 * not change the state these selectors receive.
 */
import type { LanguagePairCode } from '@tavrel/models';
import {
  isSupportedBotWordGameLanguage,
  isSupportedPronunciationFeedbackLanguage,
} from '@tavrel/utils/languages';
import {
  selectOnboardingTutorialCompleted,
  selectOnboardingTutorialSkipped,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { getIsBotWordGameEnabled, getIsHotOnboardingEnabled } from './remoteConfigFlags';

type MaybePair = {
  langPairCode?: LanguagePairCode;
};

/**
 * Without a pair the answer is false, and the flag is read only for a supported language.
 */
export const canSeeBotWordGameIcon = ({ langPairCode }: MaybePair): boolean =>
  langPairCode !== undefined &&
  isSupportedBotWordGameLanguage(langPairCode) &&
  getIsBotWordGameEnabled();

export const canUsePronunciationFeedbackFeature = ({ langPairCode }: MaybePair): boolean =>
  langPairCode !== undefined && isSupportedPronunciationFeedbackLanguage(langPairCode);

/**
 * The element type admits undefined so that a learner without a pair can be looked up and gets
 * false.
 */
const bootcampLanguages: readonly (LanguagePairCode | undefined)[] = ['en-US_es-MX', 'en-US_fr-FR'];
export const selectIsBootcampEnabledLanguage = (state: RootState) =>
  bootcampLanguages.includes(selectUserLanguagePairCode(state));

export const selectRealTimeConfig = (state: RootState) => state.realTimeConfig;

export const selectShouldShowInitialOnboardingTutorial = (state: RootState) =>
  getIsHotOnboardingEnabled() &&
  !selectOnboardingTutorialSkipped(state) &&
  !selectOnboardingTutorialCompleted(state);
