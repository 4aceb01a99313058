import type { AssetReference } from '@frontend/trading-utils';

/** Of one purchase of a bundle of stocks. */
export const MAX_USD_TRADE_AMOUNT = 500_000;

export const USD_ASSET: AssetReference = { asset: 'USD', asset_class: 'currency' };
