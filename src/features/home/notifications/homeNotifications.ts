/*
 * Turns stored notifications into what the learner is shown: merges them, decides which are new,
 * and groups them by day. Published entries come from the Firebase state and must pass a check of
 * start, language and app version; entries for one user come from their own slice and take their
 * texts from the built-in map. Both exported selectors that read the state start from that merged
 * list and share isNew, which weighs a start against a last-seen date. Nothing here writes state,
 * but the clock is read along the way, so the same state can give another result later.
 */
import type { LanguagePairCode, UserSpecificNotificationType } from '@tavrel/models';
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
import { userSpecificNotificationsMap } from './userSpecificNotificationsMap';

export type HomeNotification = PublishedNotification & {
  isUserSpecific?: boolean;
  type?: UserSpecificNotificationType;
};
export type HomeNotificationView = HomeNotification & { seen: boolean };
export type HomeNotificationGroup = {
  /** The local day on which they start. */
  date: string;
  singleNotifications: HomeNotificationView[];
};

type Timed = Pick<HomeNotification, 'startDate'>;

/**
 * A missing start counts as the present moment, so such an entry is grouped under today and stays
 * new against a last-seen date in the past.
 */
const getStart = ({ startDate }: Timed) =>
  startDate === undefined ? DateTime.now() : DateTime.fromISO(startDate);

/**
 * A result of 0 passes as well as a negative one, so the bound is inclusive.
 */
export const getIsHomeNotificationForThisVersion = ({ minVersion }: PublishedNotification) =>
  minVersion === undefined || compareVersions(minVersion, device.appVersion) < 1;

/** An entry that can't be read shows nowhere: what is stored may come from an earlier version. */
const isForLearner = (notification: PublishedNotification, code: LanguagePairCode) => {
  // An unreadable start gives an invalid date, while other bad fields may throw; both end in
  // false, so one bad entry can't break the whole list.
  try {
    return (
      getStart(notification).isValid &&
      (notification.languages === undefined || notification.languages.includes(code)) &&
      getIsHomeNotificationForThisVersion(notification)
    );
  } catch {
    return false;
  }
};

const selectVisibleHomeNotifications = (state: RootState): HomeNotification[] => {
  const code = selectUserLanguagePairCode(state);
  // Without a language pair no published entry can be matched, yet the user-specific ones below
  // still come through.
  const published = code
    ? state.firebaseState.notifications.filter((notification) => isForLearner(notification, code))
    : [];
  // The entry is spread after the built-in texts, so a field it carries itself wins over the
  // map's.
  const userSpecific = state.homeUserSpecificNotifications.notifications.map((entry) => ({
    ...userSpecificNotificationsMap[entry.type],
    ...entry,
    isUserSpecific: true,
  }));
  return [...published, ...userSpecific];
};

const hasBeenSeen = (notification: Timed, lastSeen: string) =>
  getStart(notification) < DateTime.fromISO(lastSeen);

/** Where the learner's last look at the notifications counts for one language, that language's. */
const isNew =
  (state: RootState, code: LanguagePairCode | undefined) => (notification: HomeNotification) =>
    code !== undefined &&
    !hasBeenSeen(
      notification,
      notification.languages?.includes(code)
        ? (selectUserLanguagePreferences(state)?.lastHomeNotificationDate ?? '2021-01-01')
        : selectUserPreferences(state).lastHomeNotificationDate,
    );

/**
 * Without a language pair isNew is false for every entry, and so is this.
 */
export const selectHasNewHomeNotifications = (state: RootState): boolean =>
  selectVisibleHomeNotifications(state).some(isNew(state, selectUserLanguagePairCode(state)));

/** What is addressed to one learner is due when it arrives, whatever its start says. */
export const isHomeNotificationActive = ({
  endDate,
  isUserSpecific,
  startDate,
}: HomeNotification): boolean => {
  const now = DateTime.now();
  // The end is checked first, so a past end hides even a user-specific entry, which is otherwise
  // spared the check of its start.
  if (endDate !== undefined && DateTime.fromISO(endDate) < now) return false;
  return isUserSpecific || startDate === undefined || DateTime.fromISO(startDate) < now;
};

export const groupAndSortHomeNotifications = (
  notifications: readonly HomeNotificationView[],
): HomeNotificationGroup[] => {
  // Entries of one day keep the order in which they came in; only the days are sorted.
  const byDate = new Map<string, HomeNotificationView[]>();
  for (const notification of notifications) {
    const date = getStart(notification).toISODate()!;
    byDate.set(date, [...(byDate.get(date) ?? []), notification]);
  }
  // Year-month-day strings of fixed width compare as dates do, so the latest day comes first. Map
  // keys are unique, so the comparator never meets a tie.
  return [...byDate]
    .sort(([left], [right]) => (left < right ? 1 : -1))
    .map(([date, singleNotifications]) => ({ date, singleNotifications }));
};

export const selectHomeNotificationGroups = (state: RootState): HomeNotificationGroup[] => {
  const isStillNew = isNew(state, selectUserLanguagePairCode(state));
  return groupAndSortHomeNotifications(
    selectVisibleHomeNotifications(state)
      .filter(isHomeNotificationActive)
      .map((notification) => ({ ...notification, seen: !isStillNew(notification) })),
  );
};

/** For a notification by itself, measured against one date. */
export const homeNotificationToHomeNotificationView = (
  notification: HomeNotification,
  lastSeen: string,
): HomeNotificationView => {
  // Only these three fields are carried over as they are; type, endDate and isUserSpecific are
  // dropped from the view.
  const { description, title, url } = notification;
  const start = getStart(notification);
  return {
    description,
    title,
    url,
    startDate: start.toISO() ?? undefined,
    seen: DateTime.fromISO(lastSeen) >= start,
  };
};
