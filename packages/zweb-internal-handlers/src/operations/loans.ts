import { query } from '../operation';
import { selectResult } from '../selectors';

export interface BorvikLoan {
  loan_id: string;
  quantity: { asset: { name: string }; amount: { value: string } };
  period_days?: number;
}

export interface LoanSimulation {
  origination_fee?: string;
  total_potential_cost?: string;
  required_margin?: string;
  portfolio_leverage?: string;
  projected_leverage?: string;
  max_withdrawable_loan_amount?: string;
}

export interface LoanTerms {
  min_amount?: string;
  max_amount?: string;
  max_withdrawal_amount?: string;
  chart?: unknown;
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
    select: selectResult<LoanTerms>,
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
    select: selectResult<LoanSimulation>,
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
    select: selectResult<{ loans?: BorvikLoan[] }>,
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
