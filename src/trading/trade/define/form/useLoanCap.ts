import { queryRequestParam } from '@frontend/app-core';
import {
  capStringAmountBounds,
  findCollateralValue,
  getBundleLoanCollateralStatus,
  getLoanCollateralStatus,
  hasStringAmountBoundsCap,
  useBorvikLoans,
} from '@frontend/consumer-loans';
import { useGetUserAssetInfo } from '@frontend/cts-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useConvertedLoanAvailableAmount } from '../../../../markets/loans';
import { useReferenceBundle } from '../../bundle/useReferenceBundle';
import { fundingTypeOf, runsLater, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

interface Spending {
  spendAsset: AssetReference | undefined;
  /** A coin, or a bundle, which counts by what most of it is. */
  receiveAsset: AssetReference | undefined;
  /** Nothing leaves the balance now where a card pays, or where the order runs later. */
  isPaidNow: boolean;
}

/** What is free to be spent on something that secures no loans. */
export function useFreeOfLoans({ spendAsset, receiveAsset, isPaidNow }: Spending) {
  const mayLeave = useBooleanFlag('enableConsumerLoans') && isPaidNow && receiveAsset !== undefined;
  const { loans } = useBorvikLoans({
    status: 'active',
    enabled: mayLeave,
    refetchInterval: false,
  });
  const hasLoans = mayLeave && Boolean(loans?.length);
  const { data: assets } = useGetUserAssetInfo({
    params: { query: queryRequestParam },
    options: { enabled: hasLoans, staleTime: Number.POSITIVE_INFINITY },
  });
  const isBundle = receiveAsset?.asset_class === 'bundle';
  const { data: bundle } = useReferenceBundle(isBundle ? receiveAsset.asset : undefined);
  const status = isBundle
    ? getBundleLoanCollateralStatus({
        allocations: bundle?.allocations,
        getCollateralValue: (_code, asset) => findCollateralValue(assets, asset),
      })
    : getLoanCollateralStatus({
        collateralValue: receiveAsset && findCollateralValue(assets, receiveAsset),
      });
  return useConvertedLoanAvailableAmount({
    targetAsset: spendAsset?.asset,
    enabled: hasLoans && assets !== undefined && status === 'non_collateral',
  });
}

/** Who owes money can't trade what secures their loans for what secures none. */
export function useLoanCap(trade: Trade, limits: TradeLimits): TradeLimits {
  const free = useFreeOfLoans({
    ...trade,
    isPaidNow: fundingTypeOf(trade) === 'balance' && !runsLater(trade),
  });
  const { bounds } = limits;
  const isCapped =
    free.isLoansUser && bounds && hasStringAmountBoundsCap(bounds, free.availableAmount);
  if (!isCapped) return limits;
  const capped = { ...bounds, ...capStringAmountBounds(bounds, free.availableAmount) };
  return { ...limits, bounds: capped, maxAmount: capped.max, isCappedByLoans: true };
}
