/*
 * Finds the linked bank account for the selected method, both for deposits and for RTP
 * withdrawals. The hooks pass the last defined method to a shared base hook, together with a flow
 * key and the functions that read banks and accounts.
 */
import { useLatestDefinedValue } from '@frontend/hooks';
import {
  fundingSDKWithdrawalHelpers as plaidRTP,
  fundingSDKInstantDepositHelpers as plaidUS,
} from '../../../core/utils';
import { useFundingSelectedSDKMethod } from '../../context';
import { useSelectedPlaidBankAccountBase } from './useSelectedPlaidBankAccountBase';

export const useSelectedPlaidRTPBankAccount = (isReactive = true) =>
  useSelectedPlaidBankAccountBase({
    flowKey: 'PlaidUSWithdrawalRTP',
    sdkMethod: useLatestDefinedValue(useFundingSelectedSDKMethod(isReactive)),
    isReactive,
    getBanks: plaidRTP.getPlaidRTPBanks,
    getBankAccounts: plaidRTP.getPlaidRTPBankAccounts,
  });

/** The banks and the chosen account, for what deposits and instant withdrawals share. */
export function useLinkedBankAccount(isReactive = true) {
  // The last defined method is kept so that the account doesn't vanish while no method is
  // selected.
  const sdkMethod = useLatestDefinedValue(useFundingSelectedSDKMethod(isReactive));
  const isRTP = sdkMethod?.flowKey === 'PlaidUSWithdrawalRTP';
  // Any other flow, or no method at all, counts as a deposit. The key and `getBanks` have to
  // switch together, since the choice stored under the key is looked up among those banks.
  const flowKey = isRTP ? ('PlaidUSWithdrawalRTP' as const) : ('PlaidUSDeposit' as const);
  const getBanks = isRTP ? plaidRTP.getPlaidRTPBanks : plaidUS.getPlaidUSBanks;
  const selected = useSelectedPlaidBankAccountBase({
    flowKey,
    sdkMethod,
    isReactive,
    getBanks,
    getBankAccounts: plaidUS.getPlaidUSBankAccounts,
  });
  return { ...selected, sdkMethod, flowKey, isRTP, banks: getBanks(sdkMethod) ?? [] };
}
