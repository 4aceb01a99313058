/*
 * Registers the reducer and effects under 'notifications' as a side effect of being imported.
 */
import { moduleManager } from '@frontend/app-core';
import { notificationEffects } from './notificationEffects';
import { notificationsReducer } from './notificationsSlice';

moduleManager.defineModule('notifications', () => ({
  reducers: { notifications: notificationsReducer },
  effects: notificationEffects,
}));
