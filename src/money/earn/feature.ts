/*
 * Describes the earn feature to the app's registry: its routes with their parameters, its section
 * on the asset page, its links, state, provider and flags. Screens, section and startup code sit
 * behind dynamic imports and load when asked for, whereas the reducer, provider and flags are
 * imported outright and come with this module.
 */
import { deferComponent } from '@frontend/app-core';
import { openRoute } from '../../base/navigation';
import { defineFeature, screen, sheet, sheets } from '../../base/registry';

import { EarnProvider } from './EarnProvider';
import { earnReducer } from './earnSlice';
import { flags } from './flags';
import type { VaultIntroParams } from './gates/params';
import type { EarnTab } from './home/tabs';
import type { EarnFlowParams } from './inputFlow/params';

interface AssetParams {
  asset: string;
}

export const routes = {
  root: {
    EarnView: screen<{ initialTab?: EarnTab } | undefined>({ address: '/earn' }),
    EarnAssetEarningScreen: screen<AssetParams>({ link: ({ asset }) => ['earn', 'asset', asset] }),
    PendingEarnAllocations: screen(),
    AllocateToEarn: screen(),
    BuyAndEarn: screen(),
    VaultIntroScreen: screen<VaultIntroParams>(),
    FixedRateIntroScreen: screen<{ maxApy: number }>(),
    EarnAllocateByAssetDeepLink: screen<Partial<AssetParams>>(),
    EarnDeFiDeepLink: screen<Partial<AssetParams>>(),
    EarnCADisclosure: sheet<{ onConfirm: () => void }>(),
    EarnDefiNotAvailableSheet: sheet<EarnFlowParams>(),
    EarnAssetLifetimeRewardsInfoPanel: sheet<AssetParams>(),
    EarnAssetUtilizedInfoPanel: sheet<AssetParams>(),
    EarnLifetimeRewardsPanel: sheet<{
      /**
       * Both amounts arrive as finished text, so whoever opens the sheet has to format them.
       */
      totalRewardedFormatted: string;
      last30dRewardsFormatted: string;
    }>(),
    EarnLast30DaysRewardsPanel: sheet<{ formattedLast30DaysRewards: string }>(),
    ...sheets(
      'AutoEarnInfoSheet',
      'BtcVaultUpsellSheet',
      'EarnBalancePanel',
      'EarnHomeAutoEarnPanel',
      'EarnPayoutInfoPanel',
    ),
  },
};

/** "earn", "earn/staking", "earn/allocate/ETH", "earn/defi/USDC" and "earn/asset/ETH". */
function openEarnLink([place, asset]: string[]): void {
  // Allocate and defi links go on even without an asset, as their routes accept none. The asset
  // screen requires one, so a bare "earn/asset" ends at the last line, like any unknown place, and
  // opens the home without a chosen tab.
  if (place === 'allocate') openRoute('EarnAllocateByAssetDeepLink', { asset });
  else if (place === 'defi') openRoute('EarnDeFiDeepLink', { asset });
  else if (place === 'asset' && asset) openRoute('EarnAssetEarningScreen', { asset });
  else openRoute('EarnView', place === 'staking' ? { initialTab: 'bondedEarn' } : undefined);
}

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  parts: {
    AssetOverview: {
      order: 20,
      // Left out for shares and for anyone signed out.
      when: ({ isAuthenticated, isShare }) => isAuthenticated && !isShare,
      component: deferComponent(
        () => import('./assetPage/EarnSection'),
        ({ EarnSection }) => EarnSection,
      ),
    },
  },
  startup: () => import('./Startup'),
  promptRank: 30,
  links: { earn: { route: 'EarnView', open: ({ segments }) => openEarnLink(segments) } },
  reducers: { earn: earnReducer },
  providers: [EarnProvider],
  flags,
});
