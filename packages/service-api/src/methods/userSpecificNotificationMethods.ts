import type { UserSpecificNotificationType } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { UserSpecificNotificationListResponseSchema } from '@tavrel/models/userSpecificNotificationListResponse';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

export const userSpecificNotificationMethods = {
  getUserSpecificNotifications: () =>
    makeRequestWithResponse(
      { endpoint: PATH.API_PREFIX + PATH.USER_NOTIFICATIONS, method: 'GET' },
      parseWith(UserSpecificNotificationListResponseSchema),
    ),

  expireUserSpecificNotification: (payload: { notification: UserSpecificNotificationType }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.USER_NOTIFICATION_EXPIRE,
      method: 'POST',
      payload,
    }),
};
