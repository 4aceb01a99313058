/*
 * Declares the search, external asset list and watchlist routes, of which the first two are open
 * to everybody, with screens imported on demand.
 */
import { defineFeature, screen } from '../../base/registry';
import type { AppSearchParams, SimpleExternalAssetListParams } from '../../markets/search';

export const routes = {
  root: {
    Search: screen<AppSearchParams>({ access: 'everybody' }),
    SimpleExternalAssetList: screen<SimpleExternalAssetListParams>({ access: 'everybody' }),
    Watchlist: screen(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
