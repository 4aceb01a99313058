/*
 * Models a row of a picker as a common look plus data that depends on the kind of row.
 * `ListItemData` is the single table of kinds, and `FundingSDKListItem` turns it into a union
 * tagged by `type`. Groups then collect rows of mixed kinds under a title, with optional notes.
 */
import type { Emphasis, Tone } from '@frontend/design-system-core';
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';
import type { FundingSDKIcon } from '../constants/icon';
import type { FiatTransferType } from '../constants/methodKinds';
import type { FundingSDKAddress } from './address';
import type { FundingSDKPostNote } from './infoItem';
import type { FundingSDKMethod, PlaidAccountFullInfo } from './method';
import type { FundingNetworkInfo, PayPalAccount, PlaidBankInfo } from './records';

export type FundingSDKTag = string | { text: string; tone?: Tone; emphasis?: Emphasis };

interface ListItemLook {
  itemTitle: string;
  itemDescription?: string;
  itemIcon?: FundingSDKIcon;
  itemSupportUrl?: string;
  itemTags?: FundingSDKTag[];
  topItemTags?: FundingSDKTag[];
  rightItemTags?: FundingSDKTag[];
  /** Takes the place of the chevron. */
  itemValue?: string;
  showRightChevron?: boolean;
  tone?: 'warning';
  selected?: boolean;
  disabled?: boolean;
  indented?: boolean;
  isRecommended?: boolean;
}

/**
 * Adding a key here adds a kind of row to the union, so code that switches over `type`
 * exhaustively has to handle it too.
 */
interface ListItemData {
  SingleMethod: { sdkMethod: FundingSDKMethod };
  /** Without a `transferType`, all manual transfers. */
  ManualTransferMethods: { sdkMethods: FundingSDKMethod[]; transferType?: FiatTransferType };
  CryptoNetworkWithOneMethod: { sdkMethod: FundingSDKMethod; network?: FundingNetworkInfo };
  CryptoNetworkWithMultipleMethods: {
    sdkMethods: FundingSDKMethod[];
    network?: FundingNetworkInfo;
  };
  PlaidUSAccount: {
    sdkMethod: FundingSDKMethod;
    bank: PlaidBankInfo;
    account: PlaidAccountFullInfo;
  };
  PayPalAccount: { sdkMethod: FundingSDKMethod; account: PayPalAccount };
  CreditCard: { sdkMethod: FundingSDKMethod; card: InstantPayAccount };
  Address: { sdkMethod: FundingSDKMethod; sdkAddress: FundingSDKAddress };
}

/** One row of a list of methods, networks or linked accounts. */
export type FundingSDKListItem<Type extends keyof ListItemData = keyof ListItemData> = {
  /**
   * Mapping over the kinds and then indexing by them ties `type` to its `data`.
   * `FundingSDKListItem<'CreditCard'>` has exactly `sdkMethod` and `card` as data, and checking
   * `type` on the full union narrows `data` as well. Writing both as separate unions would lose
   * that link.
   */
  [Each in Type]: ListItemLook & { type: Each; data: ListItemData[Each] };
}[Type];

export interface FundingSDKListItemGroup {
  groupTitle: string;
  items: FundingSDKListItem[];
  groupPostNotes?: FundingSDKPostNote[];
}

export type FundingSDKGroupedListItems = FundingSDKListItemGroup[];
