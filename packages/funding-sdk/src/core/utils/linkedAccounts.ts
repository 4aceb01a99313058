/*
 * Reads linked bank and PayPal accounts, and the extras stored with them, out of a funding method
 * in either of two record forms. The selectors accept an SDK method or its bare record and reduce
 * it to the record where needed. The helper objects at the end build on them for deposits and
 * withdrawals through Plaid, and prefer banks that were loaded with their full data over those in
 * the record.
 */
import type {
  FundingMethodInformation,
  FundingMethodMiscellaneous,
  PayPalAccount,
  PlaidBankAccount,
  PlaidBankFullInfo,
  PlaidBankInfo,
} from '../types';
import { getMethodModel, isFundingSDKMethod, type MethodOrModel } from './sdkHelpers';
import { v1Helpers } from './v1Helpers';
import { getFieldOfPossiblyWrongName } from './values';

export const getMethodFirstInfoItem = (
  method: MethodOrModel | undefined,
): FundingMethodInformation | undefined =>
  method && v1Helpers.asMethodV0(getMethodModel(method))?.information?.[0];

/** In a record of the newer API, its enrichment stands in for the first entry's extras. */
export function getMiscellaneous(
  method: MethodOrModel | undefined,
): FundingMethodMiscellaneous | undefined {
  const model = method && getMethodModel(method);
  if (!v1Helpers.isMethodV1(model)) return getMethodFirstInfoItem(method)?.miscellaneous;
  // The enrichment is either an object of extras or a plain list of banks. A list holds no extras;
  // selectPlaidBanksInfo reads it instead.
  return Array.isArray(model.fsg_enrichment) ? undefined : model.fsg_enrichment;
}

export const selectPayPalAccounts = (
  method: MethodOrModel | undefined,
): PayPalAccount[] | undefined => getMiscellaneous(method)?.accounts;

/** The fallback is read on the value given: an SDK method has none. */
export function selectPlaidBanksInfo(
  method: MethodOrModel | undefined,
): PlaidBankInfo[] | undefined {
  // Callers that hold an SDK method must pass its record to reach this fallback, as banksOf does
  // through getMethodModel.
  const enrichment = method && 'fsg_enrichment' in method ? method.fsg_enrichment : undefined;
  return (
    getMethodFirstInfoItem(method)?.plaid_banks_info ??
    (Array.isArray(enrichment) ? enrichment : enrichment?.bank_accounts)
  );
}

/** No further account may be linked. */
export function getIsMaxAccountLimitsReached(
  miscellaneous: FundingMethodMiscellaneous | undefined,
): boolean {
  const limits =
    miscellaneous && getFieldOfPossiblyWrongName(miscellaneous, 'accountLimits', 'account_limits');
  // Either limit is enough, and it is reached when used equals max. A limit that is missing does
  // not count as reached.
  return [limits?.concurrent, limits?.rolling].some((limit) => limit && limit.used >= limit.max);
}

/**
 * Gives one entry per account and keeps its bank beside it, so a flat list can still show or check
 * the bank.
 */
const getPlaidUSBankAccounts = (banks: readonly PlaidBankFullInfo[] | undefined) =>
  banks?.flatMap((bankInfo) => bankInfo.accounts.map((account) => ({ account, bankInfo })));

const getIsPlaidUSBankReauthorizationNeeded = (bank: PlaidBankInfo | undefined) =>
  bank?.status === 'needs_update';

/** With their balances, once the selected method has those. */
const banksOf =
  (flowKey: 'PlaidUSDeposit' | 'PlaidUSWithdrawalRTP') =>
  (method: MethodOrModel | undefined): PlaidBankFullInfo[] | undefined =>
    (isFundingSDKMethod(method)
      ? method.flowSpecificInfo[flowKey]?.banksFullInfo?.data
      : undefined) ?? selectPlaidBanksInfo(method && getMethodModel(method));

export const fundingSDKCommonHelpers = {
  getPlaidUSBankAccounts,
  getIsPlaidUSBankReauthorizationNeeded,
};

/**
 * Loaded banks win even when their list is empty, since only missing data falls back to the
 * record.
 */
export const fundingSDKWithdrawalHelpers = {
  // The flag has three states: when it is absent, both this check and the next answer false, so
  // neither is the negation of the other.
  getIsPlaidRTPAccountExplicitlyCapable: (account: PlaidBankAccount) =>
    account.rtp_capable === true,
  getIsPlaidRTPAccountNotCapable: (account: PlaidBankAccount) => account.rtp_capable === false,
  getPlaidRTPBanks: banksOf('PlaidUSWithdrawalRTP'),
  getPlaidRTPBankAccounts: getPlaidUSBankAccounts,
  getIsPlaidRTPBankReauthorizationNeeded: getIsPlaidUSBankReauthorizationNeeded,
};

export const fundingSDKInstantDepositHelpers = {
  ...fundingSDKCommonHelpers,
  getPlaidUSBanks: banksOf('PlaidUSDeposit'),
  getPlaidUSEffectiveDateEstimate: (method: MethodOrModel | undefined) =>
    getMiscellaneous(method)?.effective_date_estimate,
  getPlaidUSDynamicWithdrawalHoldDays: (method: MethodOrModel | undefined) =>
    getMiscellaneous(method)?.dynamic_withdrawal_hold_days,
  /** An account's key among the checked names: the name of its holder. */
  getAccountValidationKey: (account: PlaidBankAccount | undefined) =>
    account?.full_name || undefined,
  getIsPlaidUSAccountNameMismatch: (
    key: string | undefined,
    validations: Partial<Record<string, { valid: boolean }>> | undefined,
  ) => key !== undefined && validations?.[key]?.valid === false,
};
