/*
 * Decides whether borrowing is shown to the customer. Eligibility switches on three queries: the
 * portfolio summary, the active loans and the terms. They are reduced to true, false or still
 * unknown, and the last answer that was stored stands in for unknown. The caller therefore sees
 * loading only when there has been no answer at all.
 */
import { mayPass } from '@frontend/app-core';
import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useBorrowAsset, useLoanEligibility } from '../../../markets/loans';
import { canInitiateNewLoan, useBorvikTerms } from '../../../money/borrow';

/**
 * Only true and false are stored; undefined stands for no answer and is not among the values.
 */
const mayBorrow$ = defineLastAnswer('may_borrow', [true, false]);

/** What was known last stands in while it loads, since its entries have others beside and below. */
export function useBorrowDiscoveryVisibility() {
  const { isEligible: enabled, isLoading } = useLoanEligibility();
  // The same asset is the quote of the summary and the asset of the terms, so the margin and the
  // minimum amount can be compared.
  const asset = useBorrowAsset();
  const summary = useLoanPortfolioSummary({ quoteAsset: asset, enabled });
  // The default lets the length be read before data arrives; the query state stays in active, so
  // an empty list alone does not prove that there are no loans.
  const { loans = [], ...active } = useBorvikLoans({ status: 'active', enabled });
  const terms = useBorvikTerms({ asset, enabled });
  // Reads as 0 while the summary loads or has failed. That does no harm below: isUnknown holds the
  // answer back then, unless a loan exists, and then the margin is not looked at.
  const margin = Number(summary.data?.margin_summary?.available_margin ?? 0);
  const hasLoans = loans.length > 0;
  // A refusal is an answer: nothing can be borrowed.
  const mayTermsCome = terms.isError && mayPass(terms.error);
  // Someone not eligible is settled at once, without the queries, and one active loan settles the
  // answer as true. Otherwise the summary, the loans and the terms all have to be in. Any error of
  // the first two leaves it open, but an error of the terms only if it may pass: a 503 would wait,
  // while a 403 counts as an answer.
  const isUnknown =
    isLoading ||
    (enabled &&
      !hasLoans &&
      (mayTermsCome ||
        terms.isLoading ||
        [summary, active].some((query) => query.isLoading || query.isError)));
  // Passing undefined leaves the last answer in force, so an outage does not take away an entry
  // that was visible.
  const mayBorrow = useLastAnswer(
    mayBorrow$,
    isUnknown ? undefined : enabled && (hasLoans || canInitiateNewLoan(margin, terms.minAmount)),
  );
  // At most one of the two is true. Comparing with true keeps the entry hidden while nothing is
  // known.
  return { isVisible: mayBorrow === true, isLoading: mayBorrow === undefined };
}
