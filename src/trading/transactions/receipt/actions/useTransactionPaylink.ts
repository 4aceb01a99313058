/*
 * Decides whether a transfer's payment link can be shared or cancelled, and does both. Cancelling
 * runs as a money action: it is submitted, and where the answer leaves doubt, the transfer is read
 * back to learn the outcome. The link comes from the store on the device or is built from the
 * transaction's code, and is removed from the store once the transfer has ended.
 */
import { shareText, showAlert, ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  createPaylinkFromCode,
  getPaylinkForTransaction,
  removePaylink,
  storePaylinkForTransaction,
} from '@frontend/funding-mobile';
import { unlessCancelled, useMoneyAction, type Verdict } from '@frontend/money-action';
import {
  createExtendedConsolidatedTransaction,
  type ExtendedConsolidatedTransaction,
  getPortfolioDetailCacheKeys,
  getPortfolioTransactionIdV2,
  getPortfolioTransactionsV2CacheKeys,
  isExtendedConsolidatedTransferPeerToPeerTransaction,
} from '@frontend/portfolio-sdk';
import { cancelPeerToPeerTransfer } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { t } from '../texts';

/**
 * Judges a cancellation by the transfer as it stands now: "cancelled" is success, "in_progress" is
 * still open, and all else is failure. A transfer claimed in the meantime therefore fails, and so
 * does a record that gives no transaction.
 */
async function readCancellation(id: string): Promise<Verdict<undefined, string>> {
  const { data } = await getPortfolioTransactionIdV2({ path: { id } });
  const transfer = createExtendedConsolidatedTransaction('', data.result.transaction);
  if (transfer?.consolidatedStatus === 'cancelled')
    return { status: 'succeeded', result: undefined };
  if (transfer?.status === 'in_progress') return { status: 'pending' };
  return { status: 'failed', error: new Error('The transfer ended before it was cancelled') };
}

/**
 * A transfer that nobody has claimed yet can be passed on again, or called back; so can cash that
 * nobody has collected.
 */
export function useTransactionPaylink(transaction: ExtendedConsolidatedTransaction) {
  const { refId, paylinkId, side, status, is_cancellable: isCancellable } = transaction;
  const isUnclaimed =
    isExtendedConsolidatedTransferPeerToPeerTransaction(transaction) &&
    side === 'sent' &&
    status === 'in_progress';
  const cancellation = useMoneyAction({
    referenceOf: (id: string) => id,
    async submit(id) {
      try {
        await cancelPeerToPeerTransfer({ path: { id } });
      } catch (error) {
        // An error does not prove that nothing was cancelled, as the answer may have been lost on
        // the way, so the transfer itself is read.
        return unlessCancelled(error, () => readCancellation(id));
      }
      return { status: 'succeeded', result: undefined };
    },
    readStatus: readCancellation,
    refreshes: [getPortfolioTransactionsV2CacheKeys(), getPortfolioDetailCacheKeys()],
    // The status is part of the text's key, so every outcome that can arrive here needs its own
    // translation.
    onOutcome: ({ status }) =>
      ToastService.show({
        tone: status === 'succeeded' ? 'positive' : 'negative',
        text: t(`PAY.PAYLINK.CANCEL.${status}`),
      }),
  });
  const { state, submit, resume, isBusy } = cancellation;
  // `transaction` can still say "in_progress" until the refreshed data arrives; this closes the
  // gap.
  const isCancelled = state.status === 'succeeded';
  const isOpen = isUnclaimed && !isCancelled;
  // A stored link comes before one built from `paylinkId`. With neither there is nothing to share,
  // though cancelling may still be possible.
  const paylink = isOpen
    ? (getPaylinkForTransaction(refId) ?? (paylinkId && createPaylinkFromCode(paylinkId)))
    : undefined;
  // Covers peer to peer transfers only, whether ended by this cancellation or in any other way.
  const hasEnded =
    isExtendedConsolidatedTransferPeerToPeerTransaction(transaction) &&
    (isCancelled || status !== 'in_progress');
  useEffect(() => {
    if (hasEnded) removePaylink(refId);
  }, [hasEnded, refId]);

  // Cancelling asks nothing about the kind of transfer or its side, only that it is in progress
  // and marked as cancellable; that is how uncollected cash gets in.
  return {
    canSharePaylink: Boolean(paylink),
    canCancelPaylink: status === 'in_progress' && !isCancelled && isCancellable === true,
    isCancelling: isBusy,
    sharePaylink() {
      if (!paylink) return;
      // Stored before the share sheet opens, so a link built from the code is kept even if sharing
      // fails.
      storePaylinkForTransaction(refId, paylink);
      shareText(paylink).catch(() =>
        ToastService.show({ tone: 'negative', text: t('PAY.PAYLINK.SHARE_FAILED') }),
      );
    },
    cancelPaylink() {
      // After an unknown outcome the earlier attempt is taken up again; a second submission, or a
      // second question to the customer, is not wanted.
      if (state.status === 'unknown') return void resume();
      showAlert({
        title: t('PAY.PAYLINK.CANCEL.TITLE'),
        body: t('PAY.PAYLINK.CANCEL.BODY'),
        buttons: [
          {
            text: t('PAY.PAYLINK.CANCEL.CONFIRM'),
            style: 'destructive',
            onPress: () => void submit(refId),
          },
          { text: t('PAY.PAYLINK.CANCEL.KEEP'), style: 'cancel' },
        ],
      });
    },
  };
}
