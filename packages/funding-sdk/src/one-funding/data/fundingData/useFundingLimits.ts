/*
 * Gives the deposit or withdrawal limits of an asset for an account. Both queries share their
 * parameters, and the mode decides which one is enabled and read.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { FundingMode, preferred_asset_name } from '../../../core/constants';
import { useGetDepositsLimits, useGetWithdrawalsLimits } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useAccountId, withAccountId } from '../account/useAccountId';
import { useFxBaseCurrency } from '../fxRate/useFxBaseCurrency';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

interface LimitsParams {
  asset?: string;
  asset_class?: string;
  account_id?: unknown;
}

export function useFundingLimits(
  mode: FundingMode | undefined,
  { account_id, ...params }: LimitsParams,
  { enabled = true }: DataOptions = {},
) {
  // An `account_id` that isn't a string is treated as not given. It is kept out of `params`, so
  // only `withAccountId` can put an account into the query.
  const accountId = useAccountId(typeof account_id === 'string' ? account_id : undefined);
  // A withdrawal in a local currency leaves the balance in its base currency.
  const withdrawnAsset = useFxBaseCurrency(params.asset) ?? params.asset;
  const query = {
    ...params,
    ...withAccountId(accountId),
    full_precision: true,
    preferred_asset_name,
  };
  const isWanted = enabled && Boolean(params.asset);

  // Hooks can't be called conditionally, so both run and at most one is enabled.
  const ofDeposits = useGetDepositsLimits({
    params: { query, options: requestOptions },
    options: { enabled: isWanted && mode === FundingMode.Deposit },
  });
  const ofWithdrawals = useGetWithdrawalsLimits({
    params: { query: { ...query, asset: withdrawnAsset }, options: requestOptions },
    options: { enabled: isWanted && mode === FundingMode.Withdraw },
  });
  // Without a mode this reads the withdrawals' query, which is disabled then.
  const result = mode === FundingMode.Deposit ? ofDeposits : ofWithdrawals;
  return useQueryResultOptimized(result, result.data);
}
