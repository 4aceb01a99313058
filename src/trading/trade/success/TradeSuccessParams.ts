import type { RecurringInterval } from '@frontend/cts-core';
import type { ReferrerPlan } from '@frontend/rewards-core';

/** One side of a trade. What is not known is the empty text. */
export interface TradeSuccessAmount {
  amount: string;
  asset: string;
  asset_class: string;
  subclass?: string;
}

export type TradeSuccessOrderType =
  | { type: 'instant' }
  | { type: 'recurring'; interval: RecurringInterval; startDateMs?: number }
  | { type: 'custom'; targetPrice: { amount: string; asset: string } }
  /** Held until the stock market opens. */
  | { type: 'queued' };

/** A finished trade. It is built once and handed on unchanged. */
export type TradeSuccessParams = {
  /** The id of the executed quote, by which its receipt is found. */
  refId?: string;
  flowId: string;
  amounts: { spend: TradeSuccessAmount; receive: TradeSuccessAmount };
  /** The side in which the customer typed. */
  amountAsset: 'spend' | 'receive';
  type: 'buy' | 'sell' | 'convert';
  orderType: TradeSuccessOrderType;
  reward?: { referrerPlan?: ReferrerPlan };
  /** The order changed a scheduled one. */
  wasEdited: boolean;
  isFirstOrder: boolean;
  isLossProtectionTrade?: boolean;
  equityOrderQueued?: { type?: string };
};

/** What the screen that placed an order knows of it; the flow adds the rest. */
export type FinishedTrade = Omit<TradeSuccessParams, 'flowId' | 'reward' | 'isFirstOrder'>;
