import { useTap } from '@frontend/app-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import { futuresOrders } from '../futuresOrders';
import { availablePaymentMethods$, isInstantMethodsLoading$ } from './availablePaymentMethods';
import { toDraftedMethod } from './instantPayments';

const { store, actions, flowType$ } = futuresOrders;

/** Chooses a way to pay for a draft that has none. What the customer has chosen stays. */
export function useFuturesOrderDraftController(): void {
  const known = useTap(availablePaymentMethods$.defaultMethod);
  const isLoading = useTap(isInstantMethodsLoading$);
  // biome-ignore lint/correctness/useExhaustiveDependencies: they only tell when to look again
  useEffect(() => {
    // The wallet's methods may have come in since the last render, or begun to load.
    const defaultMethod = availablePaymentMethods$.defaultMethod.peek();
    const mustWait = isInstantMethodsLoading$.peek();
    if (!defaultMethod || mustWait || store.activeForm.peek().paymentMethod) return;
    void trackingPlan.perpPaymentMethodUpdated({
      assetName: defaultMethod.asset.asset,
      default: true,
      flowType: flowType$.peek(),
    });
    actions.selectPaymentMethod(toDraftedMethod(defaultMethod));
  }, [known, isLoading]);
}
