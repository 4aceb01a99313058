/*
 * Sends one tracking event about the customer's balances, as soon as the list of available payment
 * methods is not empty.
 */
import { useTap } from '@frontend/app-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useRef } from 'react';
import { MINIMUM_ORDER_AMOUNT } from '../../../../markets/futures';
import type { FuturesPaymentMethod } from '../types';
import { availablePaymentMethods$ } from './availablePaymentMethods';

const CASH: readonly unknown[] = ['fiat', 'stable_coin'];
const isEnough = (amount: number) => amount >= MINIMUM_ORDER_AMOUNT;

/**
 * The first flag needs a single cash method that reaches the minimum, the second only the sum of
 * all methods. Two coins with 0.6 of the minimum each give false and true. A missing `available`
 * counts as 0.
 */
const describeEligibility = (methods: readonly FuturesPaymentMethod[]) => ({
  balanceAboveMinAmount: methods.some(
    ({ asset, available = 0 }) => CASH.includes(asset.subclass) && isEnough(available),
  ),
  totalPortfolioBalanceAboveMinAmount: isEnough(
    methods.reduce((sum, { available = 0 }) => sum + available, 0),
  ),
});

/** Reports once for each screen whether the customer could pay from cash. */
export function useFuturesHadEligibleFiatOrStableCoinMethods(): void {
  const methods = useTap(availablePaymentMethods$.availableMethods);
  const isTracked = useRef(false);
  useEffect(() => {
    // An empty list doesn't use up the one report: the effect runs again when `methods` changes.
    if (isTracked.current || methods.length === 0) return;
    isTracked.current = true;
    void trackingPlan.perpHasEligibleFiatOrStableAsset(describeEligibility(methods));
  }, [methods]);
}
