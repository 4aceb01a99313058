export {
  DismissibleNotification,
  type DismissibleNotificationProps,
} from './DismissibleNotification';
