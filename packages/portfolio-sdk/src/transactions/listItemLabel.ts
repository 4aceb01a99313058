/*
 * Picks the badge of a transaction row, or none. The tests run in order and the first match wins:
 * an unfinished or failed status, then a dust sweep, a custom order and last a recurring one. The
 * caller supplies the texts.
 */
import type { Tone } from '@frontend/design-system-core';
import type { TransactionFacts } from './records';
import { type ConsolidatedTransactionStatus, getConsolidatedTransactionBadgeTone } from './status';
import {
  isConsolidatedCustomOrderTransaction,
  isConsolidatedDustSweepTransaction,
  isConsolidatedRecurringBuyBundleTradeTransaction,
  isConsolidatedRecurringOrderTransaction,
} from './typeTests';

export interface TransactionListItemLabel {
  badgeText: string;
  tone: Tone;
}

export function getTransactionListItemLabel(
  row: Pick<TransactionFacts, 'type' | 'status' | 'consolidatedStatus' | 'tradeType'>,
  customText: string,
  recurringText: string,
  smallBalancesText: string,
  getStatusText: (status: ConsolidatedTransactionStatus) => string,
): TransactionListItemLabel | undefined {
  const { type, status, consolidatedStatus } = row;
  // Status goes first, so a failed recurring order shows its failure and not the recurring label.
  // Without a consolidatedStatus there is no badge, and the later tests are not reached.
  if (status === 'in_progress' || status === 'failed') {
    return (
      consolidatedStatus && {
        badgeText: getStatusText(consolidatedStatus),
        tone: getConsolidatedTransactionBadgeTone(consolidatedStatus),
      }
    );
  }
  if (isConsolidatedDustSweepTransaction(row)) {
    return { badgeText: smallBalancesText, tone: 'neutral' };
  }
  // The second test matches by type alone, whatever the other fields say.
  if (isConsolidatedCustomOrderTransaction(row) || type === 'custom_simple_order_failed') {
    return { badgeText: customText, tone: 'neutral' };
  }
  const isRecurring =
    isConsolidatedRecurringBuyBundleTradeTransaction(row) ||
    isConsolidatedRecurringOrderTransaction(row) ||
    type === 'recurring_simple_order_failed';
  return isRecurring ? { badgeText: recurringText, tone: 'neutral' } : undefined;
}
