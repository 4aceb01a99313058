export { Notification, type NotificationProps } from './Notification';
export {
  NotificationCloseButton,
  type NotificationCloseButtonProps,
} from './NotificationCloseButton';
export {
  ProFlatNotification,
  ProFlatNotificationCloseButton,
  type ProFlatNotificationProps,
} from './proFlat/ProFlatNotification';
export { type NotificationTone, useNotificationColors } from './useNotificationColors';
export {
  type NotificationDirection,
  type NotificationSize,
  useNotificationStyles,
} from './useNotificationStyles';
