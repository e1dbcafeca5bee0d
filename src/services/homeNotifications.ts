import type { LanguagePairCode } from '@tavrel/models';
import { firebaseApp } from './firebaseApp';

/** An announcement that the makers publish for everybody. */
export type PublishedNotification = {
  title: string;
  description: string;
  url?: string;
  /** Absent: from now on. */
  startDate?: string;
  endDate?: string;
  languages?: LanguagePairCode[];
  /** The lowest app version that shows it. */
  minVersion?: string;
};

export const getHomeNotifications = () =>
  firebaseApp.getRemoteConfigList('notifications') as PublishedNotification[];
