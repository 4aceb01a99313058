/*
 * Joins five queries into the one object that describes a loan on offer: its limits, margin, rates
 * and terms. Each query is paired with the value needed from it, and these pairs decide whether
 * the range is known, whether it has failed and what a retry fetches. Until isKnown is true the
 * other fields hold fallbacks, such as a maxBorrow of 0, and are not to be read as facts.
 */
import {
  getBorvikLoanBalance,
  parseOptionalNumber,
  useBorvikLoans,
  useLoanPortfolioSummary,
} from '@frontend/consumer-loans';
import { useMemo } from 'react';
import { useAccountData } from '../../../base/appLoading';
import { normalizeLoanMinAmount } from '../newLoan';
import {
  deriveChartStartDay,
  findOfferForAsset,
  getLoanLimits,
  mapRateChartToDurationMap,
} from '../offers/offerFigures';
import { useBorvikCatalogue } from '../offers/useBorvikOffer';
import { useBorvikTerms } from '../useBorvikTerms';

const TERM_DAYS = [7, 30, 60, 90, 180];

/**
 * Both ends count, and bounds given as strings are compared as numbers. With terms of 14 to 90
 * days, 30, 60 and 90 remain.
 */
const isWithin = (days: number, least: number | string = 0, most: number | string = Infinity) =>
  days >= Number(least) && days <= Number(most);

/** What this customer may borrow now, for how long, and at which rate. */
export function useBorrowRange(borrowAsset: string) {
  // Not followed: a limit that moves under the customer would refuse the amount they just chose.
  const terms = useBorvikTerms({ asset: borrowAsset });
  const catalogue = useBorvikCatalogue();
  const summary = useLoanPortfolioSummary({ quoteAsset: borrowAsset });
  const loans = useBorvikLoans();
  // Europeans borrow another asset: it isn't known before their country is.
  const profile = useAccountData('profile');

  const { chart } = terms;
  const { min_term, max_term } = findOfferForAsset(catalogue.offers, borrowAsset) ?? {};
  const startDay = deriveChartStartDay(min_term);
  const rates = useMemo(() => mapRateChartToDurationMap(chart, startDay), [chart, startDay]);
  const borrowed = getBorvikLoanBalance(summary.data);
  const limits = getLoanLimits(terms.maxAmount, borrowed);
  // Stays false while the loans are still loading, so an unread list doesn't pass for an empty
  // one.
  const hasNoLoans = loans.loans?.length === 0;
  // Undefined means missing, while null counts as known.
  const missing = [
    [terms, terms.maxAmount],
    [catalogue, catalogue.offers],
    // Only what is owed already has to be known.
    [summary, summary.data ?? (hasNoLoans && summary.isError ? null : undefined)],
    [loans, loans.loans],
    [profile, profile.data],
  ] as const;

  return {
    isKnown: missing.every(([, value]) => value !== undefined),
    isError: missing.some(([query, value]) => query.isError && value === undefined),
    // Fetches again just what is missing, so figures that have arrived stay put.
    refetch: () =>
      void Promise.all(missing.map(([query, value]) => value === undefined && query.refetch())),
    maxBorrow: limits?.available ?? 0,
    minBorrow: normalizeLoanMinAmount(Number(terms.minAmount ?? 0)),
    availableMargin: parseOptionalNumber(summary.data?.margin_summary?.available_margin),
    hasActiveLoans: borrowed > 0,
    hasEverBorrowed: (loans.loans?.length ?? 0) > 0,
    rates,
    termChoices: TERM_DAYS.filter((days) =>
      rates ? rates[days] !== undefined : isWithin(days, min_term, max_term),
    ),
  };
}

export type BorrowRange = ReturnType<typeof useBorrowRange>;
