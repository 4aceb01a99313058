/*
 * Draws one loan as a list row: its amount and due date on the left, its yearly rate on the right
 * if it has one. A press opens the detail screen with the loan's id, which loads the loan again by
 * itself.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings, usePercentFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { isSameDay } from 'date-fns/isSameDay';
import { useRootNavigation } from '../../../base/navigation';
import { TradeAssetIcon } from '../../../markets/markets';

import { resolveLoanDueDate } from '../dueDates';
import { formatDateMedium } from './formats';
import { useTranslation } from './texts';
import { useLoanAmountFormatter } from './useLoanAmountFormatter';

export function LoanRow({ loan }: { loan: BorvikLoan }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // This is the loan's own quantity, not the total from getOwed that heads the detail screen, so
  // the two figures can differ.
  const { asset, amount } = loan.quantity;
  const format = useLoanAmountFormatter(asset.name, { isOwn: true });
  const formatRate = usePercentFormatter();
  const { dateFormat } = useFormattingSettings();
  const due = resolveLoanDueDate(loan);
  const today = useNow('day');
  // Days are compared by the calendar, not by the hour. A loan due on Mar 2, 2026 reads "Due
  // today" all through that day, and "Due Mar 2, 2026" on the day before as well as on the day
  // after. A loan without a date reads "Open".
  const dueText = due
    ? isSameDay(due, today)
      ? t('LOAN_CENTRE.LOANS.DUE_TODAY')
      : t('LOAN_CENTRE.LOANS.DUE', { date: formatDateMedium(due, dateFormat) })
    : t('LOAN_CENTRE.LOANS.NO_DATE');
  return (
    <ListItem
      icon={<TradeAssetIcon asset={asset.name} assetClass="currency" />}
      onPress={() => navigation.navigate('LoanDetail', { loanId: loan.loan_id })}
      showNavigationHint
      spacingHorizontal={5}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>{format(amount.value)}</ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>{dueText}</ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        {loan.rate && (
          <ListItem.RightPrimaryLabel>{formatRate(loan.rate.value)}</ListItem.RightPrimaryLabel>
        )}
      </ListItem.Right>
    </ListItem>
  );
}
