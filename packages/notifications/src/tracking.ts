/*
 * Turns categories and permission states into the values reported to analytics.
 */
import type { NotificationPermissionStatus } from './notificationsService';
import * as pushCategories from './pushCategories';

export { getNotificationContext } from './pushCategories';

export const DEFAULT_TRACKING_PROPS = { channel: 'Push' } as const;

/** Every hyphen becomes a blank: "Funding deposit credited". */
export const getPushNotificationCategory = (category: unknown): string =>
  pushCategories.getPushNotificationCategory(category).replaceAll('-', ' ');

/**
 * NOT_SET has no reported state, so callers must cope with undefined. The lookup relies on a key
 * for each status.
 */
const PERMISSION_STATES = {
  ALLOWED: 'Enabled',
  SNOOZED: 'Snoozed',
  BLOCKED: 'Disabled',
  NOT_SET: undefined,
} as const;

export const getTrackingPermissionState = (status: NotificationPermissionStatus) =>
  PERMISSION_STATES[status];
