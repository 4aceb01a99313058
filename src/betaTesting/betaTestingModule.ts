import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('agenticUIRedesign', () => ({
  featureFlags: { agenticUIRedesignEnabled: { type: 'boolean', defaultValue: false } },
}));
