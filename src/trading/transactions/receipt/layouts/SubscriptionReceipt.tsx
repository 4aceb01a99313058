/*
 * Renders the receipt of a subscription payment. The date and the status badge sit under the
 * headline, not in the card. One price text is made from the quoted and the charged total, and
 * serves both the price row and the total row. The asset that was billed decides how the payment
 * method reads and whether a separate amount is shown.
 */
import { Badge, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { useAmountText } from '../formatting';
import { getSubscriptionPriceTotalValue } from '../receiptRules';
import { AmountRow, FieldRow, ReceiptCard, ReferenceRow } from '../rows/fieldRows';
import { TransactionReceiptScreen } from '../TransactionReceiptScreen';
import { useTranslation } from '../texts';
import { TransactionReceiptHeader } from './TransactionReceiptHeader';

export function SubscriptionReceipt({ transaction, receipt }: ReceiptProps) {
  const { t } = useTranslation();
  // Without a billed amount the total stands in, so the payment then counts as billed in the
  // total's own asset.
  const { total, quotedTotal, fee, spendSubtype, billedAmount = total } = transaction;
  // The two amount texts are hook results, so this call must stay unconditional. A missing quoted
  // total is written as '-'.
  const price = getSubscriptionPriceTotalValue({
    formattedLocalAmount: useAmountText(quotedTotal, { decimals: 'display', fallback: '-' }),
    formattedSubscriptionTotal: useAmountText(total),
  });
  const { asset } = total;
  // With both in EUR, the payment method reads as an asset balance and there is no amount row.
  // With a total in EUR and a billed amount in BTC, the row with the billed amount is added.
  const isBilledInKind = billedAmount.asset === asset;
  // Any subtype other than the monthly one reads as annual.
  const plan = spendSubtype === 'vorlan_plus_monthly' ? 'MONTHLY' : 'ANNUAL';
  // The fee row is always filled: without a fee it shows a zero amount in the asset of the total.
  return (
    <TransactionReceiptScreen>
      <TransactionReceiptHeader transaction={transaction}>
        <Text tone="neutral" type="body2">
          {receipt.date.value}
        </Text>
        {receipt.status && (
          <Badge
            {...receipt.status.badge}
            alignSelf="center"
            emphasis="low"
            size="sm"
            testID="ReceiptStatus"
          />
        )}
      </TransactionReceiptHeader>
      <ReceiptCard>
        <FieldRow label={t('TRANSACTION_DETAILS.PRICE')} value={price} />
        <AmountRow amount={fee ?? { ...total, amount: '0' }} label={t('TRANSACTION_DETAILS.FEE')} />
        <FieldRow label={t('TRANSACTION_DETAILS.TOTAL')} value={price} />
        <FieldRow
          label={t('TRANSACTIONS.RECEIPT_V2.SUBSCRIPTION_TYPE.LABEL')}
          value={t(`TRANSACTIONS.RECEIPT_V2.SUBSCRIPTION_TYPE.${plan}`)}
        />
        <FieldRow
          label={t('TRANSACTIONS.RECEIPT_V2.PAYMENT_METHOD.LABEL')}
          value={isBilledInKind ? t('PAY.SEND.REVIEW.ASSET_BALANCE', { asset }) : asset}
        />
        {!isBilledInKind && (
          <AmountRow amount={billedAmount} label={t('TRANSACTION_DETAILS.AMOUNT')} />
        )}
        <ReferenceRow {...receipt.refId} />
      </ReceiptCard>
    </TransactionReceiptScreen>
  );
}
