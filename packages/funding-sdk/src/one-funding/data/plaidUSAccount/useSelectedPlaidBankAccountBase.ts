/*
 * Finds the bank account the user has chosen and the list item that shows it. The base hook looks
 * up the stored choice among the method's accounts, then searches the grouped list items for the
 * same account. The mismatch hook runs it for deposits and sets the account found against the
 * outcome of the name validation.
 */
import { useLatestDefinedValue } from '@frontend/hooks';
import { useMemo } from 'react';
import {
  FundingFlowKey,
  FundingSDKListItemGroupingMode,
  FundingSDKListItemType,
} from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { fundingSDKInstantDepositHelpers as helpers } from '../../../core/utils';
import {
  useFundingSDKFlowSpecificState,
  useFundingSDKGroupedListItems,
  useFundingSelectedSDKMethod,
} from '../../context';
import { usePlaidUSAccountNameValidation } from './usePlaidUSAccountNameValidation';

interface SelectedAccountParams {
  flowKey: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP';
  sdkMethod: FundingSDKMethod | undefined;
  isReactive?: boolean;
  getBanks: typeof helpers.getPlaidUSBanks;
  getBankAccounts: typeof helpers.getPlaidUSBankAccounts;
}

/** Where only the bank is chosen, its first account. */
export function useSelectedPlaidBankAccountBase({
  flowKey,
  sdkMethod,
  isReactive = true,
  getBanks,
  getBankAccounts,
}: SelectedAccountParams) {
  const [chosen] = useFundingSDKFlowSpecificState(flowKey, undefined, isReactive);
  const groups = useFundingSDKGroupedListItems(
    FundingSDKListItemGroupingMode.AddressesOfMethod,
    isReactive,
  );

  // An `accountId` that fits no account under the chosen item gives undefined; there is no falling
  // back to the first account then.
  const selectedBankAccount = useMemo(
    () =>
      getBankAccounts(getBanks(sdkMethod))?.find(
        ({ account, bankInfo }) =>
          bankInfo.item_id === chosen?.itemId &&
          (!chosen.accountId || account.account_id === chosen.accountId),
      ),
    [chosen, sdkMethod, getBanks, getBankAccounts],
  );
  // The account may sit in any group, so the groups are flattened first. With no account selected
  // the comparison of account ids fails, and the institution's id is read only once an account is
  // there.
  const sdkListItemOfSelectedBank = groups
    .flatMap(({ items }) => items)
    .find(
      ({ type, data }) =>
        type === FundingSDKListItemType.PlaidUSAccount &&
        data.account.account_id === selectedBankAccount?.account.account_id &&
        data.bank.institution_id === selectedBankAccount.bankInfo.institution_id,
    );
  return { selectedBankAccount, sdkListItemOfSelectedBank };
}

/**
 * The account comes from the last defined method, while the validation follows the current one, so
 * the two can part when the selection is cleared. While the validation is off or pending its data
 * may be undefined, and it goes to the helper as it is.
 */
export function useSelectedAccountNameMismatch({ isReactive = true } = {}): boolean {
  const { selectedBankAccount } = useSelectedPlaidBankAccountBase({
    flowKey: FundingFlowKey.PlaidUSDeposit,
    sdkMethod: useLatestDefinedValue(useFundingSelectedSDKMethod(isReactive)),
    isReactive,
    getBanks: helpers.getPlaidUSBanks,
    getBankAccounts: helpers.getPlaidUSBankAccounts,
  });
  const { data: validations } = usePlaidUSAccountNameValidation(isReactive);
  return helpers.getIsPlaidUSAccountNameMismatch(
    helpers.getAccountValidationKey(selectedBankAccount?.account),
    validations,
  );
}
