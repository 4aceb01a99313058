/*
 * Registers the portfolio's feature flags and their defaults with the app when it is imported.
 */
import { moduleManager } from '@frontend/app-core';

moduleManager.defineModule('portfolio', () => ({
  featureFlags: {
    dexEnabled: { type: 'boolean', defaultValue: false },
    enable24HIntervalInHomeScreen: { type: 'boolean', defaultValue: false },
    enable24HIntervalOnPortfolioScreen: { type: 'boolean', defaultValue: true },
  },
}));
