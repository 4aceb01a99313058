import type { AssetReference } from '@frontend/trading-utils';
import { defineFeature, sheet } from '../../base/registry';
import type { FuturesPosition } from '../../markets/futures';

/** What is being shared: it chooses the first card, and its name in analytics. */
export type AssetShareType = 'asset-chart' | 'asset-pnl' | 'ipo-details';

interface ShareParams {
  /** Where the customer asked for it, as analytics name the place. */
  shareSource: string;
}

export const routes = {
  root: {
    FuturesSharePNLSheet: sheet<{ position: FuturesPosition; displayedIn: string }>(),
    ShareAssetSheet: sheet<
      ShareParams & { asset: AssetReference; shareType: AssetShareType; companyName?: string }
    >({ access: 'everybody' }),
    ShareBundleSheet: sheet<ShareParams & { bundleSymbol: string }>({ access: 'everybody' }),
    SharePortfolioSheet: sheet<ShareParams>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
