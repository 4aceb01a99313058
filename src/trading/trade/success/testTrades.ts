import type { TradeSuccessAmount, TradeSuccessParams } from './TradeSuccessParams';

const currency = (amount: string, asset: string, subclass: string): TradeSuccessAmount => ({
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

export const buyOf = (receive: TradeSuccessAmount, changes?: Changes): TradeSuccessParams => ({
  refId: 'AB-CD-EF',
  flowId: 'flow',
  amounts: { spend: USD, receive },
  amountAsset: 'spend',
  type: 'buy',
  orderType: { type: 'instant' },
  wasEdited: false,
  isFirstOrder: false,
  ...changes,
});

export const saleOf = (spend: TradeSuccessAmount, changes?: Changes) =>
  buyOf(USD, { type: 'sell', amounts: { spend, receive: USD }, ...changes });
