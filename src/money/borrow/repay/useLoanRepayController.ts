/*
 * Takes a repayment from the chosen assets to a closed loan. The debt is read once and spread over
 * the assets, and what must be sold becomes the payload of a quote; if that quote brings too
 * little, an effect raises the target, which changes the payload. Submitting sells first if there
 * is something to sell, then closes the loan, and at last waits for the new state to show. The
 * sale and the closing each keep their own state, and a retry reads it to go on from where the
 * last attempt stopped.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  getBorvikV1LoanDetailCacheKeys,
  invalidateOperations,
  type OwedLoan,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useTradeCode } from '../../../trading/trade';
import { DEFAULT_BORROW_TERM_DAYS } from '../borrowTypes';
import { toDate } from '../dueDates';
import { getOwed } from '../owed';
import { reportLoanError } from '../reportLoanError';
import { useLoanTrackingGlobals } from '../useLoanTrackingGlobals';
import { waitForLoanMutationConsistency } from '../waitForLoanMutationConsistency';
import { coverRepayTarget } from './coverRepayTarget';
import { getPreferredCloseLoanAssetName, INTERNAL_BORROW_AMOUNT_EPSILON } from './repayAmounts';
import {
  buildLoanRepayBulkQuotePayloadV2,
  computeIsCheckingRepayTotal,
  PAY_WITH_CRYPTO_FEE_RATE,
} from './repayQuote';
import type { LoanRepayBalanceOption } from './repayTypes';
import { isLoanOpen, useCloseLoan } from './useCloseLoan';
import { useLoanRepayBulkQuoteV2 } from './useLoanRepayBulkQuoteV2';

const DAY_MS = 86_400_000;
/** Of how often a quote that brings too little is asked for anew with more to sell. */
const MOST_RECOVERIES = 3;
/** Interest may fall due between the quote and the repayment. */
const INTEREST_MARGIN_DAYS = 1;

/**
 * Whole days, rounded down: 36 hours give 1. A start that lies ahead of the device's clock gives
 * 0, and one that can't be read gives undefined.
 */
function getLoanAge({ start_ts }: OwedLoan, now: number): number | undefined {
  const start = toDate(start_ts)?.getTime();
  return start === undefined ? undefined : Math.max(0, Math.floor((now - start) / DAY_MS));
}

interface Repayment {
  loan: OwedLoan;
  /** As they stood when the customer chose them, so that the quote stays the same. */
  assets: readonly LoanRepayBalanceOption[];
  onQuoteExecutionPendingChange?: (isPending: boolean) => void;
  /** The loan was repaid meanwhile: when it was due, or because its collateral fell too far. */
  onAlreadyRepaid: () => void;
}

/** Sells what must be sold, and then repays the loan. A retry repeats only the step that failed. */
export function useLoanRepayController({
  loan,
  assets,
  onQuoteExecutionPendingChange,
  onAlreadyRepaid,
}: Repayment) {
  const queryClient = useQueryClient();
  const globals = useLoanTrackingGlobals();
  // One mutex covers submit and the closing that follows checkSale, and its flag is what the
  // screen sees as submitting.
  const { withMutex, isExecuting: isSubmitting } = useAsyncMutex();
  const closing = useCloseLoan();
  const secondFactor = useTradeCode();
  const [isRepaid, setIsRepaid] = useState(false);
  const [recovered, setRecovered] = useState({ amount: 0, times: 0 });

  // The loan is frozen too: its interest goes on while the customer reads.
  const [{ owed, borrowAsset, margin }] = useState(() => {
    const figures = getOwed(loan);
    // One day's share of a year's interest: 3650 at a rate of 0.1 makes 365 a year, so 1 a day. A
    // missing rate adds no margin.
    const daily = (figures.borrowed * Number(loan.rate?.value ?? 0)) / 365;
    return {
      owed: figures,
      borrowAsset: loan.quantity.asset.name,
      margin: daily * INTEREST_MARGIN_DAYS,
    };
  });
  // A first spread without the margin, to learn whether anything has to be sold. Adding the margin
  // at once could bring in a sale where the borrowed money alone is enough.
  const exact = coverRepayTarget(assets, borrowAsset, owed.total);
  const isSelling = assets.some(
    ({ isDirectRepayAsset }, index) => !isDirectRepayAsset && (exact.amounts[index] ?? 0) > 0,
  );
  // Only a sale leaves time between the price and the repayment, so only then is the margin added.
  const target = isSelling ? owed.total + margin : owed.total;
  const { amounts, estimate } = isSelling
    ? coverRepayTarget(assets, borrowAsset, target + recovered.amount)
    : exact;
  const quotePayload = buildLoanRepayBulkQuotePayloadV2({ assets, amounts, borrowAsset });
  const chosen = assets.flatMap((asset, index) => {
    const amount = amounts[index] ?? 0;
    return amount > INTERNAL_BORROW_AMOUNT_EPSILON ? { asset, amount } : [];
  });
  // Works on the chosen amounts, as the visible ones below depend on this name.
  const preferredAssetName = getPreferredCloseLoanAssetName({
    borrowAsset,
    quotePayload,
    visibleSelectedAssets: chosen,
  });
  // Money that comes before the sale's is spent as far as it goes.
  const visibleSelectedAssets = chosen.map(({ asset, amount }) =>
    quotePayload && asset.asset === preferredAssetName && preferredAssetName !== borrowAsset
      ? { asset, amount: Math.min(asset.availableBalance, owed.total) }
      : { asset, amount },
  );

  // The sale has to bring the debt less what is paid directly. The margin is left out, so a quote
  // that merely eats into it isn't short.
  const { quote, execute, receiveTotal, repaymentShortfall } = useLoanRepayBulkQuoteV2(
    quotePayload,
    owed.total - estimate.directBorrowAssetAmount,
  );
  // Once the sale has left idle, the target must stay put, or the payload would change under a
  // sale that is being made.
  const canRecover =
    repaymentShortfall > 0 && recovered.times < MOST_RECOVERIES && execute.state.status === 'idle';
  useEffect(() => {
    if (!canRecover) return;
    // The shortfall is raised by the fee rate, as part of the extra sale goes to the fee: 10
    // missing adds 10.155. Rounds add up, and the count ends them; a shortfall that remains then
    // shows as isShort.
    setRecovered(({ amount, times }) => ({
      amount: amount + repaymentShortfall * (1 + PAY_WITH_CRYPTO_FEE_RATE),
      times: times + 1,
    }));
  }, [canRecover, repaymentShortfall]);

  async function complete() {
    const { period_days: days } = loan;
    // Not awaited, so tracking doesn't hold up the customer.
    void trackingPlan.loansRepayCompleted({
      ...globals,
      repayAmount: String(owed.total),
      repayAssets: visibleSelectedAssets.map(({ asset }) => asset.asset),
      earlyRepaymentFeePaid: owed.earlyFee > 0,
      daysSinceOrigination: getLoanAge(loan, Date.now()),
      borrowCurrency: borrowAsset,
      loanTermDays: Number.isFinite(days) ? Number(days) : DEFAULT_BORROW_TERM_DAYS,
    });
    // The loan is closed by now, so a wait that fails is ignored and the repayment still shows as
    // done.
    await waitForLoanMutationConsistency({
      queryClient,
      loanId: loan.loan_id,
      quoteAsset: borrowAsset,
      // A debt that fell from 500 to 200 counts as settled, an unchanged 500 doesn't. Without a
      // known earlier debt there is nothing to compare, and the wait ends.
      hasReachedConsistentState: ({ borrowedAmount = 0, previousBorrowedAmount = 0 }) =>
        previousBorrowedAmount === 0 || borrowedAmount < previousBorrowedAmount,
    }).catch(() => undefined);
    setIsRepaid(true);
  }

  async function closeLoan() {
    if (!loan.loan_id) return;
    const outcome = await closing.submit({ loanId: loan.loan_id, preferredAssetName });
    if (outcome?.status === 'succeeded') {
      await complete();
    } else if (outcome?.status === 'failed') {
      reportLoanError('repay-close', outcome.error, {
        loanId: loan.loan_id,
        borrowAsset,
        visibleSelectedAssetCount: visibleSelectedAssets.length,
        hasQuotePayload: Boolean(quotePayload),
      });
      // sellAndClose has raised this flag, so a failed closing must lower it again for the caller.
      onQuoteExecutionPendingChange?.(false);
    }
  }

  /** Nothing may be sold for a loan that is gone. */
  async function isRepaidByNow(): Promise<boolean> {
    // A check that fails counts as open: it shouldn't block a repayment, and closing copes with a
    // loan that is already closed.
    if (await isLoanOpen(loan.loan_id).catch(() => true)) return false;
    await invalidateOperations(queryClient, [getBorvikV1LoanDetailCacheKeys()]);
    return true;
  }

  async function sellAndClose() {
    // Read at the time of the call, so that a sale finished since the last render isn't made
    // again.
    const sold = execute.getState();
    // After a successful sale this check is skipped, as there is nothing left to protect from
    // being sold; closing comes next.
    if (quotePayload && sold.status !== 'succeeded' && (await isRepaidByNow())) {
      onAlreadyRepaid();
      return;
    }
    onQuoteExecutionPendingChange?.(true);
    const outcome =
      !quotePayload || sold.status === 'succeeded'
        ? sold
        : await execute.submit({ funding_type: 'balance', ...secondFactor.confirmation });
    if (outcome?.status === 'failed') secondFactor.isAskedBy(outcome.error);
    // Without a payload nothing is sold, and the outcome above says nothing about closing, which
    // goes ahead at once.
    if (!quotePayload || outcome?.status === 'succeeded') await closeLoan();
    else onQuoteExecutionPendingChange?.(false);
  }

  return {
    owed,
    borrowAsset,
    visibleSelectedAssets,
    quotePayload,
    quote,
    receiveTotal,
    sale: execute,
    /** Of the sale. */
    secondFactor,
    closing,
    isSubmitting,
    isRepaid,
    /** The quote brings too little, although more was sold where there was more. */
    isShort: repaymentShortfall > 0 && !canRecover,
    isCheckingTotal: computeIsCheckingRepayTotal({
      isSubmitting,
      quotePayload,
      isBulkQuoteFetching: quote.isFetching,
      repaymentShortfall,
      hasDisplayableQuote: quote.data !== undefined,
      isRebalancingAmounts: false,
      shortfallRecoveryHasChanges: canRecover,
    }),
    /** Also goes on where it was interrupted: what is sold is not sold again. */
    submit: () => withMutex(sellAndClose),
    // Picks up a sale whose outcome was left open. If it did succeed, the loan still has to be
    // closed, which is done under the mutex.
    async checkSale() {
      const outcome = await execute.resume();
      if (outcome?.status === 'succeeded') await withMutex(closeLoan);
    },
    // The closeLoan call that would have finished the work has already returned, so completion is
    // run from here.
    async checkClosing() {
      const outcome = await closing.resume();
      if (outcome?.status === 'succeeded') await complete();
    },
  };
}

export type LoanRepayController = ReturnType<typeof useLoanRepayController>;
