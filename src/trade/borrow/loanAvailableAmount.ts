/*
 * Works out how much a customer with an open loan could still borrow, and converts it to the asset
 * they want. The steps depend on one another: active loans decide whether the margin summary is
 * fetched, and a borrower with a different target asset also needs a rate. Each result carries
 * isLoading, and its amount is final only once that is false.
 */
import { queryRequestParam } from '@frontend/app-core';
import { getLoanCollateralStatus, parseOptionalNumber } from '@frontend/consumer-loans';
import { useGetAssetsRates } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../../markets/equities/region';
import { usePortfolioAssetDetail } from '../../markets/holdings/portfolioDetail';
import { useBorvikLoans, useLoanPortfolioSummary } from './loanQueries';

export interface LoanAvailableAmount {
  isLoansUser: boolean;
  availableAmount: number;
  isLoading: boolean;
}

interface Options {
  /** What the borrowed money would buy. */
  receiveAssetCode?: string;
  /** Nothing is lent for an asset that the portfolio doesn't count as collateral. */
  restrictToNonCollateralReceive?: boolean;
  enabled?: boolean;
}

/**
 * Spread with isLoading replaced wherever there is no amount to offer.
 */
const NOTHING = { isLoansUser: false, availableAmount: 0, isLoading: false };

/**
 * Used both as the currency of the margin and as the base of the rate. The two must agree, or the
 * multiplication would mix currencies.
 */
export const useBorrowAsset = () => (useSelector(isEEAUserSelector) ? 'EURC' : 'USDG');

/** In the borrow asset: the free margin of a customer who has an open loan. */
function useLoanAvailableAmount(options: Options): LoanAvailableAmount {
  const { receiveAssetCode, restrictToNonCollateralReceive = false, enabled } = options;
  const { loans, isLoading } = useBorvikLoans({ status: 'active', enabled });
  // Loans that haven't arrived count as none; isLoading tells that apart from a customer who has
  // no loan.
  const isLoansUser = Boolean(loans?.length);
  const summary = useLoanPortfolioSummary({
    quoteAsset: useBorrowAsset(),
    enabled: enabled && isLoansUser,
  });
  const received = usePortfolioAssetDetail({
    asset: receiveAssetCode,
    enabled: isLoansUser && restrictToNonCollateralReceive,
  });
  // Stands after the hooks, which have to run in the same order on each render.
  if (!isLoansUser) return { ...NOTHING, isLoading };

  const collateralValue = parseOptionalNumber(received.data?.margin_summary?.collateral_value);
  const isRestricted =
    restrictToNonCollateralReceive &&
    getLoanCollateralStatus({ collateralValue }) === 'non_collateral';
  // A missing margin becomes 0, and so does a negative one below: -50 offers nothing.
  const margin = parseOptionalNumber(summary.data?.margin_summary?.available_margin) ?? 0;
  return {
    isLoansUser,
    availableAmount: isRestricted ? 0 : Math.max(0, margin),
    isLoading: summary.isLoading || received.isLoading,
  };
}

/** What could still be borrowed, in the target asset. Without a rate there is no offer. */
export function useConvertedLoanAvailableAmount({
  targetAsset,
  enabled = true,
  ...options
}: Options & { targetAsset?: string }): LoanAvailableAmount {
  const borrowAsset = useBorrowAsset();
  const available = useLoanAvailableAmount({ ...options, enabled });
  // The borrow asset itself needs no rate, so with USDG as both, the margin is returned
  // unconverted.
  const needsRate = available.isLoansUser && Boolean(targetAsset) && targetAsset !== borrowAsset;
  const rates = useGetAssetsRates({
    params: {
      query: {
        ...queryRequestParam,
        base: [{ class: 'currency', name: borrowAsset }],
        quote: [{ class: 'currency', name: targetAsset ?? '' }],
      },
    },
    options: { enabled: enabled && needsRate },
  });
  const rate = parseOptionalNumber(rates.data?.[0]?.rate);

  if (!enabled) return NOTHING;
  if (!needsRate) return available;
  // A rate that is missing after the request still reports loading, so callers never see an amount
  // in the wrong asset.
  if (rates.isLoading || rate === undefined) return { ...NOTHING, isLoading: true };
  // A margin of 200 at a rate of 0.00001 becomes 0.002. isLoading is carried over, so a 0 from a
  // summary still on its way isn't taken as final.
  return { ...available, availableAmount: Decimal.mul(available.availableAmount, rate).toNumber() };
}
