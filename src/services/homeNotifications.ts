import type { PublishedNotification } from '#/state/firebaseState';
import { firebaseApp } from './firebaseApp';

export const getHomeNotifications = () =>
  firebaseApp.getRemoteConfigList('notifications') as PublishedNotification[];
