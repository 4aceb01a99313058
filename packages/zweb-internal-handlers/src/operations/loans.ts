import { query } from '../operation';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

const borvikLoan = shape.record({
  loan_id: shape.text,
  quantity: shape.record({
    asset: shape.record({ name: shape.text }),
    amount: shape.record({ value: shape.decimal }),
  }),
  period_days: shape.optional(shape.number),
});
export type BorvikLoan = TypeOf<typeof borvikLoan>;

const loanSimulation = shape.record({
  origination_fee: shape.optional(shape.decimal),
  total_potential_cost: shape.optional(shape.decimal),
  required_margin: shape.optional(shape.decimal),
  portfolio_leverage: shape.optional(shape.decimal),
  projected_leverage: shape.optional(shape.decimal),
  max_withdrawable_loan_amount: shape.optional(shape.decimal),
});
export type LoanSimulation = TypeOf<typeof loanSimulation>;

const loanTerms = shape.record({
  min_amount: shape.optional(shape.decimal),
  max_amount: shape.optional(shape.decimal),
  max_withdrawal_amount: shape.optional(shape.decimal),
  chart: shape.optional(shape.unchecked()),
});
export type LoanTerms = TypeOf<typeof loanTerms>;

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
    select: selectResult<{ offers: unknown[] }>,
  },
  'preview',
);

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
    select: resultOf(shape.record({ loans: shape.optional(shape.list(borvikLoan)) })),
  },
  'preview',
);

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
    select: selectResult<{ loan: unknown }>,
  },
  'preview',
);
