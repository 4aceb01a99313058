import { type AmountInput, limitDecimals, type Typed, useTyped } from '@frontend/amount-input';
import { parseDecimal } from '@frontend/formatting-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import { type AssetAmount, type AssetReference, getAssetKey } from '@frontend/trading-utils';
import { useSyncExternalStore } from 'react';
import type { DefineRouteParams } from '../../router/params';

interface TypedAmount extends AssetAmount {
  /** Set while the figure only tells what this one is worth, at the price that the order waits for. */
  worthOf?: AssetAmount & { targetPrice: number | undefined };
}

/** What was typed or picked last, in the asset that it was meant in. */
export interface OrderAmount extends Typed<TypedAmount> {
  /** What counts until then: the amount of the order that is edited, or of an earlier one. */
  first: AssetAmount | undefined;
}

export function useOrderAmount({
  editingScheduledOrderSession,
  amount: earlier,
}: Pick<DefineRouteParams, 'editingScheduledOrderSession' | 'amount'>): OrderAmount {
  const edited = editingScheduledOrderSession?.action;
  const first = edited
    ? { ...edited[`${edited.amountAsset}Asset`], amount: edited.amount }
    : earlier;
  const amount = parseDecimal(first?.amount);
  return {
    ...useTyped(),
    first: first && amount?.gt(0) ? { ...first, amount: amount.toFixed() } : undefined,
  };
}

/** Coins that are worth one of their currency. */
const COINS: Record<string, string> = { USDC: 'USD', USDG: 'USD', USDT: 'USD', EURC: 'EUR' };

const unitOf = ({ asset, asset_class }: AssetReference) =>
  getAssetKey({ asset: COINS[asset] ?? asset, asset_class });

/**
 * What becomes of an amount where this asset is traded now. ¥5,000 never go on as $5,000, but $50 do
 * as 50 USDC.
 */
export const amountIn = (asset: AssetReference | undefined, meant: AssetAmount | undefined) =>
  asset && meant && unitOf(asset) === unitOf(meant) ? meant.amount : '';

/** Types an order's amount in an asset. */
export const useOrderInput = (
  asset: AssetReference | undefined,
  { first, get, set, subscribe }: OrderAmount,
  maxDecimals = Number.POSITIVE_INFINITY,
): AmountInput => ({
  get: () => limitDecimals(amountIn(asset, get() ?? first), maxDecimals),
  set: (amount) => asset && set({ ...asset, amount }),
  subscribe,
});

/**
 * The money of an order while the customer has chosen none. A late balance or another tab can change
 * the likeliest; one in which an amount is typed stays until that is deleted.
 */
export const useMoneyOfOrder = (
  { get, subscribe }: OrderAmount,
  traded: AssetReference | undefined,
  likeliest: string,
): string =>
  useSyncExternalStore(subscribe, () => {
    const typed = get();
    return typed?.amount && !isEqualAsset(typed, traded) ? typed.asset : likeliest;
  });
