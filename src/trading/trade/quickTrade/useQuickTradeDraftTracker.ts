import { useMemoizedValue } from '@frontend/hooks';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ptlPaymentMethodSelector } from '../ptlSlice';
import type { QuickTradeDraft } from './records';
import { useQuickTrades } from './useQuickTrades';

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
