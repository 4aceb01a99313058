import { queryRequestParam } from '@frontend/app-core';
import {
  findCollateralValue,
  getLoanCollateralStatus,
  useBorvikLoans,
} from '@frontend/consumer-loans';
import { useGetUserAssetInfo } from '@frontend/cts-core';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useConvertedLoanAvailableAmount } from '../../../markets/loans';
import { usePortfolioDetail } from '../../../markets/markets';

import { toTransferable } from './transfer';

export const useTransferable = (accountId: string | undefined) =>
  usePortfolioDetail({
    accountId,
    select: ({ assets, currency }) => ({ currency, balances: toTransferable(assets) }),
  });

/** How much of an asset may leave the account whose holdings secure loans; nothing without a loan. */
export function useFreeOfLoans(asset: string | undefined, isLeaving: boolean): number | undefined {
  const enabled = useBooleanFlag('enableConsumerLoans') && isLeaving;
  const { loans } = useBorvikLoans({ status: 'active', enabled, refetchInterval: false });
  const hasLoans = enabled && Boolean(loans?.length);
  const { data: assets } = useGetUserAssetInfo({
    params: { query: queryRequestParam },
    options: { enabled: hasLoans, staleTime: Number.POSITIVE_INFINITY },
  });
  const collateralValue = findCollateralValue(assets, {
    asset: asset ?? '',
    asset_class: 'currency',
  });
  const securesLoans = getLoanCollateralStatus({ collateralValue }) === 'collateral';
  const free = useConvertedLoanAvailableAmount({
    targetAsset: asset,
    enabled: securesLoans,
  });
  return free.isLoansUser && !free.isLoading ? free.availableAmount : undefined;
}

export const useAmountFormatter = (asset: string, { isOwn = false } = {}) =>
  useAssetFormatter(asset, { decimals: 'asset', rounding: 'down', isOwn });
