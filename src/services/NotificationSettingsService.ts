/*
 * Reads the member's notification settings and writes them back whole, each method handing one
 * endpoint to `request` and returning the promise it gets.
 */
import { ApiEndpoints } from 'ov-mobile-shared/src/api/endpoints';
import type { NotificationSettings } from 'ov-mobile-shared/src/api/records';
import { request } from './request';

export const NotificationSettingsService = {
  getNotificationSettings: () => request(ApiEndpoints.GET_NOTIFICATION_SETTINGS),

  /** Takes all settings, changed or not. */
  updateNotificationSettings: (body: NotificationSettings) =>
    request(ApiEndpoints.UPDATE_NOTIFICATION_SETTINGS, { body }),
};
