/*
 * Passes the order as it is being entered to the quick-trade draft, and renders nothing. As a
 * component of its own, it can follow the typed amount without rendering the screen around it.
 */
import { useDebouncedValue } from '@frontend/hooks';
import type { AssetReference } from '@frontend/trading-utils';
import { useQuickTradeDraftTracker } from '../../quickTrade/useQuickTradeDraftTracker';
import { useAmountFeedback } from '../amountFeedback/AmountFeedback';
import type { DefineForm } from './useDefineForm';

/** Spares the device's storage a write for each key. */
const WRITE_DELAY_MS = 300;

/** Keeps the quick-trade draft as the form stands. */
export function DraftTracker({
  form: { trade, schedule },
  ...assets
}: {
  form: DefineForm;
  spend: AssetReference;
  receive: AssetReference;
}) {
  // Only the typed entry is delayed; a new order type, target price or interval is passed on at
  // once.
  const entry = useDebouncedValue(useAmountFeedback().entry, WRITE_DELAY_MS);
  useQuickTradeDraftTracker({
    ...assets,
    tradeType: trade.tradeType,
    amount: entry.amount || undefined,
    amountAsset: entry.amountAsset,
    orderType: schedule.type,
    targetPrice: schedule.customSchedule?.targetPrice,
    interval: schedule.recurringInterval,
    startDate: schedule.startDate,
  });
  return null;
}
