/*
 * Tracks that the app was opened by tapping a remote push, and logs when no language pair is known
 * at that moment.
 */
import { analytics } from '#/services/analytics';
import type { EventProperties } from '#/services/analyticsMirror';
import { log } from '#/services/log';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';

export const trackOpenedAppByTappingNotification = (properties: EventProperties = {}): void =>
  analytics.track('notif_opened_app_by_tapping_notification', { ...properties });

/** A tapped push of ours brought the learner here; the app opens where it would anyway. */
export const openedAppViaRemotePushNotificationProcedure = async (
  data: Record<string, unknown> | undefined,
): Promise<void> => {
  // Compared with a string, because push data carries its values as strings; a boolean true or
  // missing data ends here untracked.
  if (data?.isRemote !== 'true') return;
  // The defaults keep both properties in the event even when the push lacks them.
  const { date = '', type = '' } = data as Record<string, string>;
  trackOpenedAppByTappingNotification({ date, type });
  if (selectUserLanguagePairCode(store.getState())) return;
  log(
    'debug',
    "Couldn't find a language code when processing opened app via remote notification",
    'openedAppViaRemotePushNotificationProcedure',
  );
};
