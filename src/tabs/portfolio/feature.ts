/*
 * Describes the portfolio tab to the registry: its routes, link, reducer, provider and flags go to
 * defineFeature in one object. The link names its route by the key used under HomeTabs.
 */
import { defineFeature, sheet, sheets, tab } from '../../base/registry';
import { balanceReducer } from './balanceSlice';
import { flags } from './flags';
import { PortfolioSdkSettingsProvider } from './PortfolioSdkSettingsProvider';

export const routes = {
  HomeTabs: { Portfolio: tab({ order: 30, address: '/portfolio' }) },
  root: {
    FuturesIntroPanel: sheet<{ asset?: string }>(),
    ...sheets('IposIntroPanel', 'UnifiedEquitiesFeatureIntroPanel'),
  },
};

export const feature = defineFeature({
  routes,
  // A dynamic import: the screens' modules load when this is called, not with the registry.
  screens: () => import('./screens'),
  links: { portfolio: { route: 'Portfolio' } },
  reducers: { balance: balanceReducer },
  providers: [PortfolioSdkSettingsProvider],
  flags,
});
