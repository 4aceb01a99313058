/*
 * Splits the available payment methods into groups by kind of asset, and tells which methods can't
 * pay right now. Both the grouping of the list and the check of a single chosen method go through
 * the same key function, so a lone method is judged by the same market status as it would be
 * inside the list. Market status is queried only for groups that hold something.
 */
import { useTap } from '@frontend/app-core';
import { useEquityMarketStatus, useTokenizedAssetsMarketStatus } from '@frontend/cts-core';
import { futuresSelectedPaymentMethod$ } from '../futuresOrders';
import { availablePaymentMethods$ } from '../payment/availablePaymentMethods';
import { useIsInstantPaymentMethodsEnabled } from '../payment/instantPayments';
import type { FuturesPaymentMethod } from '../types';

export type GroupedMethods = Readonly<Record<string, FuturesPaymentMethod[] | undefined>>;

/**
 * A subclass wins over the class, except 'stock': an equity with subclass 'stock' lands in
 * 'equity', a currency with subclass 'stable_coin' in 'stable_coin', and one without a subclass in
 * 'currency'.
 */
const toGroupKey = ({ asset }: FuturesPaymentMethod): string =>
  asset.subclass === 'stock' ? asset.asset_class : (asset.subclass ?? asset.asset_class);

/**
 * Keeps the incoming order within each group. A kind with no methods has no key at all, hence the
 * `undefined` in the type.
 */
function groupMethods(methods: readonly FuturesPaymentMethod[]): GroupedMethods {
  const groups: Record<string, FuturesPaymentMethod[]> = {};
  for (const method of methods) {
    const key = toGroupKey(method);
    groups[key] = [...(groups[key] ?? []), method];
  }
  return groups;
}

/**
 * One shared array, so that the result keeps its identity between renders while instant payment is
 * off.
 */
const NONE: FuturesPaymentMethod[] = [];

export function useFuturesPaymentMethodsGrouped() {
  const { instantPayEnabled } = useIsInstantPaymentMethodsEnabled();
  const methods = useTap(availablePaymentMethods$.availableMethods);
  const instantMethods = useTap(availablePaymentMethods$.instantMethods);
  return {
    groupedAssets: groupMethods(methods),
    instantMethods: instantPayEnabled ? instantMethods : NONE,
  };
}

/** Stocks can't pay while nobody can sell them. */
export function useFuturesPaymentGroupDisabled({ equity, tokenized_asset }: GroupedMethods) {
  // Hooks can't be skipped, so an absent or empty group turns its query off instead.
  const equities = useEquityMarketStatus({ enabled: Boolean(equity?.length) });
  const tokenized = useTokenizedAssetsMarketStatus({ enabled: Boolean(tokenized_asset?.length) });
  // Compared with `false`, so a status that is still loading or has failed disables nothing.
  const state = {
    currency: false,
    equity: equities.data?.isMarketOpen === false,
    tokenized_asset: tokenized.data?.isMarketOpen === false,
  };
  return {
    state,
    // Judges by the asset's class, not by its group key, and also honours a method's own
    // `disabled` flag.
    isPaymentMethodDisabled: ({ disabled, asset }: FuturesPaymentMethod): boolean =>
      disabled === true ||
      (asset.asset_class === 'equity' && state.equity) ||
      (asset.asset_class === 'tokenized_asset' && state.tokenized_asset),
  };
}

/** A stock that was chosen by itself, or while its market was open. */
export function useIsPayerMarketClosed(): boolean {
  const method = useTap(futuresSelectedPaymentMethod$);
  // A group of one, enough to switch on the one market query that this method may need.
  const groups = method && { [toGroupKey(method)]: [method] };
  const { isPaymentMethodDisabled } = useFuturesPaymentGroupDisabled(groups ?? {});
  // Methods with a `disabled` flag of their own are left out, so that true can only mean a closed
  // market.
  return method !== undefined && !method.disabled && isPaymentMethodDisabled(method);
}
