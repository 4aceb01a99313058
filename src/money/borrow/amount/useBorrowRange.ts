import {
  getBorvikLoanBalance,
  parseOptionalNumber,
  useBorvikLoans,
  useLoanPortfolioSummary,
} from '@frontend/consumer-loans';
import { useMemo } from 'react';
import { normalizeLoanMinAmount } from '../newLoan';
import {
  deriveChartStartDay,
  getLoanLimits,
  mapRateChartToDurationMap,
} from '../offers/offerFigures';
import { useBorvikOffer } from '../offers/useBorvikOffer';
import { useBorvikTerms } from '../useBorvikTerms';

const TERM_DAYS = [7, 30, 60, 90, 180];

/** What this customer may borrow now, for how long, and at which rate. */
export function useBorrowRange(borrowAsset: string) {
  // Not followed: a limit that moves under the customer would refuse the amount they just chose.
  const terms = useBorvikTerms({ asset: borrowAsset });
  const offer = useBorvikOffer({ asset: borrowAsset });
  const summary = useLoanPortfolioSummary({ quoteAsset: borrowAsset });
  const loans = useBorvikLoans();

  const { chart } = terms;
  const startDay = deriveChartStartDay(offer.minTerm);
  const rates = useMemo(() => mapRateChartToDurationMap(chart, startDay), [chart, startDay]);
  const limits = getLoanLimits(terms.maxAmount, getBorvikLoanBalance(summary.data));
  const hasNoLoans = loans.loans?.length === 0;
  const missing = [
    [terms, terms.maxAmount],
    [offer, offer.offer],
    // Only what is owed already has to be known.
    [summary, summary.data ?? (hasNoLoans && summary.isError ? null : undefined)],
    [loans, loans.loans],
  ] as const;

  return {
    isKnown: missing.every(([, value]) => value !== undefined),
    isError: missing.some(([query, value]) => query.isError && value === undefined),
    refetch: () =>
      void Promise.all(missing.map(([query, value]) => value === undefined && query.refetch())),
    maxBorrow: limits?.available ?? 0,
    minBorrow: normalizeLoanMinAmount(Number(terms.minAmount ?? 0)),
    availableMargin: parseOptionalNumber(summary.data?.margin_summary?.available_margin),
    hasActiveLoans: loans.loans?.some(({ status }) => status !== 'closed') ?? false,
    hasEverBorrowed: (loans.loans?.length ?? 0) > 0,
    rates,
    termChoices: TERM_DAYS.filter((days) => rates?.[days] !== undefined),
  };
}

export type BorrowRange = ReturnType<typeof useBorrowRange>;
