/*
 * Describes a list of notification entries as a plain array: an empty list passes, while a single
 * faulty entry fails the whole list.
 */
import { z } from 'zod';
import { plainGuard } from './plainGuard';
import { UserSpecificNotificationEntrySchema } from './userSpecificNotifications';

export const UserSpecificNotificationListResponseSchema = z.array(
  UserSpecificNotificationEntrySchema,
);
export type UserSpecificNotificationListResponse = z.infer<
  typeof UserSpecificNotificationListResponseSchema
>;
export const isUserSpecificNotificationListResponse = plainGuard(
  UserSpecificNotificationListResponseSchema,
);
