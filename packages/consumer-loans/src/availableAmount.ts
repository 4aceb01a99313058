import { queryRequestParam } from '@frontend/app-core';
import { useGetReferenceBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { parseOptionalNumber } from './amountCaps';
import {
  findCollateralValue,
  getBundleLoanCollateralStatus,
  getLoanCollateralStatus,
} from './collateral';
import { useLoanPortfolioSummary } from './loanQueries';
import { useGetAssetsRates, useGetUserAssetInfo } from './operations';

const INITIATOR = { headers: { 'x-initiated-through': '@frontend/consumer-loans' } };

export interface LoanAvailableAmount {
  /** Loans count for this customer, and it is known how much they leave. */
  isLoansUser: boolean;
  availableAmount: number;
  isLoading: boolean;
}

export interface AvailableAmountOptions {
  borrowAsset: string;
  eligibility: { isEligible: boolean; isLoading: boolean };
  /** What the money would buy. */
  receiveAssetCode?: string;
  receiveAssetClass?: string;
  /** Asks only about what secures no loan. Anything else can be bought with all that there is. */
  restrictToNonCollateralReceive?: boolean;
  enabled?: boolean;
}

const NOTHING = { isLoansUser: false, availableAmount: 0, isLoading: false };

/** What secures loans, as far as it is known. */
export const useCollateralList = ({ enabled }: { enabled: boolean }) =>
  useGetUserAssetInfo({
    params: { query: queryRequestParam, options: INITIATOR },
    options: { enabled, staleTime: Number.POSITIVE_INFINITY },
  });

function useReceivesCollateral(asset: string, asset_class: string, enabled: boolean) {
  const isBundle = asset_class === 'bundle';
  const { data: listed } = useCollateralList({ enabled });
  const { data: bundle } = useGetReferenceBundle({
    params: { path: { symbol: asset }, query: queryRequestParam },
    options: { enabled: enabled && isBundle },
  });
  if (!listed) return undefined;
  const status = isBundle
    ? getBundleLoanCollateralStatus({
        allocations: bundle?.allocations,
        getCollateralValue: (_code, part) => findCollateralValue(listed, part),
      })
    : getLoanCollateralStatus({
        collateralValue: findCollateralValue(listed, { asset, asset_class }),
      });
  return status === 'unknown' ? undefined : status === 'collateral';
}

/** The value that what secures the loans can spare, in the borrow asset. */
export function useLoanAvailableAmount({
  borrowAsset,
  eligibility,
  receiveAssetCode = '',
  receiveAssetClass = 'currency',
  restrictToNonCollateralReceive = false,
  enabled = true,
}: AvailableAmountOptions): LoanAvailableAmount {
  const isAsked = enabled && eligibility.isEligible;
  const isRestricted = isAsked && restrictToNonCollateralReceive && receiveAssetCode !== '';
  const summary = useLoanPortfolioSummary({ quoteAsset: borrowAsset, enabled: isAsked });
  const receivesCollateral = useReceivesCollateral(
    receiveAssetCode,
    receiveAssetClass,
    isRestricted,
  );
  const availableAmount = parseOptionalNumber(summary.data?.margin_summary?.available_margin);
  if (!isAsked) return { ...NOTHING, isLoading: enabled && eligibility.isLoading };
  if (isRestricted && receivesCollateral) return NOTHING;
  const isUnknown = isRestricted && receivesCollateral === undefined;
  if (availableAmount === undefined || isUnknown) {
    return { ...NOTHING, isLoading: summary.isLoading || isUnknown };
  }
  return { isLoansUser: true, availableAmount, isLoading: false };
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
