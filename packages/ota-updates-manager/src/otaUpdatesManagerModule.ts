/*
 * Registers this package's translations with the module manager as soon as it is imported.
 */
import { moduleManager } from '@frontend/app-core';
import { otaUpdatesManagerLanguages } from './lang';

moduleManager.defineModule('otaUpdatesManager', () => ({
  translations: otaUpdatesManagerLanguages,
}));
