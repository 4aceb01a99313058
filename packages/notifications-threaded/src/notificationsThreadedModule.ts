import { moduleManager } from '@frontend/app-core';
import { flags as notificationsThreadedFlagConfig } from './flags';

/** The texts are English only, so far. */
const notificationsThreadedLanguages = {};

moduleManager.defineModule('notificationsThreaded', () => ({
  featureFlags: notificationsThreadedFlagConfig,
  translations: notificationsThreadedLanguages,
}));
