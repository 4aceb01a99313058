import './preferenceCenterModule';

export { useUpdatePreferences } from './data/useUpdatePreferences';
export * from './operations';
export * from './promo/NotificationPermissionPromoDialog';
export * from './promo/useNotificationPermissionPromo';
export { PreferenceCenterRoutes, PreferenceCenterStack } from './screens/PreferenceCenterStack';
