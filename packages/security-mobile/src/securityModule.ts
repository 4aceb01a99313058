/*
 * Registers the flags and translations under 'authentication' as soon as it is imported.
 */
import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { securityMobileLanguages } from './lang';

moduleManager.defineModule('authentication', () => ({
  featureFlags: flags,
  translations: securityMobileLanguages,
}));
