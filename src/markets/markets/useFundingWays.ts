import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import { useGetDepositMethods, useGetWithdrawalMethods } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useAssetUses } from './assetUses';

const hasNone = ({ error }: { error: unknown }) => getApiErrorCode(error) === 'No funding method';

/**
 * The ways of an asset into the account and out of it. Some have none, such as a coin that is only
 * lent here. Both are offered until that is known, and to who has yet to be verified: the flow says so.
 */
export function useFundingWays({ asset, asset_class }: AssetReference) {
  const isVerified = useSelector(tradingAccessSelector) !== 'unverified';
  const request = {
    params: { query: { asset, asset_class } },
    options: { enabled: isVerified && asset_class === 'currency' },
  };
  // Asked before that is known, the backend has none for who isn't verified.
  const hasNoDeposit = hasNone(useGetDepositMethods(request)) && isVerified;
  const hasNoWithdrawal = hasNone(useGetWithdrawalMethods(request)) && isVerified;
  const { canDeposit } = useAssetUses({ asset, asset_class });
  return { canDeposit: canDeposit && !hasNoDeposit, canWithdraw: !hasNoWithdrawal };
}
