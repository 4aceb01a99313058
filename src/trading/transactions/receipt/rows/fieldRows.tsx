/*
 * Turns the fields of a receipt into rows, most of them by way of TransactionLabelValueItem.
 * Amounts pass through the formatting hooks first, and the result goes into a row as finished
 * text. Rows whose field may be absent render nothing in that case, so a caller can list them
 * without checking first.
 */
import {
  type BadgeProps,
  Container,
  Divider,
  TableRow,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import type {
  ConsolidatedTransactionAmountDetail as Amount,
  ExtendedConsolidatedTransaction,
  ReceiptRow,
} from '@frontend/portfolio-sdk';
import type { ReactNode } from 'react';
import { useAmountText, useReceiptFormatter } from '../formatting';
import { useTranslation } from '../texts';
import { TransactionLabelValueItem } from './TransactionLabelValueItem';

export const ReceiptCard = ({ children }: { children: ReactNode }) => (
  <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
    {children}
  </Container>
);

/** Takes a field as it is: one that is absent or empty has no row. */
export const FieldRow = ({ label, value }: Partial<ReceiptRow>) =>
  label && value ? <TransactionLabelValueItem label={label} value={value} /> : null;

/**
 * The hook runs before the amount is checked, because hooks may not depend on a condition. The
 * check itself looks at the amount and not at its text, so whatever the hook gives for undefined
 * is never shown.
 */
export function AmountRow({ label, amount }: { label: string; amount: Amount | undefined }) {
  const value = useAmountText(amount);
  return amount ? <FieldRow label={label} value={value} /> : null;
}

/**
 * A long reference is shortened in the middle, so both its ends stay readable, while a press
 * copies it whole.
 */
export function ReferenceRow({ label, value }: Partial<ReceiptRow>) {
  const { t } = useTranslation();
  const { copyToClipboard } = useCopyToClipboard();
  if (!label || !value) return null;
  return (
    <TransactionLabelValueItem
      copiable
      label={label}
      onPress={() => void copyToClipboard(value, t('TRANSACTION_DETAILS.COPIED_REF_ID'))}
      rightEllipsizeMode="middle"
      value={value}
    />
  );
}

export interface ReceiptStatus {
  label: string;
  badge: Pick<BadgeProps, 'text' | 'tone' | 'emphasis' | 'size'>;
}

export function TransactionReceiptStatus({ status }: { status?: ReceiptStatus }) {
  if (!status) return null;
  // The defaults fill in only what the badge leaves undefined; a size or emphasis of its own is
  // kept.
  const { emphasis = 'low', size = 'sm', ...badge } = status.badge;
  return (
    <TableRow testID="ReceiptStatus">
      <TableRow.LeftCell>
        <TableRow.LeftLabel>{status.label}</TableRow.LeftLabel>
      </TableRow.LeftCell>
      <TableRow.RightCell>
        <TableRow.Badge {...badge} emphasis={emphasis} size={size} />
      </TableRow.RightCell>
    </TableRow>
  );
}

export const TransactionReceiptNotes = ({
  receipt: { note },
}: {
  receipt: { note?: ReceiptRow };
}) =>
  note ? (
    <Container paddingSize="md">
      <Text spacingBottom={1} tone="neutral" type="label3">
        {note.label}
      </Text>
      <Text selectable type="body2">
        {note.value}
      </Text>
    </Container>
  ) : null;

/**
 * The bare number in `value` is formatted in the asset's own style and then put into the phrase:
 * 0.62 in USD reads '$0.62 per share'.
 */
export function TransactionReceiptAmountPerShare({
  label,
  value,
  asset,
}: ReceiptRow & { asset: Omit<Amount, 'amount'> }) {
  const { t } = useTranslation();
  const amount = useReceiptFormatter(asset)(value);
  return <FieldRow label={label} value={t('TRANSACTION_DETAILS.PER_SHARE', { amount })} />;
}

/** With its worth in the customer's currency, where that is another. */
export function TransactionDetailsTotal({
  total,
  transaction: { quotedTotal, status },
  isSum,
}: {
  total: Amount;
  transaction: ExtendedConsolidatedTransaction;
  /** Of the rows above it, from which a line sets it apart. */
  isSum?: boolean;
}) {
  const { t } = useTranslation();
  const value = useAmountText(total);
  // Worked out even when it will not be shown, as a hook must be. It appears below the total only
  // if its asset differs, so a total in USD is not repeated in USD.
  const worth = useAmountText(quotedTotal, { decimals: 'display' });
  // A total of 97 is 'Received', unless the transaction failed. One of -18 or of 0 is a 'Total'
  // whatever the status.
  const comes = Number(total.amount) > 0 && status !== 'failed';
  return (
    <>
      {isSum && <Divider spacingVertical={2} />}
      <TransactionLabelValueItem
        // What came is what is left after the fee; a total has it in it.
        label={t(`TRANSACTION_DETAILS.${comes ? 'RECEIVED' : 'TOTAL'}`)}
        value={value}
        valueSecondary={quotedTotal && quotedTotal.asset !== total.asset ? worth : undefined}
      />
    </>
  );
}

/**
 * The label is also the React key, so no two rows of one sweep may share a label.
 */
export const buildReceiptDustSweepLedgers = (rows: readonly ReceiptRow[]) =>
  rows.map(({ label, value }) => (
    <TransactionLabelValueItem key={label} label={label} value={value} />
  ));
