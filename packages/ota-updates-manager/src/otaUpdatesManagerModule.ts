import { moduleManager } from '@frontend/app-core';

/** By language. English stands in `texts.ts`. */
const otaUpdatesManagerLanguages = {};

export const otaUpdatesManagerModuleConfig = moduleManager.defineModule(
  'otaUpdatesManager',
  () => ({ translations: otaUpdatesManagerLanguages }),
);
