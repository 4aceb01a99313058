/*
 * Declares the two asset routes, the link that leads to one of them, and a deferred import of
 * their screens.
 */
import { openRoute } from '../../base/navigation';
import { defineFeature, screen } from '../../base/registry';
import type { AssetParams } from '../../trading/assetView';

export const routes = {
  root: {
    Asset: screen<AssetParams>({ access: 'everybody' }),
    /** Without a class, it finds out which asset has that code. */
    AssetDeepLink: screen<{ assetName: string; assetClass?: string }>({ access: 'everybody' }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    asset: {
      route: 'AssetDeepLink',
      // The first segment is the asset's code; without one, no route is opened.
      open: ({ segments: [assetName] }) => assetName && openRoute('AssetDeepLink', { assetName }),
    },
  },
});
