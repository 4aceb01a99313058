/*
 * Registers the flags and translations with the app's module manager, as a side effect of being
 * imported.
 */
import { moduleManager } from '@frontend/app-core';
import { flags as notificationsThreadedFlagConfig } from './flags';
import { notificationsThreadedLanguages } from './lang';

moduleManager.defineModule('notificationsThreaded', () => ({
  featureFlags: notificationsThreadedFlagConfig,
  translations: notificationsThreadedLanguages,
  experiments: [],
}));
