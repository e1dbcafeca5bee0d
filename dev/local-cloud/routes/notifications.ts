/*
 * Tells the app which check-in question is due, counted from the learner's sign-up, and records
 * the ones that are over. Nothing is scheduled: the periods are worked out anew at each request,
 * and a recorded type is left out.
 */
import {
  PATH,
  type UserSpecificNotificationEntry,
  type UserSpecificNotificationType,
  UserSpecificNotificationTypeSchema,
} from '@tavrel/models';
import { DateTime, type DurationLike } from 'luxon';
import { z } from 'zod';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const ExpirySchema = z.object({ notification: UserSpecificNotificationTypeSchema });

/** How long after the sign-up learners are asked how they get on, until the next question comes. */
const checkIns: [UserSpecificNotificationType, from: DurationLike, until: DurationLike][] = [
  ['one_week_check_in', { weeks: 1 }, { months: 1 }],
  ['one_month_check_in', { months: 1 }, { months: 3 }],
  ['three_month_check_in', { months: 3 }, { months: 6 }],
];

const expiredOf = ({ accountStore }: ServiceContext) =>
  accountStore<string>('expiredNotifications');

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.USER_NOTIFICATIONS,
    handler: (context): UserSpecificNotificationEntry[] => {
      const signUp = DateTime.fromISO(context.learner.createdAt) as DateTime<true>;
      return checkIns.flatMap(([type, from, until]) => {
        const [start, end] = [signUp.plus(from), signUp.plus(until)];
        // The start belongs to the period and the end doesn't, so two questions are never due
        // together. After a sign-up on 10 January the first runs from 17 January up to 10
        // February, the moment the second begins.
        const isDue = start <= context.now && context.now < end;
        return isDue && !expiredOf(context).has(type)
          ? [{ type, startDate: start.toISO(), endDate: end.toISO() }]
          : [];
      });
    },
  },
  {
    method: 'POST',
    path: PATH.API_PREFIX + PATH.USER_NOTIFICATION_EXPIRE,
    handler: (context) => {
      const { notification } = ExpirySchema.parse(context.body);
      // Only the presence of the key is checked above; the time is not read here.
      expiredOf(context).set(notification, context.now.toISO());
    },
  },
];
