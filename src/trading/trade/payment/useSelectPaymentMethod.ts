/*
 * Keeps the payment method for a trade as a short reference in the slice and looks it up in the
 * list from `usePaymentMethods` on render, so the figures come from that list. Choices by the
 * customer and defaults set by `useDefaultPaymentMethod` go through the same setter. The default
 * hook works out in render which method is wanted, and its effect writes only when that differs
 * from the selected one.
 */
import { quoteSelector } from '@frontend/app-core';
import { type PaymentMethod, usePaymentMethods } from '@frontend/cts-core';
import { useIsVisible } from '@frontend/hooks';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  ptlLastUsedPaymentMethodSelector,
  ptlPaymentMethodSelector,
  resetPtlPaymentMethod,
  type StoredPaymentMethod,
  setPtlLastUsedPaymentMethod,
  setPtlPaymentMethod,
} from '../ptlSlice';
import { findMethod, toLegacyMethod, toStoredMethod, toUsedMethod } from './methods';
import {
  canPayWith,
  chooseDefaultMethod,
  type PaymentRules,
  toAllowedMethod,
} from './paymentRules';

export function useSelectPaymentMethod() {
  const dispatch = useDispatch();
  const stored = useSelector(ptlPaymentMethodSelector);
  const selectablePaymentMethods = usePaymentMethods({
    displayAsset: useSelector(quoteSelector),
    chosenBalance: stored?.type === 'balance' ? stored.currency : undefined,
  });
  const { data } = selectablePaymentMethods;
  // Undefined while the list is loading, even if a reference is stored.
  const selectedPaymentMethod = data && stored && findMethod(data, stored);

  const setPaymentMethod = useCallback(
    (method?: StoredPaymentMethod) => void dispatch(setPtlPaymentMethod(method)),
    [dispatch],
  );
  const selectPaymentMethod = useCallback(
    (method?: PaymentMethod) => setPaymentMethod(method && toStoredMethod(method)),
    [setPaymentMethod],
  );
  const legacyPaymentMethod = useMemo(
    () => selectedPaymentMethod && toLegacyMethod(selectedPaymentMethod),
    [selectedPaymentMethod],
  );
  return {
    selectablePaymentMethods,
    selectedPaymentMethod,
    legacyPaymentMethod,
    selectPaymentMethod,
    setPaymentMethod,
  };
}

/**
 * Keeps a method selected that can pay under the rules. Only while its screen is in front. Where
 * `isSettled`, the customer has chosen one before, and no other takes its place by itself.
 */
export function useDefaultPaymentMethod(
  rules: PaymentRules,
  { enabled = true, isSettled = false } = {},
) {
  const { selectablePaymentMethods, selectedPaymentMethod, setPaymentMethod } =
    useSelectPaymentMethod();
  const stored = useSelector(ptlPaymentMethodSelector);
  const lastUsed = useSelector(ptlLastUsedPaymentMethodSelector);
  const { data } = selectablePaymentMethods;
  const allowed = selectedPaymentMethod && toAllowedMethod(selectedPaymentMethod, rules);
  const holds = allowed !== undefined && canPayWith(allowed, rules);
  // A settled choice gets no substitute: if it can't pay under the rules, the effect clears it
  // instead.
  const other = data && !isSettled ? chooseDefaultMethod(data, rules, lastUsed) : undefined;
  // What other rules put aside comes back with its own, unless the customer has chosen meanwhile.
  const [aside, setAside] = useState<Record<'method' | 'standIn', StoredPaymentMethod>>();
  // Compared by reference: what was put aside counts only while the very object that the effect
  // stored is still in the slice.
  const chosen = stored && aside?.standIn === stored ? aside.method : undefined;
  const earlier = data && chosen && findMethod(data, chosen);
  const isBack = earlier !== undefined && canPayWith(earlier, rules);
  // Before the list arrives, this and the selected method are both undefined, so the effect leaves
  // the stored reference alone.
  const usual = holds || !data ? allowed : other;
  const wanted = isBack ? earlier : usual;
  const isVisible = useIsVisible();

  useEffect(() => {
    if (!enabled || !isVisible || wanted === selectedPaymentMethod) return;
    const standIn = wanted && toStoredMethod(wanted);
    // The first choice outlives several substitutes: if A gave way to B and B now gives way to C,
    // `chosen` is still A, and A is what is put aside with C.
    const method = chosen ?? (selectedPaymentMethod && stored);
    setPaymentMethod(standIn);
    setAside(method && standIn && !isBack ? { method, standIn } : undefined);
  }, [enabled, isVisible, wanted, selectedPaymentMethod, setPaymentMethod, stored, chosen, isBack]);
}

export function useClearPaymentMethodOnUnmount() {
  const dispatch = useDispatch();
  // The inner function is the effect's cleanup, so the reset runs on unmount, not on mount.
  useEffect(() => () => void dispatch(resetPtlPaymentMethod()), [dispatch]);
}

export function useSetLastUsedPaymentMethod() {
  const dispatch = useDispatch();
  return (tradeType: string, method: PaymentMethod | undefined) => {
    const used = tradeType === 'buy' && method && toUsedMethod(method);
    if (used) dispatch(setPtlLastUsedPaymentMethod(used));
  };
}
