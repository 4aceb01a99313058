import { queryRequestParam } from '@frontend/app-core';
import { useGetBorvikV1Terms } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { calculateAvailableToBorrow, parseOptionalNumber } from './amountCaps';
import { findCollateralValue, getLoanCollateralStatus } from './collateral';
import { getBorvikLoanBalance } from './loanFigures';
import { useLoanPortfolioSummary } from './loanQueries';
import { useGetAssetsRates, useGetUserAssetInfo } from './operations';

const INITIATOR = { headers: { 'x-initiated-through': '@frontend/consumer-loans' } };

export interface LoanAvailableAmount {
  /** The customer may borrow, and it is known how much. */
  isLoansUser: boolean;
  availableAmount: number;
  isLoading: boolean;
}

export interface AvailableAmountOptions {
  borrowAsset: string;
  eligibility: { isEligible: boolean; isLoading: boolean };
  /** What the borrowed money would buy. */
  receiveAssetCode?: string;
  receiveAssetClass?: string;
  /** Nothing is lent for an asset that secures no loan. */
  restrictToNonCollateralReceive?: boolean;
  enabled?: boolean;
}

const NOTHING = { isLoansUser: false, availableAmount: 0, isLoading: false };

/** In the borrow asset. */
export function useLoanAvailableAmount({
  borrowAsset,
  eligibility,
  receiveAssetCode = '',
  receiveAssetClass = 'currency',
  restrictToNonCollateralReceive = false,
  enabled = true,
}: AvailableAmountOptions): LoanAvailableAmount {
  const isAsked = enabled && eligibility.isEligible;
  const isRestricting = restrictToNonCollateralReceive && Boolean(receiveAssetCode);
  const terms = useGetBorvikV1Terms({
    params: { query: { asset: borrowAsset } },
    options: { enabled: isAsked },
  });
  const summary = useLoanPortfolioSummary({ quoteAsset: borrowAsset, enabled: isAsked });
  const assets = useGetUserAssetInfo({
    params: { query: queryRequestParam, options: INITIATOR },
    options: { enabled: isAsked && isRestricting },
  });
  const capacity = parseOptionalNumber(terms.data?.max_amount);
  const isKnown = summary.data && (!isRestricting || assets.data);
  if (!isAsked || capacity === undefined || !isKnown) {
    const isLoading = terms.isLoading || summary.isLoading || assets.isLoading;
    return { ...NOTHING, isLoading: enabled && (eligibility.isLoading || isLoading) };
  }
  const received = { asset: receiveAssetCode, asset_class: receiveAssetClass };
  const status = getLoanCollateralStatus({
    collateralValue: findCollateralValue(assets.data, received),
  });
  return {
    isLoansUser: true,
    availableAmount:
      isRestricting && status === 'non_collateral'
        ? 0
        : calculateAvailableToBorrow(capacity, getBorvikLoanBalance(summary.data)),
    isLoading: false,
  };
}

interface Conversion {
  targetAsset?: string;
  borrowAsset: string;
  available: LoanAvailableAmount;
  enabled?: boolean;
  /** Of the package that asks. */
  requestOptions?: { headers: Record<string, string> };
}

/** The amount in another asset. Without a rate there is no offer. */
export function useInTargetAsset({
  targetAsset,
  borrowAsset,
  available,
  enabled = true,
  requestOptions,
}: Conversion): LoanAvailableAmount {
  const needsRate = available.isLoansUser && Boolean(targetAsset) && targetAsset !== borrowAsset;
  const rates = useGetAssetsRates({
    params: {
      query: {
        ...queryRequestParam,
        base: [{ class: 'currency', name: borrowAsset }],
        quote: [{ class: 'currency', name: targetAsset ?? '' }],
      },
      options: requestOptions,
    },
    options: { enabled: enabled && needsRate },
  });
  const rate = parseOptionalNumber(rates.data?.[0]?.rate);

  if (!enabled) return NOTHING;
  if (!needsRate) return available;
  if (rates.isLoading || rate === undefined) return { ...NOTHING, isLoading: true };
  return { ...available, availableAmount: Decimal.mul(available.availableAmount, rate).toNumber() };
}

export function useConvertedLoanAvailableAmount({
  targetAsset,
  ...options
}: AvailableAmountOptions & { targetAsset?: string }): LoanAvailableAmount {
  const { borrowAsset, enabled } = options;
  const available = useLoanAvailableAmount(options);
  return useInTargetAsset({
    targetAsset,
    borrowAsset,
    available,
    enabled,
    requestOptions: INITIATOR,
  });
}
