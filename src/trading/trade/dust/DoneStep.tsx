/*
 * Tells the customer that a sweep is done and offers one action, which depends on the receipt. It
 * starts as a pending notice and becomes a link to the transaction once the receipt is there, or
 * to the history when the wait times out.
 */
import type { BulkQuote } from '@frontend/cts-core';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { SuccessSheet } from '../successSheet/pieces';
import {
  listActions,
  useLeavingAction,
  useViewTransactionDetailsAction,
} from '../successSheet/successSheetActions';
import { useTranslation } from './texts';
import { useWaitForReceiptToBeGenerated } from './useWaitForReceiptToBeGenerated';

const RECEIPT_TIMEOUT_MS = 15_000;

interface DoneStepProps {
  quoteId: string;
  /** Not known of a sweep that was confirmed before a restart. */
  receive?: BulkQuote['receive'];
}

export function DoneStep({ quoteId, receive }: DoneStepProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const format = useAssetFormatter(receive?.asset, { decimals: 'asset' });
  const [receipt, setReceipt] = useState<'late' | 'pending' | 'ready'>('pending');
  useWaitForReceiptToBeGenerated({
    enabled: true,
    timeoutMs: RECEIPT_TIMEOUT_MS,
    onSuccess: () => setReceipt('ready'),
    onTimeout: () => setReceipt('late'),
  });
  // All three are built on each render, because two of them call hooks and hooks must run in the
  // same order every time. The state only selects which one is listed.
  const receiptActions = {
    pending: { iconKey: 'Clock', title: t('DUST.DONE.RECEIPT_PENDING') },
    ready: useViewTransactionDetailsAction({ refId: quoteId }),
    late: useLeavingAction()(
      {
        iconKey: 'BackHistory',
        title: t('DUST.DONE.RECEIPT_LATE'),
        description: t('DUST.DONE.RECEIPT_LATE_BODY'),
      },
      () => navigation.navigate('TransactionsHistory'),
    ),
  };
  // Without `receive` the amount is unknown, so the sheet shows its title and no description.
  return (
    <SuccessSheet
      actions={listActions(receiptActions[receipt])}
      description={receive && t('DUST.DONE.BODY', { amount: format(receive.amount) })}
      title={t('DUST.DONE.TITLE')}
    />
  );
}
