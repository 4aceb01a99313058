import './messagingModule';

export * from './BannerCarousel';
export * from './connectivityStatus';
export { createRequiredContext } from './createRequiredContext';
export * from './Dialog';
export * from './DismissibleNotification';
export * from './dismissals';
export * from './NotificationsStack';
export * from './Popover';
export { useSheet } from './useSheet';
