/*
 * Takes a reviewed loan from the customer's consent to its outcome. The capability hook holds the
 * consent and sends the request, and its creation state decides which screen shows: the review,
 * with a failure notice if need be, the unknown outcome, or the finished loan. A direct answer and
 * a later check both end in the same finishing step, which waits for the loan to show up in the
 * data before success is told.
 */
import {
  Actions,
  ErrorNotice,
  MainAction,
  OtherAction,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useLeaveGuard } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import type { BorrowAmount } from '../amount/BorrowDefineView';
import type { BorrowRange } from '../amount/useBorrowRange';
import type { CollateralAssetChoice } from '../amount/useCollateralAssets';
import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { waitForLoanMutationConsistency } from '../waitForLoanMutationConsistency';
import { BorrowConfirmView } from './BorrowConfirmView';
import { LoanMade, UnknownLoan } from './BorrowOutcome';
import { describeBorrowFailure } from './borrowFailure';
import { useTranslation } from './texts';
import { useBorrowConfirmCapability } from './useBorrowConfirmCapability';

interface ConfirmStepProps {
  entry: BorrowAmount;
  range: BorrowRange;
  collateral: readonly CollateralAssetChoice[];
  borrowAsset: string;
  termInDays: number;
  onBack: () => void;
}

/**
 * What isn't named here gathers in loan and is spread into the view, so a prop added to the
 * interface reaches the view as well.
 */
export function ConfirmStep({ entry, range, onBack, ...loan }: ConfirmStepProps) {
  const { t } = useTranslation();
  const { borrowAsset, termInDays } = loan;
  const queryClient = useQueryClient();
  const format = useLoanAmountFormatter(borrowAsset);
  // Both stay as they were confirmed, while the figures around them move on.
  const [{ amount, simulation }] = useState(entry);
  // Turns true later than the creation succeeds, namely once the wait for the loan list is over.
  const [isDone, setIsDone] = useState(false);
  const capability = useBorrowConfirmCapability({ borrowAmount: amount, borrowAsset, termInDays });
  const { creation, isSubmitting, canSubmit } = capability;

  // Only a result that carries a loan id goes on. A failure needs no handling here, since it is
  // read from the creation state at render.
  async function submit() {
    const made = await capability.submit();
    if (made && made !== 'error') await finish(made.loanId);
  }

  // Here the result itself is the loan id. Any other outcome shows through the creation state.
  async function checkAgain() {
    const outcome = await creation.resume();
    if (outcome?.status === 'succeeded') await finish(outcome.result);
  }

  async function finish(loanId: string) {
    // The loan is there. If its list can't be read yet, that is no failure of the loan.
    await waitForLoanMutationConsistency({
      queryClient,
      loanId,
      quoteAsset: borrowAsset,
      // A loan that is listed without an amount, or with 0, counts as not there yet.
      hasReachedConsistentState: ({ hasMatchingLoan, borrowedAmount }) =>
        hasMatchingLoan && (borrowedAmount ?? 0) > 0,
    }).catch(() => undefined);
    setIsDone(true);
  }

  // A succeeded creation still counts as busy, which keeps the button loading until isDone is set.
  const isBusy = isSubmitting || creation.state.status === 'succeeded';
  const isOver = isDone || creation.state.status === 'unknown';
  // While busy, the guard is on and has no way back; once over, it is off, but still without a way
  // back to the review. Otherwise leaving leads to onBack. The hook has to stay above the early
  // returns.
  useLeaveGuard({ isBusy: isBusy && !isOver, onBack: isBusy || isOver ? undefined : onBack });

  if (creation.state.status === 'unknown') return <UnknownLoan resume={checkAgain} />;
  if (isDone) {
    // With 1000 borrowed and a fee of 5, 995 is told as received. Without a known fee, no amount
    // is told.
    const { fee } = simulation.costs;
    const received = fee === undefined ? undefined : amount - fee;
    return <LoanMade borrowAsset={borrowAsset} received={received} />;
  }
  // The value completes a BORROW_FLOW.CONFIRM key, and 'REFUSED.permission' also brings up the
  // support button.
  const failure =
    creation.state.status === 'failed' ? describeBorrowFailure(creation.state.error) : undefined;
  return (
    <Screen
      footer={
        <Actions>
          <ErrorNotice text={failure && t(`BORROW_FLOW.CONFIRM.${failure}`)} />
          <MainAction
            disabled={!canSubmit && !isBusy}
            loading={isBusy}
            onPress={() => void submit()}
            text={t('BORROW_FLOW.CONFIRM.SUBMIT', { amount: format(amount) })}
          />
          {failure === 'REFUSED.permission' && (
            <OtherAction
              onPress={() => void openSupportService.openSupport()}
              text={t('COMMON.CONTACT_SUPPORT')}
            />
          )}
        </Actions>
      }
      header={
        <Screen.NavBar
          onBack={isBusy ? undefined : onBack}
          title={t('BORROW_FLOW.CONFIRM.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="BorrowConfirm"
    >
      <Screen.ScrollView>
        <BorrowConfirmView
          {...loan}
          acknowledged={capability.acknowledged}
          entry={entry}
          hasEverBorrowed={range.hasEverBorrowed}
          onToggleAcknowledged={capability.toggleAcknowledged}
          rate={range.rates?.[termInDays]}
        />
      </Screen.ScrollView>
    </Screen>
  );
}
