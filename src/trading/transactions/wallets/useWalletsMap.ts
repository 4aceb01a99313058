/*
 * Loads the customer's wallet accounts and indexes them by ID and by type, each with an icon and a
 * display name. `select` reshapes the response inside the query, so both hooks read the same
 * cached request.
 */
import {
  type listWalletAccounts,
  useListWalletAccounts,
  type WalletAccount,
} from '@frontend/zweb-internal-handlers';
import { BixoIcon, VorlanTradeIcon } from './appIcons';

const STALE_TIME_MS = 3_600_000;

const NAMES = new Map([
  ['main', 'Vorlan'],
  ['pay', 'Bixo'],
]);

export interface WalletAccountEntry extends WalletAccount {
  Icon: typeof VorlanTradeIcon;
  normalizedName: string;
}

export interface WalletsMap {
  byId: Record<string, WalletAccountEntry | undefined>;
  /** Of two accounts of one type, the later. */
  byType: Record<string, WalletAccountEntry | undefined>;
}

/**
 * `Object.fromEntries` lets a later entry replace an earlier one with the same key, so the order
 * of `accounts` decides who stands for a type. `byId` still holds them both.
 */
export function toWalletsMap(accounts: readonly WalletAccount[]): WalletsMap {
  const entries = accounts.map((account) => ({
    ...account,
    Icon: account.type === 'main' ? VorlanTradeIcon : BixoIcon,
    normalizedName: account.name ?? NAMES.get(account.type) ?? '',
  }));
  return {
    byId: Object.fromEntries(entries.map((entry) => [entry.account_id, entry])),
    byType: Object.fromEntries(entries.map((entry) => [entry.type, entry])),
  };
}

/**
 * Defined outside the hook: with a stable function, the query library rebuilds the maps only when
 * the data changes.
 */
const select = ({ data }: Awaited<ReturnType<typeof listWalletAccounts>>) =>
  toWalletsMap(data.result.accounts);

/** The customer's account in this app, and the one in the sibling pay app. */
export const useWalletsMap = () =>
  useListWalletAccounts({ options: { staleTime: STALE_TIME_MS, select } });

/**
 * Each ID is undefined while loading, after a failed first load, or if the customer has no account
 * of that type. The rest of the query's state tells these apart.
 */
export function useWalletAccountsIds() {
  const { data, ...state } = useWalletsMap();
  return {
    ...state,
    tradeAccountId: data?.byType.main?.account_id,
    bixoAccountId: data?.byType.pay?.account_id,
  };
}
