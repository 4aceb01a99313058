/*
 * Holds the rules shared by the wallet list, the menu and the key screen: which actions a state
 * allows, how wallets are ordered, how an address is shortened and where links lead. Apart from
 * the flag hook these are plain functions.
 */
import { oblenExplorer } from '@frontend/earn-sdk';
import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { Translate } from '@frontend/monorepo-intl-legacy';
import type { HybridWallet } from '@frontend/zweb-internal-handlers';

const PREFIX = 'ACCOUNT_REWARDS.HYBRID_EARN';

const ITEMS = {
  copyAddress: { key: `${PREFIX}.WALLET_MENU_COPY_ADDRESS`, destructive: false },
  viewInExplorer: { key: `${PREFIX}.WALLET_MENU_VIEW_IN_EXPLORER`, destructive: false },
  viewPrivateKey: { key: `${PREFIX}.WALLET_MENU_VIEW_PRIVATE_KEY`, destructive: true },
  unlinkAndExport: { key: `${PREFIX}.WALLET_MENU_UNLINK_AND_EXPORT`, destructive: true },
} as const;

export type WalletMenuItemId = keyof typeof ITEMS;

interface MenuArgs {
  state: string;
  t: Translate<(typeof ITEMS)[WalletMenuItemId]['key']>;
  /** The key of an ejected wallet can still be shown. */
  hasTimeLeft?: boolean;
}

/**
 * Copy and explorer are offered in any state. An ejected wallet adds the view item only while time
 * is left, a ready one adds the export, and other states add nothing.
 */
export function getWalletMenuItems({ state, t, hasTimeLeft = false }: MenuArgs) {
  const ids: WalletMenuItemId[] = ['copyAddress', 'viewInExplorer'];
  if (state === 'ejected' && hasTimeLeft) ids.push('viewPrivateKey');
  else if (state === 'ready') ids.push('unlinkAndExport');
  return ids.map((id) => ({
    id,
    label: t(ITEMS[id].key),
    destructive: ITEMS[id].destructive as boolean,
  }));
}

/**
 * Lower comes first, and states not listed get 1, between the two. Equal priority with an ejected
 * wallet means both are ejected, so comparing their dates is then enough.
 */
const PRIORITIES: Record<string, number | undefined> = { ready: 0, ejected: 2 };
const priorityOf = ({ wallet }: HybridWallet) => PRIORITIES[wallet.state] ?? 1;

/**
 * A missing date gives 0, which puts the wallet behind all dated ones when the latest goes first.
 */
export const getDisplayEnd = ({ wallet }: HybridWallet): number =>
  wallet.ejection_display_expires_at ? Date.parse(wallet.ejection_display_expires_at) : 0;

/** Those in use first, and those whose keys were taken last. */
export const sortHybridWallets = (wallets: readonly HybridWallet[]): HybridWallet[] =>
  wallets.toSorted(
    (one, other) =>
      priorityOf(one) - priorityOf(other) ||
      (one.wallet.state === 'ejected' ? getDisplayEnd(other) - getDisplayEnd(one) : 0),
  );

/**
 * Up to this length the address is left alone; a longer one shrinks to 11 characters, six in
 * front, the ellipsis and four behind.
 */
const LONGEST_WHOLE = 16;

/** "0x1234…cdef". */
export const truncateAddress = (address: string): string =>
  address.length <= LONGEST_WHOLE ? address : `${address.slice(0, 6)}…${address.slice(-4)}`;

const WEB_SIGN_IN_URL = process.env.EXPO_PUBLIC_WEB_SIGN_IN_URL || `${PUBLIC_WEB_HOST}/sign-in`;

/** Where the web app has the same settings. */
export function getWebAppSettingsUrl(): string | undefined {
  // The URL constructor throws on an address it can't parse, which callers see as undefined. Only
  // the origin is kept, so the sign-in path drops out.
  try {
    return `${new URL(WEB_SIGN_IN_URL).origin}/c/account-settings/rewards`;
  } catch {
    return undefined;
  }
}

export const getExplorerUrl = ({ network, wallet }: HybridWallet): string =>
  network === 'ethereum'
    ? `https://etherscan.io/address/${wallet.address}`
    : oblenExplorer.addressUrl(wallet.address);

export const useIsKeyEjectionEnabled = () => useBooleanFlag('enableKeyEjection');
