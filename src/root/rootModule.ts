import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('root', () => ({
  featureFlags: {
    maintenanceModeFullScreenEnabled: { type: 'boolean', defaultValue: false },
    ignoreVorlanStatusAPI: { type: 'boolean', defaultValue: false },
    enableSentryBetaLogs: { type: 'boolean', defaultValue: false },
  },
}));
