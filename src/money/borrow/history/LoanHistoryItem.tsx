/*
 * Renders one row of the loan history: the label on the left with the time under it, and the
 * signed amount on the right. The figure comes from getShownAmount, so an interest row shows its
 * fee as a cost, and a row that sums a day leaves the time out.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import {
  getLoanLedgerLabel,
  getShownAmount,
  type LoanLedgerEntry,
  type LoanLedgerRow,
} from './loanLedger';
import { useTranslation } from './texts';

/**
 * A hook, since it calls useTranslation: it has to run on every render of its caller, in the same
 * order.
 */
export const useLoanLedgerLabel = (entry: LoanLedgerEntry) =>
  useTranslation().t(getLoanLedgerLabel(entry));

export function LoanHistoryItem({ entry }: { entry: LoanLedgerRow }) {
  const format = useAssetFormatter(entry.asset, {
    decimals: 'display',
    sign: 'exceptZero',
    // A day's interest on a small loan is less than a cent.
    smallNumber: 'significantDigits',
    isOwn: true,
  });
  const formatTime = useDateTimeFormatter('short', 'time');
  return (
    <ListItem>
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{useLoanLedgerLabel(entry)}</ListItem.LeftPrimaryLabel>
        {!entry.isSum && (
          <ListItem.SecondaryLabel>{formatTime(entry.time)}</ListItem.SecondaryLabel>
        )}
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightPrimaryLabel>{format(getShownAmount(entry))}</ListItem.RightPrimaryLabel>
      </ListItem.Right>
    </ListItem>
  );
}
