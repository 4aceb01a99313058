import type { AssetReference } from '@frontend/trading-utils';

/** How often the estimate is asked for again while the amount stands still. */
export const PROSPECTIVE_QUOTE_REFRESH_INTERVAL = 60_000;

/** Of what is held. */
export const QUICK_SELL_PERCENTAGES = [1, 0.75, 0.5, 0.25] as const;

/** The money that buys tokens. */
export const ALLOWED_ASSETS: readonly AssetReference[] = [
  { asset: 'USDC', asset_class: 'currency' },
];
export const ALLOWED_BALANCE_CODES = ALLOWED_ASSETS.map(({ asset }) => asset);
