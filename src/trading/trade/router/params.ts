import type { RecurringInterval } from '@frontend/cts-core';
import type { AssetAmount, AssetReference } from '@frontend/trading-utils';
import type { HandleSuccessNavigate } from '../context/successNavigation';
import type { StoredPaymentMethod } from '../ptlSlice';
import type { CustomSchedule, EditingScheduledOrderSession } from '../review/params';

export type TradeType = 'buy' | 'sell' | 'convert';
export type TradeSide = 'spend' | 'receive';
export type QuickTradeOrigin = 'draft' | 'recentInstantTrade';

/** What the define view starts with, besides its assets. */
export interface TradePrefill {
  /** On the side of its asset. Where the trade turns out to have no such side, it starts with none. */
  amount?: AssetAmount;
  /** Of a buy: what pays at first, if it can. Without one, the method that was used last. */
  paymentMethod?: StoredPaymentMethod;
  preselectRecurringOrderInterval?: RecurringInterval;
  /** In ISO form, as in all parameters. */
  preselectRecurringOrderStartDate?: string;
  preselectCustomOrder?: boolean;
  preselectCustomSchedule?: CustomSchedule;
  openOnMountPanelType?: 'intervalPanel' | 'paymentMethodPanel';
  quickTradeOrigin?: QuickTradeOrigin;
  isIpo?: boolean;
}

export interface TradeOptions extends TradePrefill {
  /** Takes the place of the success sheet. */
  UNSAFE_handleSuccessNavigate?: HandleSuccessNavigate;
}

interface TradeSides {
  spendAsset?: string;
  spendAssetClass?: string;
  receiveAsset?: string;
  receiveAssetClass?: string;
}

export interface TradeRouteParams extends TradeOptions, TradeSides {
  tradeType: TradeType;
  /** The asset to buy or to sell. Without one, the flow starts with the search. */
  contextualAsset?: string;
  assetClass?: string;
}

export const getTradedAsset = ({ contextualAsset: asset, assetClass }: TradeRouteParams) =>
  asset ? { asset, asset_class: assetClass ?? 'currency' } : undefined;

export interface DefineRouteParams extends TradePrefill, TradeSides {
  tradeType: TradeType;
  scheduledOrderType?: 'custom';
  editingScheduledOrderSession?: EditingScheduledOrderSession;
}

/** For the "Trade" route. A buy names only what it receives, and a sale only what it spends. */
export function buildTradeRouteParams(
  tradeType: TradeType,
  { spend, receive }: Partial<Record<TradeSide, AssetReference>>,
  options?: TradeOptions,
): TradeRouteParams {
  if (tradeType === 'convert')
    return {
      ...options,
      tradeType,
      ...(spend && { spendAsset: spend.asset, spendAssetClass: spend.asset_class }),
      ...(receive && { receiveAsset: receive.asset, receiveAssetClass: receive.asset_class }),
    };
  const traded = tradeType === 'buy' ? receive : spend;
  return {
    ...options,
    tradeType,
    ...(traded && { contextualAsset: traded.asset, assetClass: traded.asset_class }),
  };
}

/** For the "Define" route, once the asset to buy or to give away is known. */
export const withTradedAsset = (
  params: DefineRouteParams,
  { asset, asset_class }: AssetReference,
): DefineRouteParams =>
  params.tradeType === 'buy'
    ? { ...params, receiveAsset: asset, receiveAssetClass: asset_class }
    : { ...params, spendAsset: asset, spendAssetClass: asset_class };
