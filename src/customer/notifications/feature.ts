/*
 * Declares the notification routes and registers them as a feature, along with the push effects.
 */
import '@frontend/notifications-threaded/module';
import { defineFeature, screen } from '../../base/registry';
import { pushEffects } from './pushEffects';

export const routes = {
  root: {
    Notifications: screen({ address: '/notifications' }),
    NotificationThreadDetail: screen<{ threadId: string }>(),
    NotificationsSettings: screen({ address: '/notifications/settings' }),
  },
};

export const feature = defineFeature({
  routes,
  // Imported on call, so the screens' code is not pulled in with the route definitions.
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  effects: { pushEffects },
});
