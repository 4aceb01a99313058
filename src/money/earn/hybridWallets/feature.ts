/*
 * Declares the wallet list, its menu and the key screen as routes, with the flag for key ejection,
 * and loads their components on demand.
 */
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';
import { defineFeature, screen, sheet } from '../../../base/registry';

export const routes = {
  root: {
    HybridWallets: screen({ address: '/earn/wallets' }),
    HybridWalletMenu: sheet<{ address: string }>(),
    HybridWalletKey: screen<{ address: string }>(),
  },
};

export const flags = defineFlags({ enableKeyEjection: { defaultValue: false, demo: true } });

/**
 * Merges the flag into the global type, so its name is known wherever flags are read.
 */
declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
