import { readableItems } from '@tavrel/models/readableItems';
import { DateTime } from 'luxon';
import { z } from 'zod';
import type { PublishedNotification } from '#/state/firebaseState';
import { firebaseApp } from './firebaseApp';

const DateSchema = z.string().refine((text) => DateTime.fromISO(text).isValid);

const PublishedNotificationSchema = z.object({
  title: z.string(),
  description: z.string().default(''),
  url: z.string().optional(),
  startDate: DateSchema.optional(),
  endDate: DateSchema.optional(),
  // A language that is younger than this app makes no announcement unreadable.
  languages: z.array(z.string()).optional(),
  minVersion: z.string().optional(),
});

/** Nobody checks what the makers publish. */
export const getHomeNotifications = () =>
  readableItems(PublishedNotificationSchema).parse(
    firebaseApp.getRemoteConfigList('notifications'),
  ) as PublishedNotification[];
