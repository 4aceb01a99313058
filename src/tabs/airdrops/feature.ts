/*
 * Registers the airdrop routes, an entry for the asset overview and an `airdrop` link that leads
 * to the details screen.
 */
import { deferComponent } from '@frontend/app-core';
import { openRoute } from '../../base/navigation';
import { defineFeature, screen, sheet } from '../../base/registry';

/** The code of the asset that a campaign hands out, or of one that it is about. */
interface CampaignParams {
  asset: string;
}

/**
 * `link` builds a path such as ['airdrop', 'BTC'], and `links.airdrop` below reads the asset back
 * from it, so the two must change together.
 */
export const routes = {
  root: {
    AirdropDetails: screen<CampaignParams>({ link: ({ asset }) => ['airdrop', asset] }),
    AirdropFailedBottomSheet: sheet<CampaignParams>(),
    HowDropsWork: sheet(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  parts: {
    AssetOverview: {
      order: 40,
      when: ({ isAuthenticated, isCoin }) => isAuthenticated && isCoin,
      component: deferComponent(
        () => import('./AirdropEntry'),
        ({ AirdropEntry }) => AirdropEntry,
      ),
    },
  },
  links: {
    airdrop: {
      route: 'AirdropDetails',
      // Without an asset segment the `&&` stops before `openRoute`, and no screen opens.
      open: ({ segments: [asset] }) => asset && openRoute('AirdropDetails', { asset }),
    },
  },
});
