/*
 * Leads through the repayment of one loan: first the choice of balances, then the review. The
 * screen waits for the loan and for earlier orders to settle before it mounts the steps, which
 * read the loan's status once as they start. The state shared by both steps lives above them, so
 * it outlasts the change from one to the other. A loan found to be repaid already replaces either
 * step with a notice.
 */
import { QueryState, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { useHasSettledEarlierOrder } from '../../../trading/trade';

import { useBorvikLoanDetail } from '../LoanCentre/useBorvikLoanDetail';
import { getOwed } from '../owed';
import { ChooseStep } from './ChooseStep';
import { ReviewStep } from './ReviewStep';
import type { LoanRepayBalanceOption } from './repayTypes';
import { useTranslation } from './texts';
import { useRepayBalanceOptions } from './useRepayBalanceOptions';

/** Both steps need the loan, since what can repay it depends on its asset. */
function Repayment({ loan }: { loan: OwedLoan }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const borrowAsset = loan.quantity.asset.name;
  const options = useRepayBalanceOptions(borrowAsset);
  // Holds the loan as it was when the review began, together with the assets. A refetch in the
  // meantime therefore doesn't change the figures under the customer's eyes.
  const [review, setReview] = useState<{ loan: OwedLoan; assets: LoanRepayBalanceOption[] }>();
  // Kept here because ChooseStep is unmounted during the review; coming back finds the same boxes
  // ticked.
  const [chosen, setChosen] = useState<string[]>();
  // The status is read only on mount. If the loan turns closed later, this stays false, so the
  // review can still show its own success; only onAlreadyRepaid sets it afterwards.
  const [isGone, setIsGone] = useState(loan.status === 'closed');
  // Comes before the check of the options, so that a change in the balances can't unmount a review
  // whose sale is under way.
  if (review && !isGone) {
    const onBack = () => setReview(undefined);
    return <ReviewStep {...review} onAlreadyRepaid={() => setIsGone(true)} onBack={onBack} />;
  }
  if (isGone) {
    return (
      <Screen
        header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_CENTRE.REPAY.TITLE')} />}
        spacingHorizontal={5}
      >
        <StateMessage
          action={{
            text: t('LOAN_CENTRE.REPAY.GONE.LOANS'),
            // Goes back to the loan centre already in the stack, past the detail of a loan that is
            // closed.
            onPress: () => navigation.popTo('LoanCentre'),
          }}
          body={t('LOAN_CENTRE.REPAY.GONE.BODY')}
          size="screen"
          title={t('LOAN_CENTRE.REPAY.GONE.TITLE')}
        />
      </Screen>
    );
  }
  // Looks at the data alone, so options that were loaded once stay on screen during a refetch or
  // after one fails.
  if (options.data) {
    return (
      <ChooseStep
        borrowAsset={borrowAsset}
        chosen={chosen}
        onChoose={setChosen}
        onReview={(assets) => setReview({ loan, assets })}
        options={options.data}
        owed={getOwed(loan).total}
      />
    );
  }
  // Reached only while there are no options, so there is just waiting or failure to show.
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_CENTRE.REPAY.TITLE')} />}
      spacingHorizontal={5}
    >
      <QueryState name="Repay options" query={{ ...options, data: undefined }} size="screen">
        {() => null}
      </QueryState>
    </Screen>
  );
}

export function LoanRepayScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { loanId } = useRouteParams<'LoanRepay'>();
  // The loan is taken out of the result, and what remains is the state of the query for
  // QueryState.
  const { loan, ...query } = useBorvikLoanDetail({ loanId });
  // A sale from before a restart may have brought the money already.
  const isClear = useHasSettledEarlierOrder();
  // If either condition lapsed, Repayment would unmount and lose the choice and the review with
  // it.
  if (loan && isClear) return <Repayment loan={loan} />;
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('LOAN_CENTRE.REPAY.TITLE')} />}
      spacingHorizontal={5}
    >
      <QueryState name="Loan" query={{ ...query, data: undefined }} size="screen">
        {() => null}
      </QueryState>
    </Screen>
  );
}
