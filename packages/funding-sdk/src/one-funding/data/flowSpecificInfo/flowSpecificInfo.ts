/*
 * Works out the extra facts that a single flow needs, such as address limits, linked banks or a
 * link to go to, and attaches them to the method under the key of its flow. A table maps each flow
 * to its builder, and withFlowSpecificInfo is the way in. Most builders read the method's own
 * record; banks and institutions are handed in by the caller and stay undefined without it. The
 * inputs aren't changed, as the result is a new method object.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { ETANA_GOTO_BASE_URL, PLAID_EU_DEPOSIT_CUSTOM_CONFIG } from '../../../core/constants';
import type {
  AsyncValue,
  FundingFlowSpecificInfo,
  FundingSDKMethod,
  PlaidBankFullInfo,
} from '../../../core/types';
import {
  fundingSDKInstantDepositHelpers,
  getIsMaxAccountLimitsReached,
  getMethodFirstInfoItem,
  getMiscellaneous,
  isDepositMethod,
  isDepositSDKMethod,
  parseFundingMethodName,
  parseNumber,
  selectPayPalAccounts,
  v1Helpers,
} from '../../../core/utils';

interface Sources {
  sdkMethod: FundingSDKMethod;
  institutions?: unknown[];
  banksFullInfoAsyncValue?: AsyncValue<PlaidBankFullInfo[]>;
}

export function getFlowSpecificInfoForStandardCryptoDeposit({ sdkMethod }: Sources) {
  const { method } = sdkMethod.models;
  const record = isDepositMethod(method) ? v1Helpers.asMethodV0(method) : undefined;
  const entries = record?.information ?? [];
  // An entry marked new but without an address doesn't count as unused.
  const unused = entries.filter(({ address, is_new }) => address && is_new).length;
  const allowance = parseNumber(record?.allow_new_funding_id);
  const ceiling = parseNumber(record?.max_funding_ids);
  // Without an allowance for new addresses the ceiling applies to all entries, and with no ceiling
  // either there is no limit.
  if (allowance === undefined) {
    return {
      addressesLimit: ceiling,
      canGenerateNewAddress: entries.length < (ceiling ?? Infinity),
    };
  }
  // The allowance bounds only the unused addresses. Used ones come on top in the limit: an
  // allowance of 2 with five entries, one of them unused, gives 2 + 5 - 1 = 6.
  return {
    addressesLimit: ceiling ?? allowance + entries.length - unused,
    canGenerateNewAddress: unused < allowance,
  };
}

function isMaxAccountLimitsReachedFor(sdkMethod: FundingSDKMethod) {
  const miscellaneous = getMiscellaneous(sdkMethod);
  // A method without miscellaneous data yields that missing value instead of false, so unknown
  // stays apart from not reached.
  return miscellaneous && getIsMaxAccountLimitsReached(miscellaneous);
}

export const getFlowSpecificInfoForPayPalDeposit = (sdkMethod: FundingSDKMethod) => ({
  accounts: selectPayPalAccounts(sdkMethod),
  isMaxAccountLimitsReached: isMaxAccountLimitsReachedFor(sdkMethod),
});

export function getFlowSpecificInfoForPlaidEUDeposit({ sdkMethod, institutions }: Sources) {
  // An asset without a configuration falls back to an empty object. The limits are given only if
  // both schemes have a maximum, never for one alone.
  const { SEPA, InstantSEPA } = PLAID_EU_DEPOSIT_CUSTOM_CONFIG[sdkMethod.asset] ?? {};
  return {
    institutions,
    maxPerSchema:
      SEPA?.maximum && InstantSEPA?.maximum
        ? { SEPA: SEPA.maximum, InstantSEPA: InstantSEPA.maximum, FPS: undefined }
        : undefined,
    isFps: parseFundingMethodName(sdkMethod.name).getIsFPS(),
  };
}

export const getFlowSpecificInfoForPlaidUSDeposit = ({
  sdkMethod,
  banksFullInfoAsyncValue,
}: Sources) => ({
  isMaxAccountLimitsReached: isMaxAccountLimitsReachedFor(sdkMethod),
  banksFullInfo: banksFullInfoAsyncValue,
  effectiveDateEstimate: fundingSDKInstantDepositHelpers.getPlaidUSEffectiveDateEstimate(sdkMethod),
  dynamicWithdrawalHoldDays:
    fundingSDKInstantDepositHelpers.getPlaidUSDynamicWithdrawalHoldDays(sdkMethod),
});

/** The newer API's records tell no address. A page of the development backend stands in for Etana's. */
const ETANA_URL =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? `${VORLAN_IAPI_URL}/sandbox/etana`
    : ETANA_GOTO_BASE_URL;

export function getFlowSpecificInfoForEtanaCustodyDeposit(sdkMethod: FundingSDKMethod) {
  const entry = getMethodFirstInfoItem(sdkMethod);
  // The || also passes over an empty string, which ?? would keep as the address.
  const url = entry?.url || ETANA_URL;
  const goToEtanaURL = url.endsWith('/') ? url : `${url}/`;
  // The account id steps in for a missing reference. With neither, both links are the same.
  const reference = entry?.reference || sdkMethod.models.readSettings?.account_id || '';
  return { goToEtanaURL, goToEtanaReflinkURL: goToEtanaURL + reference.replace(/\s/g, '') };
}

export function getFlowSpecificInfoForStandardFiatDepositByMethodName(methodName: string) {
  const parsed = parseFundingMethodName(methodName);
  const isSepa = parsed.getIsSEPA() || parsed.getIsSEPAInstant();
  const isFps = parsed.getIsFPS();
  // The two scheme flags exist only for OpenPayd. 'Other (SEPA)' gives just isOpenPaydMethod:
  // false, so a missing isSepa doesn't mean that the method isn't SEPA.
  return parsed.name === 'OpenPayd' && (isSepa || isFps)
    ? { isOpenPaydMethod: true, isSepa, isFps }
    : { isOpenPaydMethod: false };
}

const getBankTransferInfo = (sdkMethod: FundingSDKMethod) => ({
  isReferenceRequired: Boolean(getMethodFirstInfoItem(sdkMethod)?.reference),
  supportsVirtualAccounts:
    isDepositSDKMethod(sdkMethod) &&
    Boolean(v1Helpers.asMethodV0(sdkMethod.models.method)?.supports_virtual_accounts),
});

export const getFlowSpecificInfoForStandardFiatDeposit = (sdkMethod: FundingSDKMethod) => ({
  ...getFlowSpecificInfoForStandardFiatDepositByMethodName(sdkMethod.name),
  ...getBankTransferInfo(sdkMethod),
});

type Builders = {
  /**
   * The -? makes each flow of FundingFlowSpecificInfo mandatory, so a flow added to that type
   * without a builder fails to compile.
   */
  [Flow in keyof FundingFlowSpecificInfo]-?: (sources: Sources) => FundingFlowSpecificInfo[Flow];
};

/**
 * The second half of the type allows a lookup by any flow key and makes the result possibly
 * undefined.
 */
const BUILDERS: Builders & Partial<Record<string, (sources: Sources) => unknown>> = {
  StandardCryptoDeposit: getFlowSpecificInfoForStandardCryptoDeposit,
  // The wrappers unpack sdkMethod, because these builders take the method itself and not the whole
  // set of sources.
  StandardFiatDeposit: ({ sdkMethod }) => getFlowSpecificInfoForStandardFiatDeposit(sdkMethod),
  BillPayApayloDeposit: ({ sdkMethod }) => getBankTransferInfo(sdkMethod),
  EtanaConnectDeposit: ({ sdkMethod }) => getBankTransferInfo(sdkMethod),
  PayPalDeposit: ({ sdkMethod }) => getFlowSpecificInfoForPayPalDeposit(sdkMethod),
  PlaidEUDeposit: getFlowSpecificInfoForPlaidEUDeposit,
  PlaidUSDeposit: getFlowSpecificInfoForPlaidUSDeposit,
  PlaidUSWithdrawalRTP: ({ banksFullInfoAsyncValue }) => ({
    banksFullInfo: banksFullInfoAsyncValue,
  }),
  EtanaCustodyDeposit: ({ sdkMethod }) => getFlowSpecificInfoForEtanaCustodyDeposit(sdkMethod),
};

/** What takes queries of its own is known only of the selected method. */
export function withFlowSpecificInfo(
  sdkMethod: FundingSDKMethod,
  loaded?: Omit<Sources, 'sdkMethod'>,
): FundingSDKMethod {
  // A flow without a builder gets the very same method object back, so its identity doesn't
  // change.
  const info = BUILDERS[sdkMethod.flowKey]?.({ sdkMethod, ...loaded });
  return info ? { ...sdkMethod, flowSpecificInfo: { [sdkMethod.flowKey]: info } } : sdkMethod;
}
