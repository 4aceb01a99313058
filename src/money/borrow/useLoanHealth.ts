/*
 * Turns the portfolio summary into figures that tell how well the loans of a customer are secured.
 * The caller passes the loans; the summary is asked for in the first loan's asset, or in the
 * fallback when there is none. One memo derives the rest, so the result keeps its identity until
 * an input changes.
 */
import { getBorvikLoanBalance, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { keepFailure } from '@frontend/hooks';
import type { BorvikLoan } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { calculateWeightedApr, getMarginHealth, type MarginHealth } from './loanHealth';

export interface LoanHealth {
  /** A fraction: 0.85 for 85 %. */
  marginLevel: number;
  /** "danger" too while nothing is known. */
  status: MarginHealth;
  discountedEquity: number;
  availableMargin: number;
  borrowedAmount: number;
  apr: number | undefined;
  /** Without it, the figures say nothing. */
  isKnown: boolean;
  isLoading: boolean;
  /** It has failed, or has told nothing of the loans that there are. */
  isError: boolean;
  refetch: () => void;
}

interface Options {
  loans: readonly BorvikLoan[];
  quoteAssetFallback?: string;
  enabled?: boolean;
}

export function useLoanHealth({ loans, quoteAssetFallback, enabled = true }: Options): LoanHealth {
  const quoteAsset = loans[0]?.quantity.asset.name ?? quoteAssetFallback;
  const summary = useLoanPortfolioSummary({ quoteAsset, enabled });
  const { data, isLoading, isError, refetch } = keepFailure(summary);
  return useMemo(() => {
    const margins = data?.margin_summary;
    const hasLoans = loans.length > 0;
    // The level arrives in percent, so "85" becomes 0.85. A missing level counts as 0, which is
    // why isKnown has to be read beside it.
    const marginLevel = hasLoans ? Number(margins?.margin_level ?? 0) / 100 : 0;
    const borrowedAmount = hasLoans ? getBorvikLoanBalance(data) : 0;
    const isTold = margins?.margin_level !== undefined && borrowedAmount > 0;
    // Without loans, any summary will do. With loans, a level of "85" beside 0 borrowed is not
    // known, and so counts as an error below.
    const isKnown = data !== undefined && (!hasLoans || isTold);
    return {
      marginLevel,
      status: hasLoans ? getMarginHealth(marginLevel) : 'healthy',
      discountedEquity: Number(margins?.discounted_equity ?? 0),
      availableMargin: Number(margins?.available_margin ?? 0),
      borrowedAmount,
      apr: calculateWeightedApr(loans, borrowedAmount),
      isKnown,
      isLoading,
      isError: isError || (data !== undefined && !isKnown),
      refetch: () => void refetch(),
    };
  }, [data, loans, isLoading, isError, refetch]);
}
