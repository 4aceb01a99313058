/*
 * Lists the grace period notification as a screen by name.
 */
import { GracePeriodNotification } from './GracePeriodNotification';

export const screens = { GracePeriodNotification };
