export {
  type NotificationSpec,
  NotificationsStack,
  type NotificationsStackProps,
} from './NotificationsStack';
