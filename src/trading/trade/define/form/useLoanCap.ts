import { queryRequestParam } from '@frontend/app-core';
import {
  capStringAmountBounds,
  getLoanCollateralStatus,
  hasStringAmountBoundsCap,
  useBorvikLoans,
} from '@frontend/consumer-loans';
import { useGetUserAssetInfo } from '@frontend/cts-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useConvertedLoanAvailableAmount } from '../../../../markets/loans/loanAmounts';
import { fundingTypeOf, runsLater, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

/** Who owes money can't trade what secures their loans for what secures none. */
export function useLoanCap(trade: Trade, limits: TradeLimits): TradeLimits {
  const { spendAsset, receiveAsset } = trade;
  const mayLeave =
    useBooleanFlag('enableConsumerLoans') &&
    fundingTypeOf(trade) === 'balance' &&
    !runsLater(trade) &&
    receiveAsset !== undefined;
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
  const received = assets?.find(({ asset }) => asset === receiveAsset?.asset);
  const status = getLoanCollateralStatus({ collateralValue: received?.collateral_value });
  const free = useConvertedLoanAvailableAmount({
    targetAsset: spendAsset?.asset,
    enabled: hasLoans && assets !== undefined && status === 'non_collateral',
  });
  const { bounds } = limits;
  const isCapped =
    free.isLoansUser && bounds && hasStringAmountBoundsCap(bounds, free.availableAmount);
  if (!isCapped) return limits;
  const capped = { ...bounds, ...capStringAmountBounds(bounds, free.availableAmount) };
  return { ...limits, bounds: capped, maxAmount: capped.max, isCappedByLoans: true };
}
