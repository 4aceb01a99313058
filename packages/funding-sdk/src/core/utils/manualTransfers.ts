/*
 * Decides which funding flows count as manual transfers, which transfer type such a method has,
 * and how a list of methods splits into recommended, manual and remaining ones. Both the type
 * lookup and the split rest on the same set of flow keys, so adding a flow there changes both. The
 * variant for bare flow keys wraps them as methods and reuses the split.
 */
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import { COUNTRIES } from '../constants/general';
import type { FiatTransferType } from '../constants/methodKinds';
import { METHOD_NAMES, METHOD_NAMES_REGEXES } from '../constants/methodNames';
import { ORDERED_RECOMMENDED_FLOWS } from '../constants/methodTable';
import { ACH_REGEX } from './parseFundingMethodName';
import { pickByPreference } from './values';

/**
 * The element type admits undefined only so that a missing flow key can be looked up; it is not a
 * member, so the answer is false.
 */
const MANUAL_TRANSFER_FLOWS = new Set<FundingFlowKey | undefined>([
  'StandardFiatDeposit',
  'BillPayApayloDeposit',
  'StandardFiatWithdrawal',
  'StandardCryptoDeposit',
  'StandardCryptoWithdrawal',
  'EtanaConnectDeposit',
  'EtanaConnectWithdrawal',
]);

/** The money moves between here and a bank or wallet of the customer's own, by instructions. */
export const isManualTransferFlowKey = (flowKey: FundingFlowKey | undefined): boolean =>
  MANUAL_TRANSFER_FLOWS.has(flowKey);

/**
 * These names get no transfer type even if their flow is a manual one, so they are tested before
 * the country is looked at.
 */
const WITHOUT_TRANSFER_TYPE = new Set<string>([
  METHOD_NAMES.BILL_PAY_APAYLO,
  METHOD_NAMES.MONEYGRAM,
  METHOD_NAMES.PLAID_US_WITHDRAWAL_RTP,
]);

export function getMethodFiatTransferType({
  methodName,
  flowKey,
  accountSettings,
  isFiat,
}: {
  methodName?: string;
  flowKey?: FundingFlowKey;
  accountSettings?: { country?: string };
  isFiat?: boolean;
}): FiatTransferType | undefined {
  if (!methodName || !isFiat || !isManualTransferFlowKey(flowKey)) return undefined;
  if (WITHOUT_TRANSFER_TYPE.has(methodName) || METHOD_NAMES_REGEXES.ETANA_CUSTODY.test(methodName))
    return undefined;
  const country = accountSettings?.country;
  // An unknown country is treated like one outside the US and Canada: the wire or ACH distinction
  // is made for those two alone.
  if (country !== COUNTRIES.US && country !== COUNTRIES.CA) return 'BankTransfer';
  return ACH_REGEX.test(methodName) ? 'ACHTransfer' : 'WireTransfer';
}

/** A recommended manual transfer stays among the manual transfers too. */
export function separateRecommendedAndManualTransferMethod<
  Method extends { flowKey: FundingFlowKey },
>(methods: readonly Method[] = []) {
  // Builds one predicate for each flow, in the table's order, which is thus the order of
  // preference handed over.
  const recommendedMethod = pickByPreference(
    methods,
    ORDERED_RECOMMENDED_FLOWS.map((flowKey) => (method) => method.flowKey === flowKey),
  );
  // The recommended method is left out of the remaining ones by identity, not by flow key. If two
  // methods share the recommended flow and it is not manual, the second one stays in
  // remainingMethods.
  return {
    recommendedMethod,
    manualTransferMethods: methods.filter(({ flowKey }) => isManualTransferFlowKey(flowKey)),
    remainingMethods: methods.filter(
      (method) => method !== recommendedMethod && !isManualTransferFlowKey(method.flowKey),
    ),
  };
}

export function separateRecommendedAndManualTransferFlowKeys(
  flowKeys: Iterable<FundingFlowKey> = [],
) {
  const parts = separateRecommendedAndManualTransferMethod(
    [...flowKeys].map((flowKey) => ({ flowKey })),
  );
  return {
    recommended: parts.recommendedMethod?.flowKey,
    manualTransfer: parts.manualTransferMethods.map(({ flowKey }) => flowKey),
    remaining: parts.remainingMethods.map(({ flowKey }) => flowKey),
  };
}

/**
 * An empty or non-string asset_class falls through to the asset's own class, and an empty class
 * there ends as undefined.
 */
export const getAssetClass = (
  record: object | undefined,
  sdkAsset?: { assetClass?: string },
): string | undefined =>
  (record &&
    'asset_class' in record &&
    typeof record.asset_class === 'string' &&
    record.asset_class) ||
  sdkAsset?.assetClass ||
  undefined;
