/*
 * Describes one offer of a survey as a closed set of type names with a start and an end date. The
 * entry takes its type from the union, so a name outside the three fails the entry.
 */
import { z } from 'zod';
import { IsoDateStringSchema } from './isoDates';
import { plainGuard } from './plainGuard';

/** Points in a learner's time with the app at which a short survey is offered. */
export const UserSpecificNotificationTypeSchema = z.union([
  z.literal('one_week_check_in'),
  z.literal('one_month_check_in'),
  z.literal('three_month_check_in'),
]);
export type UserSpecificNotificationType = z.infer<typeof UserSpecificNotificationTypeSchema>;
export const isUserSpecificNotificationType = plainGuard(UserSpecificNotificationTypeSchema);

/**
 * Each date is checked on its own; the schema does not compare the two.
 */
export const UserSpecificNotificationEntrySchema = z.object({
  endDate: IsoDateStringSchema,
  startDate: IsoDateStringSchema,
  type: UserSpecificNotificationTypeSchema,
});
export type UserSpecificNotificationEntry = z.infer<typeof UserSpecificNotificationEntrySchema>;
