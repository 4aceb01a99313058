export * from './BannerCarousel';
export * from './connectivityStatus';
export * from './Dialog';
export * from './DismissibleNotification';
export * from './NotificationsStack';
export * from './Popover';
