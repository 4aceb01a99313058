import { defineFeature, sheet } from '../../base/registry';
import type { TradeEntryAsset } from '../../trading/trade';

import { flags } from './flags';

export type ActionCategory = 'TRADING' | 'TRANSFER';

export interface ActionPanelParams {
  filterCategory?: ActionCategory;
  /** The kind of scheduled order that the customer has chosen already. */
  orderType?: 'recurring' | 'custom';
  asset?: TradeEntryAsset;
}

interface LongPressParams {
  asset: TradeEntryAsset;
  filterCategory?: ActionCategory;
  /** Where the panel was opened, for analytics. */
  from?: string;
}

export const routes = {
  root: {
    ActionPanel: sheet<ActionPanelParams | undefined>({ access: 'everybody' }),
    LongPressAssetPanel: sheet<LongPressParams>({ access: 'everybody' }),
    OrderTypeSheet: sheet(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
