/*
 * Sorts funding methods by category, recognises those with currency conversion, and works out
 * their processing time, network asset and sort weight. Classification goes by name patterns or
 * flow keys, while times and weights come from the method model and its configuration. The lookups
 * return undefined when they find nothing, except that a fiat name without a matching pattern
 * counts as domestic.
 */
import type { MethodConfig } from '../constants';
import type { FundingFlowKey } from '../constants/fundingFlowKey';
import type { FiatTransferGeoGroup, FundingMethodCategory } from '../constants/methodKinds';
import { METHOD_NAMES_REGEXES as FAMILIES, METHOD_NAMES } from '../constants/methodNames';
import { PLAID_EU_DEPOSIT_CUSTOM_CONFIG } from '../constants/plaidEU';
import type {
  FundingAssetInfoMap,
  FundingMethodModel,
  FundingSDKMethod,
  FundingSDKPublicState,
} from '../types';
import { getConfirmationTime, getMethodNetworkName } from './networkInfo';
import { v1Helpers } from './v1Helpers';
import { getFieldOfPossiblyWrongName } from './values';

/** The first row that matches holds. */
const FAMILIES_BY_CATEGORY: [FundingMethodCategory, RegExp[]][] = [
  ['domestic', [FAMILIES.DOMESTIC_SUFFIX, FAMILIES.ETANA_CONNECT]],
  [
    'international',
    [FAMILIES.SWIFT, FAMILIES.FIDOR_WIRE, FAMILIES.DELTEC, FAMILIES.INTERNATIONAL_SUFFIX],
  ],
  [
    'other',
    [
      FAMILIES.SEN_SUFFIX,
      FAMILIES.PLAID,
      FAMILIES.IVY,
      FAMILIES.PAYPAL,
      FAMILIES.IDEAL,
      FAMILIES.INTERAC_E_TRANSFER,
      FAMILIES.ETANA_CUSTODY,
      FAMILIES.WALLET_PAY_DEPOSITS,
      FAMILIES.CARD_PAY_DEPOSITS,
      FAMILIES.DART_BANK_VA,
    ],
  ],
];

export function getMethodCategory({
  method,
  isFiat,
}: {
  method?: string;
  isFiat?: boolean;
}): FundingMethodCategory | undefined {
  if (!isFiat || !method) return undefined;
  // Rows are tried from top to bottom, so a name that fits both a domestic pattern and one of the
  // later rows is domestic. Reordering the rows would reclassify such names.
  const row = FAMILIES_BY_CATEGORY.find(([, families]) =>
    families.some((family) => family.test(method)),
  );
  // Reached without a row only for a fiat method that no pattern knows, since crypto and unnamed
  // methods have returned already.
  return row?.[0] ?? 'domestic';
}

export const GEO_GROUP_OF_CATEGORY = {
  domestic: 'Domestic',
  international: 'International',
  other: 'Other',
} as const;

export function getMethodFiatTransferGeoGroup({
  methodName,
  isFiat,
}: {
  methodName?: string;
  isFiat?: boolean;
}): FiatTransferGeoGroup | undefined {
  // An undefined category passes through, so crypto methods have no geographic group either.
  const category = getMethodCategory({ method: methodName, isFiat });
  return category && GEO_GROUP_OF_CATEGORY[category];
}

const FX_FLOWS = new Set<FundingFlowKey | undefined>([
  'MoneyGramWithdrawal',
  'PayAmigoPixDeposit',
  'PayAmigoPixWithdrawal',
  'PayAmigoArObtDeposit',
  'PayAmigoSpeiDeposit',
  'PayAmigoSpeiWithdrawal',
  'PayAmigoCopDeposit',
  'PayAmigoCopWithdrawal',
  'AdyenPlnBlikDeposit',
]);

/**
 * A match here or in the set of flows is enough, so a caller that knows only the name or only the
 * flow still gets an answer. With neither given the result is false.
 */
const FX_METHODS = new Set<string | undefined>([
  METHOD_NAMES.MONEYGRAM,
  METHOD_NAMES.PAYAMIGO_PIX,
  METHOD_NAMES.PAYAMIGO_AR_OBT,
  METHOD_NAMES.PAYAMIGO_SPEI,
  METHOD_NAMES.PAYAMIGO_COP,
  METHOD_NAMES.PAYAMIGO_COP_DEPOSIT,
  METHOD_NAMES.ADYEN_BLIK,
]);

/** The method converts between a local currency and the one that is held. */
export const getIsFxMethod = ({
  methodName,
  flowKey,
}: {
  methodName?: string;
  flowKey?: FundingFlowKey;
}): boolean => FX_FLOWS.has(flowKey) || FX_METHODS.has(methodName);

export const isFxSDKMethod = (sdkMethod: FundingSDKMethod | undefined): boolean =>
  sdkMethod !== undefined &&
  getIsFxMethod({ methodName: sdkMethod.name, flowKey: sdkMethod.flowKey });

interface ChosenMethod {
  methodModel: FundingMethodModel;
  flowKey: FundingFlowKey;
  userInputs: FundingSDKPublicState;
}

/** The ceiling and the speed of the payment scheme that was chosen for a Plaid deposit in Europe. */
export function getPlaidEUCustomConfig({ methodModel, flowKey, userInputs }: ChosenMethod) {
  // The schema is part of the user's input and may outlive a change of flow, so the flow key is
  // checked as well before the schema is used.
  const schema = userInputs.flowSpecific?.PlaidEUDeposit?.plaidSchema;
  const asset = v1Helpers.getMethodAsset(methodModel);
  return flowKey === 'PlaidEUDeposit' && schema && asset
    ? PLAID_EU_DEPOSIT_CUSTOM_CONFIG[asset]?.[schema]
    : undefined;
}

/**
 * The most specific source wins: the chosen Plaid scheme, then the method's configuration, then
 * the confirmation time from the model. Empty strings count as absent and pass on to the next
 * source.
 */
export const getProcessingTime = ({
  methodConfig,
  ...method
}: ChosenMethod & { methodConfig?: MethodConfig }): string | undefined =>
  getPlaidEUCustomConfig(method)?.processingTime ||
  methodConfig?.processingTime ||
  getConfirmationTime(method.methodModel) ||
  undefined;

/**
 * Splits at the first colon only: "eip155:1" gives namespace "eip155" and chainId "1", and "a:b:c"
 * gives chainId "b:c". Text without a colon gives an empty object, not a namespace alone.
 */
export function parseCaip2Id(id: string): { namespace?: string; chainId?: string } {
  const [namespace, ...rest] = id.split(':');
  return rest.length === 0 ? {} : { namespace, chainId: rest.join(':') };
}

/** The asset that is named like the method's network, or like its type. */
export function guessNetworkAsset(
  methodModel: FundingMethodModel,
  assetInfoMap: FundingAssetInfoMap | undefined,
): string | undefined {
  // Either candidate may be undefined. That is harmless in the search below, because asset names
  // are compared only when they are non-empty strings.
  const candidates = [
    getMethodNetworkName(methodModel),
    getFieldOfPossiblyWrongName(methodModel, 'type_name', 'type'),
  ].map((name) => name?.toLowerCase());
  // The map's order decides when several assets fit; the order of the candidates plays no part.
  for (const { asset, name } of assetInfoMap?.values() ?? []) {
    if (name && candidates.includes(name.toLowerCase())) return asset;
  }
  return undefined;
}

export function resolveSortWeight({ models }: FundingSDKMethod): number | undefined {
  const weight = v1Helpers.getSortWeight(models.method);
  // A plain number is the weight for every country, and null becomes undefined.
  if (typeof weight !== 'object' || weight === null) return weight ?? undefined;
  const country = models.readSettings?.country;
  // Otherwise the weight is a table by country, in which a key that starts with "!" holds the
  // weight for the others. With { US: 5, "!US": 2 } a customer in the US gets 5, and one in DE or
  // without a known country gets 2.
  return (
    (country && weight[country]) || Object.entries(weight).find(([key]) => key.startsWith('!'))?.[1]
  );
}

/** The heaviest first. */
export const sortFnForSDKMethods = (first: FundingSDKMethod, second: FundingSDKMethod): number =>
  (resolveSortWeight(second) ?? 0) - (resolveSortWeight(first) ?? 0);
