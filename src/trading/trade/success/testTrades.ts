/*
 * Supplies sample amounts and finished trades for tests. A purchase is the base, spending 250 USD
 * at once, and a sale is built from it by swapping in other sides.
 */
import type { AssetAmount } from '@frontend/trading-utils';
import type { TradeSuccessParams } from './TradeSuccessParams';

const currency = (amount: string, asset: string, subclass: string): AssetAmount => ({
  amount,
  asset,
  asset_class: 'currency',
  subclass,
});

export const USD = currency('250', 'USD', 'fiat');
export const USDG = currency('250', 'USDG', 'stable_coin');
export const BTC = currency('0.00260362', 'BTC', 'crypto');
export const SOL = currency('1.5', 'SOL', 'crypto');
export const STOCK = { amount: '1.25', asset: 'ALDV', asset_class: 'equity' };

type Changes = Partial<TradeSuccessParams>;

/**
 * The changes are spread last and not merged deeply: whoever passes amounts must give both sides.
 */
export const buyOf = (receive: AssetAmount, changes?: Changes): TradeSuccessParams => ({
  refId: 'AB-CD-EF',
  flowId: 'flow',
  amounts: { spend: USD, receive },
  amountAsset: 'spend',
  typedAmount: USD.amount,
  type: 'buy',
  orderType: { type: 'instant' },
  wasEdited: false,
  isFirstOrder: false,
  ...changes,
});

/**
 * The USD handed over first is only a placeholder, since the amounts after it replace both sides.
 */
export const saleOf = (spend: AssetAmount, changes?: Changes) =>
  buyOf(USD, { type: 'sell', amounts: { spend, receive: USD }, ...changes });
