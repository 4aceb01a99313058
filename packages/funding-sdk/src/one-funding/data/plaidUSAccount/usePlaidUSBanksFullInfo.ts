/*
 * Joins linked banks with the balances of their accounts and sorts the outcome. The main hook asks
 * for balances by the banks' distinct item ids, then merges each one into its account by account
 * id. The banks don't wait for the balances: until these come, accounts are given without them.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import { sortBanksFullInfo } from '@frontend/plaid-us';
import type { PlaidAccountBalances } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';
import type { PlaidBankFullInfo, PlaidBankInfo } from '../../../core/types';
import { parseNumber } from '../../../core/utils';
import { listPlaidAccountBalances, listPlaidAccountBalancesCacheKeys } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

/**
 * Balances are asked for again every five minutes while in use. A component that mounts within two
 * minutes of the last answer takes it from the cache.
 */
const FRESHNESS = { refetchInterval: 300_000, staleTime: 120_000 };

type BalancesRequest = Parameters<typeof listPlaidAccountBalances>[0];

export const usePlaidUSAccountBalances = (
  { payload, query }: Partial<Pick<BalancesRequest, 'payload' | 'query'>>,
  {
    enabled = true,
    ...freshness
  }: { enabled?: boolean; refetchInterval?: number; staleTime?: number } = {},
) =>
  useQuery({
    ...freshness,
    queryKey: listPlaidAccountBalancesCacheKeys({
      payload: payload ?? ({} as BalancesRequest['payload']),
      query,
    }),
    // `enabled` already holds the query back without a payload; the throw is for a manual
    // `refetch`, which ignores that flag.
    async queryFn() {
      if (!payload) throw new Error('Payload is required for PlaidUS account balances request');
      return (await listPlaidAccountBalances({ payload, query, options: requestOptions })).data;
    },
    enabled: enabled && payload !== undefined,
  });

export interface PlaidUSAccountBalance {
  accountId: string;
  itemId: string | undefined;
  availableAmount: number | undefined;
  refreshAfterMs: number | undefined;
}

/**
 * The spendable amount steps in only where the available one is null or undefined, so an available
 * amount of zero is kept. Without a result the list is empty.
 */
export const extractPlaidUSAccountBalances = (
  result: PlaidAccountBalances | undefined,
): PlaidUSAccountBalance[] =>
  (result?.balances ?? []).map((entry) => ({
    accountId: entry.account_id,
    itemId: entry.item_id,
    availableAmount: parseNumber(entry.available_amount ?? entry.spendable_amount),
    refreshAfterMs: entry.refresh_after_ms,
  }));

export const findPlaidUSAccountBalance = (
  result: PlaidAccountBalances | undefined,
  accountId: string,
) => extractPlaidUSAccountBalances(result).find((balance) => balance.accountId === accountId);

const withFullInfo = (
  bank: PlaidBankInfo,
  balances: PlaidAccountBalances | undefined,
): PlaidBankFullInfo => ({
  ...bank,
  accounts: bank.accounts.map((account) => {
    // An account without a matching balance gets neither field, rather than two undefined ones
    // that would overwrite what it has.
    const balance = findPlaidUSAccountBalance(balances, account.account_id);
    // Only a leading "Plaid " is cut: "Plaid Checking" becomes "Checking", and "My Plaid Checking"
    // stays.
    return {
      ...account,
      account_name: account.account_name?.replace(/^Plaid /, ''),
      ...(balance && { balance: balance.availableAmount, refreshAfterMs: balance.refreshAfterMs }),
    };
  }),
});

export function usePlaidUSBanksFullInfo(
  asset: string | undefined,
  banks: readonly PlaidBankInfo[] | undefined,
  enabled = false,
  withBalances = true,
) {
  // Banks that share an item id are asked about once. Undefined banks make an empty set, hence no
  // payload and no request.
  const item_ids = [...new Set(banks?.map(({ item_id }) => item_id))];
  const result = usePlaidUSAccountBalances(
    { payload: asset && item_ids.length > 0 ? { asset, item_ids } : undefined },
    { ...FRESHNESS, enabled: enabled && withBalances },
  );
  // A query that is switched off can still return cached balances, so they are dropped here when
  // the caller wants none.
  const balances = withBalances ? result.data?.result : undefined;
  // Depends on `banks` by reference: a caller that builds a new array at every render has the list
  // merged and sorted each time.
  const fullInfo = useMemo(
    () => sortBanksFullInfo(banks?.map((bank) => withFullInfo(bank, balances))),
    [banks, balances],
  );
  return useQueryResultOptimized(result, fullInfo);
}
