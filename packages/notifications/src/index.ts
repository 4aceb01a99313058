import './notificationsModule';

export * from './contentCards';
export * from './customerMessaging';
export * from './notificationLinks';
export * from './notificationsService';
export * from './notificationsSlice';
export { getNotificationTarget } from './notificationTarget';
export {
  describeCategory,
  getNotificationContext,
  getPushNotificationCategory,
} from './pushCategories';
export * as notificationTracking from './tracking';
export * from './useNotifications';
export * from './useRequestNotificationPermission';
export * from './userNotificationsQuery';
export * from './VorlanNotificationsModule';
