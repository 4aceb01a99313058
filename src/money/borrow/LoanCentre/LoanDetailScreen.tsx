/*
 * Shows one loan in detail and, while it isn't closed, offers to repay it. The screen takes the
 * loan id from the route and loads the loan with it; the query's flags and the loan then go to
 * QueryState, whose child function draws the facts from the loan it is handed. The footer reads
 * the same loan directly, so the repay button is absent until the loan is there. Repaying is a
 * route of its own that gets just the id, not the loaded loan.
 */
import {
  Actions,
  Card,
  Layout,
  MainAction,
  QueryState,
  Screen,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useFormattingSettings, usePercentFormatter } from '@frontend/formatting-core';
import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { resolveLoanDueDate, toDate } from '../dueDates';
import { getOwed } from '../owed';
import { formatDateMedium } from './formats';
import { useTranslation } from './texts';
import { useBorvikLoanDetail } from './useBorvikLoanDetail';
import { useLoanAmountFormatter } from './useLoanAmountFormatter';

/**
 * Takes a loan that is already loaded, because its hooks need the asset name at once and hooks
 * can't be called conditionally. That is why it is a component apart from the screen.
 */
function Facts({ loan }: { loan: OwedLoan }) {
  const { t } = useTranslation();
  const format = useLoanAmountFormatter(loan.quantity.asset.name, { isOwn: true });
  const formatRate = usePercentFormatter();
  const { dateFormat } = useFormattingSettings();
  // The total stands as the headline of an open loan, and its parts follow in the card. The early
  // fee has a row just when it is above zero.
  const owed = getOwed(loan);
  // Without a usable start the row still stands, but nothing is formatted for it. The same goes
  // for the due date and the rate below.
  const started = toDate(loan.start_ts);
  // When there is no due date, the note on what happens on that day is left out too, even for an
  // open loan.
  const due = resolveLoanDueDate(loan);
  // Each status other than 'closed' counts as open. The screen's footer makes the same test, so
  // change both together, or a loan could read as repaid above a repay button.
  const isOpen = loan.status !== 'closed';
  return (
    <Layout gap={5} spacingVertical={4}>
      <Layout align="center" gap={1}>
        <Text tone="neutral">{t(`LOAN_CENTRE.DETAIL.${isOpen ? 'OWED' : 'REPAID'}`)}</Text>
        {isOpen && (
          <Text adjustsFontSizeToFit numberOfLines={1} testID="OwedAmount" type="heading1">
            {format(owed.total)}
          </Text>
        )}
      </Layout>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          <TableRow.Fact label={t('LOAN_CENTRE.DETAIL.BORROWED')} value={format(owed.borrowed)} />
          <TableRow.Fact label={t('LOAN_CENTRE.DETAIL.INTEREST')} value={format(owed.interest)} />
          {owed.earlyFee > 0 && (
            <TableRow.Fact
              label={t('LOAN_CENTRE.DETAIL.EARLY_FEE')}
              value={format(owed.earlyFee)}
            />
          )}
          <TableRow.Fact
            label={t('LOAN_CENTRE.DETAIL.RATE')}
            value={loan.rate && formatRate(loan.rate.value)}
          />
          <TableRow.Fact
            label={t('LOAN_CENTRE.DETAIL.STARTED')}
            value={started && formatDateMedium(started, dateFormat)}
          />
          <TableRow.Fact
            label={t('LOAN_CENTRE.DETAIL.DUE')}
            value={due && formatDateMedium(due, dateFormat)}
          />
        </Layout>
      </Card>
      {isOpen && due && (
        <Text textAlign="center" tone="neutral" type="body3">
          {t('LOAN_CENTRE.DETAIL.DUE_BODY')}
        </Text>
      )}
    </Layout>
  );
}

export function LoanDetailScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { loanId } = useRouteParams<'LoanDetail'>();
  // What remains in `query` is the loading flag, the error flag and the refetch. The loan is put
  // back beside them as `data` for QueryState.
  const { loan, ...query } = useBorvikLoanDetail({ loanId });
  return (
    <Screen
      footer={
        loan &&
        loan.status !== 'closed' && (
          <Actions>
            <MainAction
              onPress={() => navigation.navigate('LoanRepay', { loanId })}
              text={t('LOAN_CENTRE.REPAY_LOAN')}
            />
          </Actions>
        )
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_CENTRE.DETAIL.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="LoanDetail"
    >
      <Screen.ScrollView>
        <QueryState name="Loan" query={{ ...query, data: loan }} size="screen">
          {(shown) => <Facts loan={shown} />}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
