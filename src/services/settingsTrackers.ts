/*
 * Sends the analytics events for settings, profile and onboarding. The reset, difficulty and
 * language events run their levels through one formatter, so they report them in the same form.
 * The trackers without levels mostly come from createTracker, which takes the event's name and,
 * where there is an argument, a function that turns it into properties.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { analytics } from './analytics';
import { getLanguageForAnalyticsEvent } from './analyticsProperties';
import { createTracker } from './createTracker';

type Levels = {
  userLevel: Level;
  userPronunciationLevel: PronunciationLevel;
};

/**
 * Picks the two levels by name, so no other field of the argument gets into an event.
 */
const format = ({ userLevel, userPronunciationLevel }: Levels) => ({
  userLevel: formatUserLevel(userLevel),
  userPronunciationLevel: formatPronunciationLevel(userPronunciationLevel),
});

/**
 * The event carries one text: ['a', 'b'] becomes { reason: 'a,b' }, and an empty list gives an
 * empty text.
 */
const joinReasons = (reasons: readonly string[]) => ({ reason: reasons.join(',') });

/** Takes the levels from before the reset. */
export const trackAllDataReset = (levels: Levels) =>
  analytics.track('set_reset_all_data', { ...getLanguageForAnalyticsEvent(), ...format(levels) });
/** Takes the levels from before the change. */
export const trackDifficultyChanged = (levels: Levels) =>
  analytics.track('set_difficulty_changed', {
    ...getLanguageForAnalyticsEvent(),
    ...format(levels),
  });
/**
 * Names both languages itself instead of spreading getLanguageForAnalyticsEvent(). The rest that
 * is left after taking out the two codes is the levels.
 */
export const trackLanguageChanged = ({
  fromLangPairCode,
  toLangPairCode,
  ...levels
}: Levels & { fromLangPairCode: LanguagePairCode; toLangPairCode: LanguagePairCode }) =>
  analytics.track('set_language_changed', {
    fromLanguage: fromLangPairCode,
    toLanguage: toLangPairCode,
    ...format(levels),
  });
export const trackFlashcardsFrozen = createTracker('set_flashcards_frozen', joinReasons);
export const trackFlashcardsUnfrozen = createTracker('set_flashcards_unfrozen', joinReasons);
export const trackUserProfileOpened = createTracker('hsc_user_profile_opened');
export const trackSettingsButtonTapped = createTracker('hsc_settings_button_tapped');
/** Sent before the account is gone. */
export const trackUserAccountDeleted = createTracker('set_user_account_deleted');
export const newUserOnboardingStartedEvent = (): void =>
  analytics.track('Acquisition - New User Onboarding', {});
export const trackChangeAvatarTapped = createTracker(
  'ulp_change_avatar_tapped',
  (userAlreadyHadAnAvatar: boolean) => ({ userAlreadyHadAnAvatar }),
);
export const trackUserAvatarUpdated = createTracker('ulp_user_avatar_updated');
