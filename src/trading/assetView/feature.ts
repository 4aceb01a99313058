/*
 * Declares the asset pages to the app's registry: their routes and sheets with the parameters each
 * takes, slots, reducers, flags and an incoming link. The reducer keys are the names under which
 * the state is found, so `assetView` has to match what the selector in the slice reads.
 */
import type { ReactNode } from 'react';
import { openRoute } from '../../base/navigation';
import { defineFeature, screen, sheet, sheets, slot } from '../../base/registry';
import type { AssetDelistingParams } from '../../markets/markets';

import { assetPriceChartReducer } from './assetPriceChartSlice';
import { assetViewReducer } from './assetViewSlice';
import { flags } from './flags';
import type {
  AssetParams,
  AssetSectionProps,
  Described,
  EarnSheetParams,
  PageAsset,
  RangeFigures,
  StatSheetParams,
} from './params';

/**
 * Given to routes that are open to everybody. Routes declared without it, such as the earn and
 * payment fee sheets, keep the registry's default access.
 */
const PUBLIC = { access: 'everybody' } as const;

/**
 * The first part of a link for each class. A class that isn't listed, or is missing, becomes
 * `asset`.
 */
const LINKS: Record<string, string> = {
  bundle: 'bundle',
  equity: 'equity',
  tokenized_asset: 'tokenized-stock',
};
/**
 * An asset XYZ of class `tokenized_asset` gives the segments `tokenized-stock` and `XYZ`; without
 * a class it gives `asset` and `XYZ`. With no name there is no link.
 */
const link = ({ assetName, assetClass = '' }: Partial<AssetParams>) =>
  assetName ? [LINKS[assetClass] ?? 'asset', assetName] : undefined;

export const routes = {
  root: {
    Asset: screen<AssetParams>({ ...PUBLIC, link }),
    /** Without a class, it finds out which asset has that code. */
    AssetDeepLink: screen<{ assetName: string; assetClass?: string }>({ ...PUBLIC, link }),
    Asset24HRangePanel: sheet<{ asset: PageAsset }>(PUBLIC),
    Asset52WRangePanel: sheet<{ asset: PageAsset }>(PUBLIC),
    AssetDelistingPanel: sheet<AssetDelistingParams>(PUBLIC),
    AssetTradingActivityPanel: sheet(PUBLIC),
    AvailableToTradeBottomSheet: sheet<{ availableToTradeContent?: ReactNode }>(),
    BalanceChangeBottomSheet: sheet<{ title: string; body: string }>(),
    EarnBottomSheet: sheet<EarnSheetParams>(),
    EquitiesMarketButtonBottomSheet: sheet<Described & { showTradingHours?: boolean }>(PUBLIC),
    EquityStatsRangeBottomSheet: sheet<Described & RangeFigures>(PUBLIC),
    PaymentMethodsFeeBottomSheet: sheet<{ body: string }>(),
    StatListItemBottomSheet: sheet<StatSheetParams>(PUBLIC),
    TokenizedEquitiesMarketButtonBottomSheet: sheet<Described>(PUBLIC),
    ...sheets(
      'AverageBuyPriceBottomSheet',
      'CostBasisBottomSheet',
      'CustomTargetPriceShowcaseSheet',
      'FuturesConvertBottomSheet',
      'UnrealizedReturnBottomSheet',
    ),
  },
};

export const slots = {
  AssetOverview: slot<AssetSectionProps>(),
  BundlePage: slot<{ symbol: string }>(),
};

export const feature = defineFeature({
  routes,
  slots,
  // A dynamic import, so registering the feature doesn't load the code of its screens.
  screens: () => import('./screens'),
  reducers: { assetPriceChart: assetPriceChartReducer, assetView: assetViewReducer },
  flags,
  links: {
    asset: {
      route: 'AssetDeepLink',
      // Passes on the name alone and leaves the class for the route to find. A link without a name
      // opens nothing.
      open: ({ segments: [assetName] }) => assetName && openRoute('AssetDeepLink', { assetName }),
    },
  },
});
