/*
 * Tells whether any home notification is new to the learner. Published entries are filtered by
 * language and app version and joined with the user's own, and one that starts at or after the
 * last look is enough.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { DateTime } from 'luxon';
import { device } from '#/platform/device';
import type { PublishedNotification } from '#/state/firebaseState';
import {
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
  selectUserPreferences,
} from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import { compareVersions } from './compareVersions';

type Timed = Pick<PublishedNotification, 'startDate' | 'languages'>;

/** Nobody checks what the makers publish: an entry that can't be read shows nowhere. */
export const getIsHomeNotificationForThisVersion = ({ minVersion }: PublishedNotification) => {
  if (minVersion === undefined) return true;
  try {
    // A result of 0 passes as well, so the minimum version itself is included.
    return compareVersions(minVersion, device.appVersion) < 1;
  } catch {
    return false;
  }
};

const isVisible =
  (code: LanguagePairCode) =>
  (notification: PublishedNotification | null): notification is PublishedNotification =>
    Boolean(notification) &&
    (notification!.languages === undefined || notification!.languages.includes(code)) &&
    getIsHomeNotificationForThisVersion(notification!);

/** Where the learner's last look at the notifications counts for one language, that language's. */
const isNew =
  (state: RootState, code: LanguagePairCode) =>
  ({ startDate, languages }: Timed) => {
    const lastSeen = languages?.includes(code)
      ? (selectUserLanguagePreferences(state)?.lastHomeNotificationDate ?? '2021-01-01')
      : selectUserPreferences(state).lastHomeNotificationDate;
    // An entry without a start date counts as starting now, and so as new unless the last look
    // lies in the future.
    const start = startDate === undefined ? DateTime.now() : DateTime.fromISO(startDate);
    // An unreadable date compares as NaN, which makes this false: the entry isn't new.
    return start >= DateTime.fromISO(lastSeen);
  };

export const selectHasNewHomeNotifications = (state: RootState): boolean => {
  const code = selectUserLanguagePairCode(state);
  if (!code) return false;
  // The user's own notifications skip the language and version filter.
  const visible: Timed[] = [
    ...state.firebaseState.notifications.filter(isVisible(code)),
    ...state.homeUserSpecificNotifications.notifications,
  ];
  return visible.some(isNew(state, code));
};
