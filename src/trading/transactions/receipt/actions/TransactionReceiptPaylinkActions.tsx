/*
 * Draws the buttons for sharing and cancelling a payment link, each only when
 * `useTransactionPaylink` allows it.
 */
import { Share } from '@frontend/design-system-icons';
import { Button } from '@frontend/design-system-ui-kit-mobile';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { useTranslation } from '../texts';
import { useTransactionPaylink } from './useTransactionPaylink';

export function TransactionReceiptPaylinkActions({
  transaction,
}: Pick<ReceiptProps, 'transaction'>) {
  const { t } = useTranslation();
  // Both buttons live off this one call, since the state of the cancellation is kept in it: once
  // it has succeeded, both disappear together, before the transaction itself is read again.
  const paylink = useTransactionPaylink(transaction);
  return (
    <>
      {paylink.canSharePaylink && (
        <Button
          iconEnd={Share}
          onPress={paylink.sharePaylink}
          size="xl"
          text={t('DEPOSITS.CRYPTO.P2P.PAY_TO_LINK.SHARE_LINK_SHEET.SHARE')}
        />
      )}
      {paylink.canCancelPaylink && (
        <Button
          emphasis="medium"
          loading={paylink.isCancelling}
          onPress={paylink.cancelPaylink}
          size="xl"
          text={t('PAY.PAYLINK.CANCEL.CANCEL')}
          tone="negative"
        />
      )}
    </>
  );
}
