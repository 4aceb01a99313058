/*
 * Declares the routes of the trade panels, with the params that each may be opened with, and ties
 * them to their components. Panels under `root` can open over any part of the app, while those
 * under `Trade` belong to the stack of the trade flow. The components come from a dynamic import,
 * so this table can be read without loading them.
 */
import type { AssetReference } from '@frontend/trading-utils';
import type { CallbackParam } from '../../../base/navigation';
import { defineFeature, screen, sheet, sheets } from '../../../base/registry';
import type { DefineRouteParams, TradeType } from '../router/params';
import type { InfoPanelParams } from './infoPanelParams';
import type { LateFact } from './lateFacts';

/**
 * The route names have to match the keys of `screens`.
 */
export const routes = {
  root: {
    InfoPanel: sheet<InfoPanelParams>(),
    PriceInfoPanel: sheet<{
      tradeType: TradeType;
      /**
       * In percent, not as a fraction: 0.5 stands for half a percent.
       */
      spread_percent?: number | string;
      /** The order runs later, at the price of that moment. */
      isEstimate?: boolean;
    }>(),
    QueuedOrderInfoPanel: sheet<{ amount: string; asset: string | AssetReference }>(),
    StillLoadingPanel: sheet<{ fact: LateFact; onKnown?: CallbackParam }>(),
    MarketHoursSpendAssetDisclaimerPanel: sheet<{ spendAsset: string; receiveAsset: string }>(),
    ...sheets(
      'CanadaClientCertificationInfoPanel',
      'FeeHolidayInfoSheet',
      'FractionalShareDisclaimerPanel',
      'PDTRestrictedPanel',
    ),
  },
  // In the flow's own stack, since cancelling leaves one screen of it.
  Trade: {
    CanadianSuitabilityLimitsPanel: sheet({ options: { gestureEnabled: false } }),
    RecurringOrderPlaidUpsell: screen<DefineRouteParams>(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
