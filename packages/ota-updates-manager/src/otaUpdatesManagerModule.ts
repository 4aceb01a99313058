import { moduleManager } from '@frontend/app-core';
import { otaUpdatesManagerLanguages } from './lang';

export const otaUpdatesManagerModuleConfig = moduleManager.defineModule(
  'otaUpdatesManager',
  () => ({ translations: otaUpdatesManagerLanguages }),
);
