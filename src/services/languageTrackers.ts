/*
 * Reports to analytics which language pair a learner adds, switches to or picks during onboarding.
 * Adding and switching share one event and differ in a property, while onboarding reads the user
 * ID from the store and sends a series of its own.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { store } from '#/state/store';
import { analytics } from './analytics';

const trackLanguageUpdated = (code: LanguagePairCode, updatedLanguage: 'added' | 'switched') =>
  analytics.track('Language Updated', {
    primaryLearningLanguage: getLearnLanguage(code),
    updatedLanguage,
  });

export const trackLanguageSwitched = (code: LanguagePairCode): void =>
  trackLanguageUpdated(code, 'switched');

/**
 * A new pair counts as a switch too, so one call sends two events, 'added' before 'switched'.
 */
export const trackLanguageAdded = (code: LanguagePairCode): void => {
  trackLanguageUpdated(code, 'added');
  trackLanguageSwitched(code);
};

export const trackFirstLanguageAdded = (
  code: LanguagePairCode,
  level: Level,
  pronunciationLevel: PronunciationLevel,
): void => {
  const userId = store.getState().secure.userID;
  // Without a user ID nothing goes out, not even the three events that don't take it.
  if (!userId) return;
  // The pair is put on the user before the events that tell of the same choice.
  analytics.identify(userId, { onboardingLanguage: code });
  analytics.track('Onboarding - Language Selected', { language: code });
  analytics.track('Onboarding - Proficiency Level Selected', {
    languageLevel: formatUserLevel(level),
  });
  analytics.track('Onboarding - Pronunciation Level Selected', {
    pronunciationLevel: formatPronunciationLevel(pronunciationLevel),
  });
};
