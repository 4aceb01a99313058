/*
 * Defines the btcVault module, whose enableBtcVault flag is off by default.
 */
import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('btcVault', () => ({
  featureFlags: { enableBtcVault: { type: 'boolean', defaultValue: false } },
}));
