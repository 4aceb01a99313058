import type { PaymentMethod, ScheduledOrderType } from '@frontend/cts-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import type { TradeSide, TradeType } from '../../router/params';

/** All of an order but its amount. An asset is missing until it is chosen or has loaded. */
export interface Trade {
  tradeType: TradeType;
  spendAsset: AssetReference | undefined;
  receiveAsset: AssetReference | undefined;
  /** Of a buy; any other trade is paid from the balance. */
  paymentMethod?: PaymentMethod;
  scheduledOrderType?: ScheduledOrderType;
}

/** An amount as the backend takes it, empty for none, and the side in which it is written. */
export interface AmountEntry {
  amount: string;
  amountAsset: TradeSide;
}

export const asCurrency = (asset: string): AssetReference => ({ asset, asset_class: 'currency' });

export const otherSide = (side: TradeSide): TradeSide => (side === 'spend' ? 'receive' : 'spend');

export const assetOn = (trade: Trade, side: TradeSide) => trade[`${side}Asset`];

export const sideOf = (trade: Trade, asset: AssetReference): TradeSide | undefined =>
  (['spend', 'receive'] as const).find((side) => isEqualAsset(assetOn(trade, side), asset));

export const fundingTypeOf = ({ paymentMethod }: Trade) => paymentMethod?.type ?? 'balance';

/** `base` is what is traded, and `quote` what its price is told in. */
export const pairOf = ({ tradeType, spendAsset, receiveAsset }: Trade) =>
  tradeType === 'buy'
    ? { base: receiveAsset, quote: spendAsset }
    : { base: spendAsset, quote: receiveAsset };

export const involves = ({ spendAsset, receiveAsset }: Trade, assetClass: string) =>
  spendAsset?.asset_class === assetClass || receiveAsset?.asset_class === assetClass;

/** Such an order is paid when it runs, so today's balance doesn't bind it. */
export const runsLater = ({ scheduledOrderType }: Trade) =>
  scheduledOrderType === 'custom' || scheduledOrderType === 'recurring';
