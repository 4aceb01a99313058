/*
 * Ties each route name to the component that shows it; the names must be those declared in
 * feature.ts.
 */
import { NotificationsRouter } from './centre/NotificationsRouter';
import { ThreadDetailScreenWrapper } from './centre/ThreadDetailScreenWrapper';
import { NotificationsSettingsView } from './settings/NotificationsSettingsView';

export const screens = {
  Notifications: NotificationsRouter,
  NotificationThreadDetail: ThreadDetailScreenWrapper,
  NotificationsSettings: NotificationsSettingsView,
};
