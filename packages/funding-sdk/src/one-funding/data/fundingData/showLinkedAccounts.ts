/*
 * Edits the PayPal accounts and banks in a method's cached records right after one was linked or
 * unlinked. The `with…` functions build a `LinkedChange`, a pure function from the accounts a
 * record holds to the lists that differ. `useShowLinkedAccounts` applies it to the records of both
 * API generations, which keep these accounts in different places, and also adds a new bank to the
 * card list.
 */
import { watchCustomer } from '@frontend/storage';
import { showChange } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { showNewAccount } from '../../../cards/cardList';
import { FundingMode } from '../../../core/constants';
import type {
  FundingMethodModel,
  FundingSDKMethod,
  PayPalAccount,
  PlaidBankInfo,
} from '../../../core/types';
import { getMiscellaneous } from '../../../core/utils';
import { selectPlaidBanksInfo } from '../../../core/utils/linkedAccounts';
import * as api from '../../../operations';

interface Linked {
  payPal: PayPalAccount[];
  banks: PlaidBankInfo[];
}

/** Gives what is different now, or nothing where a record tells it already. */
type LinkedChange = (linked: Linked) => Partial<Linked> | undefined;

/**
 * Safe to apply twice: an account that the record has already gives undefined, which leaves the
 * record untouched.
 */
export const withPayPalAccount =
  (account_id: string): LinkedChange =>
  ({ payPal }) =>
    payPal.some((each) => each.account_id === account_id)
      ? undefined
      : // PayPal's name for it comes with the record.
        { payPal: [...payPal, { account_id, name: '', status: 'active' }] };

export const withoutPayPalAccount =
  (account_id: string | undefined): LinkedChange =>
  ({ payPal }) => {
    const others = payPal.filter((each) => each.account_id !== account_id);
    // An undefined or unknown id removes nothing, so the lengths are equal and no change is
    // reported.
    return others.length < payPal.length ? { payPal: others } : undefined;
  };

/** Also after its link was renewed. `bank` may lack its name, which comes with the record. */
export const withBank =
  (bank: Partial<PlaidBankInfo> & Pick<PlaidBankInfo, 'item_id' | 'accounts'>): LinkedChange =>
  ({ banks }) => {
    const known = banks.find(({ item_id }) => item_id === bank.item_id);
    // A bank that works already needs no change. One with `needs_update` keeps its known details,
    // becomes active and moves to the end of the list.
    if (known && known.status !== 'needs_update') return undefined;
    const linked = { institution_name: '', ...(known ?? bank), status: 'active' };
    return { banks: [...banks.filter((each) => each !== known), linked] };
  };

export const withoutBankAccount =
  (account_id: string): LinkedChange =>
  ({ banks }) => {
    // A bank that loses its last account goes as well.
    const left = banks
      .map((bank) => ({
        ...bank,
        accounts: bank.accounts.filter((each) => each.account_id !== account_id),
      }))
      .filter(({ accounts }) => accounts.length > 0);
    // Compares by position. If a bank was dropped, `left` is shorter and the last position finds
    // undefined: from two banks with one account each, removing one gives 1 against 1, then 1
    // against undefined, so it is a change.
    const isKnown = banks.every(
      ({ accounts }, at) => accounts.length === left[at]?.accounts.length,
    );
    return isKnown ? undefined : { banks: left };
  };

/** Shows at once, in the method's records, which accounts are linked to it now. */
export function useShowLinkedAccounts(sdkMethod: FundingSDKMethod | undefined) {
  const queryClient = useQueryClient();
  // The initializer runs once, so the customer is watched from mounting on and not just from the
  // call of the returned function.
  const [hasCustomerLeft] = useState(watchCustomer);

  return async (change: LinkedChange): Promise<void> => {
    if (!sdkMethod || hasCustomerLeft()) return;
    const { mode, asset, name } = sdkMethod;
    // A new bank pays for trades too. The others of its accounts come with the list.
    const [bank] = change({ payPal: [], banks: [] })?.banks ?? [];
    // Against empty lists only `withBank` yields a bank: the removals find nothing to remove, and
    // `withPayPalAccount` changes `payPal` alone.
    const [first] = bank?.accounts ?? [];
    if (bank && first) {
      const institution_name = bank.institution_name || undefined;
      // The account's fields are spread after the bank's and win where both have one.
      const account = { ...bank, ...first, institution_name, type: 'achPlaid' };
      void showNewAccount(queryClient, { account, asset });
    }
    function changeRecord(record: FundingMethodModel, code: string | undefined) {
      if (record.name !== name || code !== asset) return undefined;
      const linked = {
        payPal: getMiscellaneous(record)?.accounts ?? [],
        banks: selectPlaidBanksInfo(record) ?? [],
      };
      // A change names only the list that differs; the other one is filled in from `linked`.
      const changes = change(linked);
      return changes && { ...linked, ...changes };
    }

    const isDeposit = mode === FundingMode.Deposit;
    const { declaration } = isDeposit ? api.getDepositMethods : api.getWithdrawalMethods;
    void showChange<typeof declaration.row>(queryClient, { declaration }, (records) =>
      records.map((record) => {
        const linked = changeRecord(record, record.asset);
        if (!linked) return record;
        // Only the first information entry holds the accounts. If there is none, one is made, and
        // further entries are kept.
        const [first, ...others] = record.information ?? [];
        const miscellaneous = { ...first?.miscellaneous, accounts: linked.payPal };
        const changed = { ...first, miscellaneous, plaid_banks_info: linked.banks };
        return { ...record, information: [changed, ...others] };
      }),
    );
    // The same change for the newer API, where the asset is an object and the accounts lie in
    // `fsg_enrichment`. Only this one is awaited.
    await showChange(
      queryClient,
      api.listFundingMethodsV1,
      (answer) => ({
        ...answer,
        items: answer.items?.map((record) => {
          const linked = changeRecord(record, record.asset.name);
          if (!linked) return record;
          const { payPal: accounts, banks: bank_accounts } = linked;
          return {
            ...record,
            fsg_enrichment: { ...getMiscellaneous(record), accounts, bank_accounts },
          };
        }),
      }),
      { direction: mode },
    );
  };
}
