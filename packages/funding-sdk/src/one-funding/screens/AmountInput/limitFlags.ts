/*
 * Answers two questions about limits: whether a deposit limit can be presented as an available
 * balance, and whether the profile carries a certain withdrawal flag. Both answers are false until
 * the data behind them has arrived.
 */
import { QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { FundingFlowKey } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { fundingSDKInstantDepositHelpers } from '../../../core/utils';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKFlowSpecificState } from '../../context';

/** Once the linked account's balance is known, the limit is what there is to deposit. */
export function useDepositLimitShownAsAvailable(sdkMethod: FundingSDKMethod | undefined): boolean {
  const [accountId] = useFundingSDKFlowSpecificState(FundingFlowKey.PlaidUSDeposit, 'accountId');
  if (sdkMethod?.flowKey !== FundingFlowKey.PlaidUSDeposit || !accountId) return false;
  // Banks that need reauthorization are dropped before the search, so an account at one of them
  // counts as not found, whatever balance it carries.
  const account = sdkMethod.flowSpecificInfo.PlaidUSDeposit?.banksFullInfo?.data
    ?.filter((bank) => !fundingSDKInstantDepositHelpers.getIsPlaidUSBankReauthorizationNeeded(bank))
    .flatMap(({ accounts }) => accounts)
    .find(({ account_id }) => account_id === accountId);
  // The comparison with undefined lets a balance of 0 count as known.
  return account?.balance !== undefined;
}

export function useIsNDVOnlyWithdrawalLimit(): boolean {
  const { data: profile } = useReadProfile({
    params: { options: requestOptions },
    options: QUERY_DEFAULTS,
  });
  // The field is a list separated by spaces. Splitting it first means that only a whole entry
  // matches, not part of a longer one.
  return profile?.access?.user_kyc?.split(' ').includes('ndv-limit-withdrawal') ?? false;
}
