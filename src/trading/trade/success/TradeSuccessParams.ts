import type { RecurringInterval } from '@frontend/cts-core';
import type { ReferrerPlan } from '@frontend/rewards-core';
import type { AssetAmount } from '@frontend/trading-utils';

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
  /** What is not known is the empty text. */
  amounts: { spend: AssetAmount; receive: AssetAmount };
  /** The side in which the customer typed. */
  amountAsset: 'spend' | 'receive';
  /** What they typed there. The sale of a bundle brings less than was asked for, by its fee. */
  typedAmount: string;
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
