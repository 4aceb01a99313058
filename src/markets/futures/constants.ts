import type { AssetReference } from '@frontend/trading-utils';

/** Margins, sizes, fees and payouts are in dollars. */
export const FUTURES_PAYMENT_CURRENCY = 'USD';

/** The smallest and the largest margin, in dollars; an instrument may set a lower maximum. */
export const MINIMUM_ORDER_AMOUNT = 5;
export const DEFAULT_MAX_ORDER_SIZE = 100_000;

export const DEFAULT_LEVERAGE = 10;

/** The largest part of the margin that a stop-loss may cost. */
export const DEFAULT_MAX_LOSS_PERCENTAGE = 45;
export const DEFAULT_MAX_LOSS_RATIO = 0.45;

export const DEFAULT_FUTURES_PAYMENT_ASSETS: readonly (AssetReference & { asset_class: string })[] =
  ['USD', 'USDC', 'USDG', 'USDT'].map((asset) => ({ asset, asset_class: 'currency' }));

export const ALLOWED_FUTURES_PAYMENT_ASSETS_BY_ASSET_CLASS: readonly string[] = [
  'currency',
  'tokenized_asset',
  'equity',
];

/** What is paid from these is typed and shown in dollars. */
export const METHODS_TO_SHOW_IN_DEFAULT_CURRENCY: readonly string[] = ['crypto', 'stock'];
