/*
 * Builds the grouped rows of a method list for a given grouping mode. `BUILDERS` maps the mode to
 * a function: some delegate to the network and flat list helpers, two share `recommendedFirst` and
 * differ in how they fold manual transfers, and one lists the linked accounts of the selected
 * method. Which row is selected follows from `userInputs`, not from any state held here. Groups
 * without rows are dropped, so a mode with nothing to show gives an empty list.
 */
import type { FundingSDKListItemGroupingMode } from '../constants/listKinds';
import type { FiatTransferType } from '../constants/methodKinds';
import type {
  FundingSDKGroupedListItems,
  FundingSDKListItem,
  FundingSDKMethod,
  FundingSDKPublicState,
  TranslateFn,
} from '../types';
import {
  getFundingSDKGroupedListItemsForManualTransferMethodsFlat,
  getFundingSDKGroupedListItemsForNetworksOfAsset,
  isGroupWithItems,
} from './groupedListItems';
import {
  fundingSDKInstantDepositHelpers,
  fundingSDKWithdrawalHelpers,
  selectPayPalAccounts,
} from './linkedAccounts';
import { getFundingSDKListItemForSingleMethod } from './listItemHelpers';
import { separateRecommendedAndManualTransferMethod } from './manualTransfers';
import { getSDKIconOfPlaidUSBank } from './plaidListItems';

/**
 * `selectedSDKMethod` is read only for the rows of linked accounts; the other modes work from
 * `sdkMethods`.
 */
export interface ListItemsSource {
  sdkMethods?: readonly FundingSDKMethod[];
  selectedSDKMethod?: FundingSDKMethod;
  userInputs: FundingSDKPublicState;
  translateFn: TranslateFn;
}

/** One row for the manual transfers of a kind, unless there is only one of them. */
function toTransfersRow(
  sdkMethods: FundingSDKMethod[],
  transferType: FiatTransferType | undefined,
  { userInputs, translateFn: t }: ListItemsSource,
): FundingSDKListItem {
  // Transfers folded without regard to type get the generic bank transfer title.
  const itemTitle = t(`Common.TransferTypes.${transferType ?? 'BankTransfer'}`);
  const [only] = sdkMethods;
  // A lone transfer becomes an ordinary row for that method, so there is no further list to open.
  // The title still names the kind of transfer, and the method's own name moves into the
  // description, joined to it by a dot if both exist.
  if (only && sdkMethods.length === 1) {
    const { displayName, description } = only.texts;
    return {
      ...getFundingSDKListItemForSingleMethod(only, userInputs.method),
      itemTitle,
      itemDescription: [displayName, description].filter(Boolean).join(' · '),
    };
  }
  // Repeated names are listed once: "Wire", "ACH" and "Wire" read "Wire, ACH". The row counts as
  // selected when any of its methods is the chosen one.
  return {
    type: 'ManualTransferMethods',
    itemTitle,
    itemDescription: [...new Set(sdkMethods.map(({ texts }) => texts.displayName))].join(', '),
    itemIcon: { type: 'Bank' },
    showRightChevron: true,
    selected: sdkMethods.some(({ name }) => name === userInputs.method),
    data: { sdkMethods, transferType },
  };
}

/** The recommended method, then the others, with the manual transfers folded into the rows of `foldTransfers`. */
function recommendedFirst(
  source: ListItemsSource,
  foldTransfers: (methods: FundingSDKMethod[]) => FundingSDKListItem[],
): FundingSDKGroupedListItems {
  const { sdkMethods, userInputs, translateFn: t } = source;
  const { recommendedMethod, manualTransferMethods, remainingMethods } =
    separateRecommendedAndManualTransferMethod(sdkMethods);
  const toRow = (method: FundingSDKMethod) =>
    getFundingSDKListItemForSingleMethod(method, userInputs.method);
  // Only transfers with a type are folded; the rest become ordinary rows at the end of the second
  // group, so none is lost.
  const transfers = manualTransferMethods.filter(({ fiat }) => fiat?.transferType);
  const withoutType = manualTransferMethods.filter((method) => !transfers.includes(method));
  // Without a recommended method the first group is empty and filtered out, and the second loses
  // its title because there is nothing to set it against.
  return [
    {
      groupTitle: t('Common.MethodGrouping.Recommended'),
      items: recommendedMethod ? [toRow(recommendedMethod)] : [],
    },
    {
      groupTitle: recommendedMethod ? t('Common.MethodGrouping.OtherMethods') : '',
      items: [
        ...remainingMethods.map(toRow),
        ...(transfers.length > 0 ? foldTransfers(transfers) : []),
        ...withoutType.map(toRow),
      ],
    },
  ].filter(isGroupWithItems);
}

function getPlaidRows(
  sdkMethod: FundingSDKMethod,
  flowKey: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP',
  { userInputs }: ListItemsSource,
): FundingSDKListItem[] {
  const { getPlaidUSBanks, getPlaidUSBankAccounts, getIsPlaidUSBankReauthorizationNeeded } =
    fundingSDKInstantDepositHelpers;
  const { getPlaidRTPBanks, getIsPlaidRTPAccountNotCapable } = fundingSDKWithdrawalHelpers;
  const isDeposit = flowKey === 'PlaidUSDeposit';
  // Deposits and withdrawals keep their banks in different places, but the same helper flattens
  // either into pairs of account and bank. No banks means no rows.
  const accounts =
    getPlaidUSBankAccounts(isDeposit ? getPlaidUSBanks(sdkMethod) : getPlaidRTPBanks(sdkMethod)) ??
    [];
  // One row for each account, showing at most the last four characters of its number:
  // "000123456789" reads "•••• 6789". A bank that needs authorizing again gets a warning tone but
  // is not disabled for it; only withdrawals disable a row, when the account is not capable. The
  // selection is looked up under the flow's own key, so deposit and withdrawal choices stay apart.
  return accounts.map(({ account, bankInfo: bank }) => ({
    type: 'PlaidUSAccount',
    itemTitle: bank.institution_name || sdkMethod.texts.displayName,
    itemDescription: [
      account.account_name,
      account.account_number && `•••• ${account.account_number.slice(-4)}`,
    ]
      .filter(Boolean)
      .join(' '),
    itemIcon: getSDKIconOfPlaidUSBank(bank),
    tone: getIsPlaidUSBankReauthorizationNeeded(bank) ? 'warning' : undefined,
    selected: userInputs.flowSpecific?.[flowKey]?.accountId === account.account_id,
    disabled: !isDeposit && getIsPlaidRTPAccountNotCapable(account),
    data: { sdkMethod, bank, account },
  }));
}

function getLinkedAccountRows(source: ListItemsSource): FundingSDKListItem[] {
  const { selectedSDKMethod: sdkMethod, userInputs } = source;
  // Comparing with both literals narrows the flow key to the type `getPlaidRows` accepts.
  if (sdkMethod?.flowKey === 'PlaidUSDeposit' || sdkMethod?.flowKey === 'PlaidUSWithdrawalRTP')
    return getPlaidRows(sdkMethod, sdkMethod.flowKey, source);
  // No selected method, or one of any other flow, has no account rows.
  if (sdkMethod?.flowKey !== 'PayPalDeposit') return [];
  // Accounts with any other status are hidden. The rows share the method's name and icon, so the
  // account's name in the description tells them apart.
  return (selectPayPalAccounts(sdkMethod) ?? [])
    .filter(({ status }) => status === 'active')
    .map((account) => ({
      type: 'PayPalAccount',
      itemTitle: sdkMethod.texts.displayName,
      itemDescription: account.name,
      itemIcon: sdkMethod.icon,
      selected: userInputs.flowSpecific?.PayPalDeposit?.accountId === account.account_id,
      data: { sdkMethod, account },
    }));
}

/**
 * The `Record` type makes a new grouping mode fail to compile until it has a builder here.
 */
const BUILDERS: Record<
  FundingSDKListItemGroupingMode,
  (source: ListItemsSource) => FundingSDKGroupedListItems
> = {
  AddressesOfMethod: (source) =>
    [{ groupTitle: '', items: getLinkedAccountRows(source) }].filter(isGroupWithItems),
  NetworksOfAsset: ({ sdkMethods = [], userInputs }) =>
    getFundingSDKGroupedListItemsForNetworksOfAsset(sdkMethods, userInputs.network),
  ManualTransferMethodsFlat: ({ sdkMethods = [], userInputs }) =>
    getFundingSDKGroupedListItemsForManualTransferMethodsFlat(sdkMethods, userInputs.method),
  // All typed transfers go into a single row, whatever their types.
  RecommendedVsOtherMethods: (source) =>
    recommendedFirst(source, (methods) => [toTransfersRow(methods, undefined, source)]),
  // One row for each transfer type, in order of first appearance: three transfers of types A, B
  // and A give two rows, the first holding two methods.
  FiatMethodsOrTransferTypesWithRecommendation: (source) =>
    recommendedFirst(source, (methods) =>
      [...new Set(methods.map(({ fiat }) => fiat?.transferType))].map((type) =>
        toTransfersRow(
          methods.filter(({ fiat }) => fiat?.transferType === type),
          type,
          source,
        ),
      ),
    ),
};

/** The private store's `getSDKGroupedListItems`. */
export const getSDKGroupedListItemsByMode = (
  mode: FundingSDKListItemGroupingMode,
  source: ListItemsSource,
): FundingSDKGroupedListItems => BUILDERS[mode](source);
