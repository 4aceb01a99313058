/*
 * Turns linked bank accounts into grouped list items, one group for each bank and one item for
 * each account. The two public list builders differ in where they get the banks and how they tell
 * that a link has lapsed; both pass these to the shared base. The base fills in the fixed fields
 * and asks the caller's optional getters for tags, values and the disabled state.
 */
import { Bank } from '@frontend/design-system-icons';
import { roundHalfUp } from '@frontend/formatting-core';
import type { FundingSDKIcon, FundingSDKIconSize } from '../constants';
import type {
  FundingSDKGroupedListItems,
  FundingSDKMethod,
  FundingSDKPostNote,
  FundingSDKTag,
  PlaidAccountFullInfo,
  PlaidBankFullInfo,
} from '../types';
import {
  fundingSDKWithdrawalHelpers as plaidRTP,
  fundingSDKInstantDepositHelpers as plaidUS,
} from './linkedAccounts';

/**
 * Spaces go before the cut, since otherwise they would use up some of the last four places: "1
 * 234" gives "1234", not " 234". A missing number stays missing.
 */
export const maskAccount = (accountNumber: string | undefined) =>
  accountNumber && `••••••• ${accountNumber.replaceAll(' ', '').slice(-4)}`;

/**
 * Only `undefined` means no balance, so 0 reads "$0.00". Rounding comes first because
 * `toLocaleString` by itself would allow a third decimal.
 */
export const formatPlaidUSBalance = (amount: number | undefined) =>
  amount === undefined
    ? undefined
    : `$${roundHalfUp(amount, 2).toLocaleString('en-US', { minimumFractionDigits: 2 })}`;

/**
 * An empty `institution_id` counts as none, because there is nothing to look a logo up by.
 */
export const getSDKIconOfPlaidUSBank = (
  { institution_id: institutionId }: { institution_id?: string },
  size?: FundingSDKIconSize,
): FundingSDKIcon =>
  institutionId
    ? { type: 'PlaidInstitutionIconFromCDN', institutionId, size }
    : { type: 'VDSIcon', vdsIcon: Bank, circle: true, size };

type Getter<Value> = (row: {
  bank: PlaidBankFullInfo;
  account: PlaidAccountFullInfo;
  isReauthorizationNeeded: boolean;
}) => Value | undefined;

interface RTPListSettings {
  sdkMethod: FundingSDKMethod;
  getGroupPostNote?: (bank: PlaidBankFullInfo) => FundingSDKPostNote | undefined;
  getItemTags?: Getter<FundingSDKTag[]>;
  getIsDisabled?: Getter<boolean>;
}

/**
 * The RTP builder takes the narrower type, so its callers are not offered these three getters.
 */
interface ListSettings extends RTPListSettings {
  getTopItemTags?: Getter<FundingSDKTag[]>;
  getRightItemTags?: Getter<FundingSDKTag[]>;
  getItemValue?: Getter<string>;
}

export const getFundingSDKGroupedListItemsForAccountsOfPlaidUSBase = (
  { sdkMethod, ...getters }: ListSettings,
  banks: readonly PlaidBankFullInfo[] | undefined,
  getIsReauthorizationNeeded: (bank: PlaidBankFullInfo) => boolean,
): FundingSDKGroupedListItems =>
  (banks ?? []).map((bank) => {
    // Asked once for each bank and shared by all its rows, so the tone and the getters of one
    // group cannot disagree.
    const isReauthorizationNeeded = getIsReauthorizationNeeded(bank);
    const note = getters.getGroupPostNote?.(bank);
    return {
      groupTitle: bank.institution_name,
      groupPostNotes: note && [note],
      items: bank.accounts.map((account) => {
        // Every getter receives this same object and must not change it.
        const row = { bank, account, isReauthorizationNeeded };
        return {
          type: 'PlaidUSAccount',
          itemTitle: account.account_name ?? bank.institution_name,
          itemDescription: maskAccount(account.account_number),
          itemValue: getters.getItemValue?.(row),
          itemTags: getters.getItemTags?.(row) ?? [],
          topItemTags: getters.getTopItemTags?.(row),
          rightItemTags: getters.getRightItemTags?.(row),
          itemIcon: getSDKIconOfPlaidUSBank(bank, 'md'),
          tone: isReauthorizationNeeded ? 'warning' : undefined,
          disabled: getters.getIsDisabled?.(row) ?? false,
          data: { sdkMethod, account, bank },
        };
      }),
    };
  });

export const getFundingSDKGroupedListItemsForAccountsOfPlaidUS = (settings: ListSettings) =>
  getFundingSDKGroupedListItemsForAccountsOfPlaidUSBase(
    settings,
    plaidUS.getPlaidUSBanks(settings.sdkMethod),
    plaidUS.getIsPlaidUSBankReauthorizationNeeded,
  );

export const getFundingSDKGroupedListItemsForAccountsOfPlaidRTP = (settings: RTPListSettings) =>
  getFundingSDKGroupedListItemsForAccountsOfPlaidUSBase(
    settings,
    plaidRTP.getPlaidRTPBanks(settings.sdkMethod),
    plaidRTP.getIsPlaidRTPBankReauthorizationNeeded,
  );

/** One warning at most: a lapsed link comes before a bank that takes no instant payments. */
export function getPlaidAccountItemTags(facts: {
  reauthorizationNeededText: string;
  rtpNotCapableText?: string;
  isBankReauthorizationNeeded: boolean;
  isAccountRtpNotCapable?: boolean;
}): { text: string; tone: 'warning' }[] {
  if (facts.isBankReauthorizationNeeded)
    return [{ text: facts.reauthorizationNeededText, tone: 'warning' }];
  // Without a text the flag alone yields no tag, which avoids an empty one.
  return facts.isAccountRtpNotCapable && facts.rtpNotCapableText
    ? [{ text: facts.rtpNotCapableText, tone: 'warning' }]
    : [];
}
