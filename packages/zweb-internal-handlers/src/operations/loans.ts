/*
 * Declares the calls for borrowing against an account, from the first quote to the repayment. A
 * client reads the catalogue for the assets on offer, the terms for one asset and a simulation for
 * one amount and term, then creates the loan under a `request_id`. If the answer to that is lost,
 * the same id finds the loan through `getBorvikV1LoanRequest`. Lists, details and the ledger are
 * queries, while creating, looking up a request and closing are plain operations without query
 * options.
 */
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, withoutContent } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/**
 * Kept as a plain object so that it can be spread into two records: a field added here appears
 * both in the list of loans and in the detail of one.
 */
const loanFields = {
  loan_id: shape.text,
  quantity: shape.record({
    asset: shape.record({ name: shape.text }),
    amount: shape.record({ value: shape.decimal }),
  }),
  /** Yearly, as a fraction. */
  rate: shape.optional(shape.record({ value: shape.decimal })),
  start_ts: shape.optional(shape.dateOrMs),
  end_ts: shape.optional(shape.dateOrMs),
  period_days: shape.optional(shape.number),
  status: shape.optional(shape.oneOf<'active' | 'closed'>()),
};
/**
 * The form used in the list. It lacks interest and fee, so what closing a loan costs can't be
 * worked out from it; load the detail for that.
 */
const borvikLoan = shape.record(loanFields);
export type BorvikLoan = TypeOf<typeof borvikLoan>;

/** With what is owed beside the borrowed amount, and paid with it. */
const owedLoan = shape.record({
  ...loanFields,
  accrued_interest: shape.optional(shape.amount, 'free'),
  early_termination_fee: shape.optional(shape.amount, 'free'),
});
/**
 * With 1000 borrowed, 12 of interest accrued and a fee of 5, all in one asset, closing takes 1017.
 * Either extra may be missing.
 */
export type OwedLoan = TypeOf<typeof owedLoan>;

/** Rates in percent, terms in days. */
const loanOffer = shape.record({
  asset: shape.text,
  min_rate: shape.optional(shape.decimal),
  max_rate: shape.optional(shape.decimal),
  min_term: shape.optional(shape.numeric),
  max_term: shape.optional(shape.numeric),
});
/**
 * Mind the units when comparing with a `BorvikLoan`: an offer's rate of 8 and a loan's rate of
 * 0.08 both mean 8 percent a year.
 */
export type BorvikOffer = TypeOf<typeof loanOffer>;

/**
 * Every field is optional, so show each figure only if it came, and don't take a missing margin or
 * leverage for 0.
 */
const loanSimulation = shape.record({
  origination_fee: shape.optional(shape.amount),
  total_potential_cost: shape.optional(shape.amount, 'free'),
  required_margin: shape.optional(shape.decimal),
  portfolio_leverage: shape.optional(shape.decimal),
  projected_leverage: shape.optional(shape.decimal),
  max_withdrawable_loan_amount: shape.optional(shape.decimal),
});
export type LoanSimulation = TypeOf<typeof loanSimulation>;

/**
 * In `chart` the position is the term: if the shortest term is 7 days, entry 0 is for 7 days and
 * entry 3 for 10. Dropping an entry would move all later rates to the wrong term, which is why an
 * entry without a rate is still valid and keeps its place. The shortest term isn't part of this
 * shape.
 */
const loanTerms = shape.record({
  min_amount: shape.decimal,
  /** What all loans together may come to. */
  max_amount: shape.decimal,
  max_withdrawal_amount: shape.optional(shape.decimal),
  /** The rate in percent for each term, a day apart, from the shortest on. */
  chart: shape.optional(
    shape.ordered(
      shape.completeList(
        shape.record({
          data: shape.optional(shape.record({ rate: shape.optional(shape.decimal) })),
        }),
      ),
    ),
  ),
});
export type LoanTerms = TypeOf<typeof loanTerms>;

/**
 * `type` is typed as any string, unlike a loan's `status`, so a switch over it needs a default
 * branch.
 */
const loanLedgerEntry = shape.record({
  id: shape.text,
  ref_id: shape.optional(shape.text, 'unknown', ''),
  time: shape.unixSeconds,
  type: shape.oneOf<string>(),
  /** Ordinary interest has none. */
  subtype: shape.optional(shape.text, 'none'),
  category: shape.optional(shape.text),
  asset: shape.text,
  amount: shape.decimal,
  fee: shape.optional(shape.decimal, 'none'),
});
export type RawLoanLedgerEntry = TypeOf<typeof loanLedgerEntry>;

/**
 * The same three values that the simulation takes as its query, so a simulated loan can be
 * requested unchanged. The `request_id` isn't among them: it travels in the query of
 * `createBorvikV1Loan`.
 */
export interface CreateLoanRequest {
  asset: string;
  amount: string;
  term_in_days: number;
}

export const {
  getBorvikV1Catalogue,
  getBorvikV1CatalogueCacheKeys,
  createGetBorvikV1CatalogueQueryOptions,
  useGetBorvikV1Catalogue,
} = query(
  'getBorvikV1Catalogue',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/catalogue',
    select: resultOf(shape.record({ offers: shape.optional(shape.list(loanOffer), 'none', []) })),
  },
  'preview',
);

/**
 * Asked for per asset, before an amount is known; the limits in the answer bound what may then be
 * simulated.
 */
export const {
  getBorvikV1Terms,
  getBorvikV1TermsCacheKeys,
  createGetBorvikV1TermsQueryOptions,
  useGetBorvikV1Terms,
} = query(
  'getBorvikV1Terms',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/terms',
    query: ['asset', 'preferred_asset_name'],
    select: resultOf(loanTerms),
  },
  'preview',
);

export const {
  getBorvikV1Simulation,
  getBorvikV1SimulationCacheKeys,
  createGetBorvikV1SimulationQueryOptions,
  useGetBorvikV1Simulation,
} = query(
  'getBorvikV1Simulation',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/simulation',
    query: ['asset', 'amount', 'term_in_days', 'preferred_asset_name'],
    select: resultOf(loanSimulation),
  },
  'preview',
);

/**
 * Has a `limit` but no cursor, unlike the ledger, so loans beyond the limit can't be paged to.
 */
export const {
  getBorvikV1Loans,
  getBorvikV1LoansCacheKeys,
  createGetBorvikV1LoansQueryOptions,
  useGetBorvikV1Loans,
} = query(
  'getBorvikV1Loans',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/loans',
    query: ['status', 'limit', 'preferred_asset_name'],
    select: resultOf(
      shape.summed(shape.record({ loans: shape.optional(shape.list(borvikLoan), 'none') })),
    ),
  },
  'preview',
);

/**
 * The loan sits under `loan` in the answer, not at the top. This is the only query that gives an
 * `OwedLoan`.
 */
export const {
  getBorvikV1LoanDetail,
  getBorvikV1LoanDetailCacheKeys,
  createGetBorvikV1LoanDetailQueryOptions,
  useGetBorvikV1LoanDetail,
} = query(
  'getBorvikV1LoanDetail',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/loans/{loanId}',
    select: resultOf(shape.record({ loan: owedLoan })),
  },
  'preview',
);

/** A second request of the same `request_id` lends nothing more. */
export const { createBorvikV1Loan, createBorvikV1LoanCacheKeys } = operation('createBorvikV1Loan', {
  module: 'borvik',
  method: 'POST',
  route: '/borvik/v1/loans',
  query: ['request_id', 'preferred_asset_name'],
  body: payload<CreateLoanRequest>(),
  select: resultOf(shape.record({ loan_id: shape.optional(shape.text, 'none') })),
});

/** The loan that a request has led to. One that has not arrived by then is never carried out. */
export const { getBorvikV1LoanRequest, getBorvikV1LoanRequestCacheKeys } = operation(
  'getBorvikV1LoanRequest',
  {
    module: 'borvik',
    method: 'GET',
    route: '/borvik/v1/loans/requests/{requestId}',
    select: resultOf(shape.record({ loan_id: shape.optional(shape.text, 'none') })),
  },
);

/** Pays from the named asset first, then from the others that are worth the same. */
export const { closeBorvikV1Loan, closeBorvikV1LoanCacheKeys } = operation('closeBorvikV1Loan', {
  module: 'borvik',
  method: 'POST',
  route: '/borvik/v1/loans/{loanId}/close',
  body: payload<{ preferred_asset_name: string }>(),
  select: withoutContent,
});

/** What loans have left on the account, the latest first. */
export const {
  getBorvikV1Ledger,
  getBorvikV1LedgerCacheKeys,
  createGetBorvikV1LedgerQueryOptions,
  useGetBorvikV1Ledger,
} = query('getBorvikV1Ledger', {
  module: 'borvik',
  method: 'GET',
  route: '/borvik/v1/ledger',
  query: ['start', 'end', 'cursor', 'limit', 'preferred_asset_name'],
  select: resultOf(
    shape.record({
      entries: shape.ordered(shape.list(loanLedgerEntry)),
      next_cursor: shape.optional(shape.text, 'none'),
    }),
  ),
});
