import { hashKey } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ptlPaymentMethodSelector } from '../ptlSlice';
import type { QuickTradeDraft } from './records';
import { useQuickTrades } from './useQuickTrades';

/** The same object for as long as plain data stays equal. A change shows from the next render on. */
export function useMemoizedValue<Value>(value: Value): Value {
  const [held, setHeld] = useState(value);
  useEffect(() => {
    if (hashKey([value]) !== hashKey([held])) setHeld(value);
  }, [value, held]);
  return held;
}

/** Keeps what a define view shows for the action panel. Give nothing until both assets are known. */
export function useQuickTradeDraftTracker(current: QuickTradeDraft | undefined) {
  const draft = useMemoizedValue(current);
  const paymentMethod = useSelector(ptlPaymentMethodSelector);
  const { updateDraft } = useQuickTrades();
  useEffect(() => {
    if (draft) updateDraft(draft.tradeType === 'buy' ? { ...draft, paymentMethod } : draft);
  }, [draft, paymentMethod, updateDraft]);
  return { draft };
}
