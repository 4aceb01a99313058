/*
 * Turns one backend method record into the object the SDK lists and acts on, or into nothing when
 * the method can't be offered. Asset, name and configuration are settled first because each can
 * end the work early. The flow key comes next, since the limits, texts, icon and support article
 * all depend on it. Limits are lazy: `getTexts` receives getters that share one cached
 * calculation, which runs only once a text reads a limit. Icon, fees and network warnings are
 * worked out at once.
 */
import { SUPPORT_HOST } from '@frontend/linking';
import type { AccountSettings } from '@frontend/zweb-internal-handlers';
import type { FundingSDKIcon, MethodsConfigDocument } from '../constants';
import { METHOD_TABLE } from '../constants/methodTable';
import type {
  FundingAssetInfoMap,
  FundingCalculatedLimits,
  FundingComponentStatus,
  FundingLimitsRecord,
  FundingMethodModel,
  FundingSDKMethod,
  FundingSDKPublicState,
  FxBaseCurrencyOptions,
  MethodConfigSources,
} from '../types';
import { getDefaultInputAmountType } from './calculateFundingFees';
import { CARD_ICON } from './cardIcon';
import { getFlowKey } from './flowKeys';
import { getTexts, type MethodTextsInputs } from './getTexts';
import { matchesJsonLogic } from './jsonLogic';
import { calculateMethodLimits } from './limits/maxAndMinLimits';
import { getMethodFiatTransferType } from './manualTransfers';
import {
  getMethodCategory,
  getMethodFiatTransferGeoGroup,
  guessNetworkAsset,
} from './methodClassification';
import { getMethodConfig } from './methodConfig';
import { getMethodFees } from './methodFees';
import { getMethodNetworkName } from './networkInfo';
import { v1Helpers } from './v1Helpers';
import { parseNumber } from './values';

interface NetworkWarning {
  /** Its variables are `mode`, `asset`, `method`, `network`, `flowKey` and `country`. */
  jsonlogic?: unknown;
  /**
   * A warning without a message, or with an empty one, is left out even when its rule matches.
   */
  message?: string;
  sort_weight?: unknown;
}

/**
 * The picked fields are handed on to the text builder as they are. Those not picked, such as
 * `flowKey`, `category` and the limits, are derived from the method and its asset, so a caller
 * can't pass values that disagree with them.
 */
export interface FundingSDKMethodInputs
  extends Pick<
      MethodTextsInputs,
      | 'mode'
      | 'methodModel'
      | 'sdkConfig'
      | 'canUseApplePay'
      | 'canUseGooglePay'
      | 'dollarRate'
      | 'translateFn'
      | 'translateExists'
      | 'formatAmountFn'
    >,
    Omit<MethodConfigSources, 'ldFlagValue'> {
  assetInfoMap: FundingAssetInfoMap;
  userInputs: FundingSDKPublicState;
  readSettings?: AccountSettings;
  limits?: FundingLimitsRecord;
  featureFlags?: FxBaseCurrencyOptions & {
    fundingMethodsConfig?: MethodsConfigDocument;
    /** Names of methods by which nothing can be withdrawn for now. */
    withdrawalBlacklist?: readonly string[];
    /** By a method's name, in place of how long its withdrawals usually take. */
    withdrawalProcessingTimes?: Partial<Record<string, string>>;
  };
  networkWarnings?: readonly NetworkWarning[];
  consolidatedComponentStatusGetterFn?: (method: {
    methodModel: FundingMethodModel;
  }) => FundingComponentStatus | null | undefined;
}

/**
 * Gives the messages whose rule matches, heaviest first. A missing weight counts as 0, so weights
 * 1, none and 5 come out as 5, 1, none, and equal weights keep their given order. `filter` has
 * already made a new array, so sorting leaves the caller's list alone. Without a list the result
 * is undefined, not an empty array.
 */
const selectWarnings = (
  warnings: readonly NetworkWarning[] | undefined,
  facts: Record<string, unknown>,
) =>
  warnings
    ?.filter(({ jsonlogic }) => matchesJsonLogic(jsonlogic, facts))
    .sort(
      (first, second) =>
        (parseNumber(second.sort_weight) ?? 0) - (parseNumber(first.sort_weight) ?? 0),
    )
    .flatMap(({ message }) => message || []);

function getIcon(
  {
    flowKey,
    asset,
    assetClass,
    crypto,
  }: Pick<FundingSDKMethod, 'flowKey' | 'asset' | 'assetClass' | 'crypto'>,
  canUseApplePay?: boolean,
): FundingSDKIcon {
  if (flowKey === 'CardPayDeposit') return CARD_ICON;
  // With Apple Pay available this flow falls through to the icon in `METHOD_TABLE`; an undefined
  // flag counts as not available.
  if (flowKey === 'WalletPayDeposit' && !canUseApplePay) return { type: 'GooglePay' };
  // Used only if the table has no icon for the flow. Fiat methods have no `crypto`, so they get
  // the icon of the asset itself.
  const ofCoin: FundingSDKIcon = crypto?.networkName
    ? {
        type: 'Network',
        networkName: crypto.networkName,
        networkAsset: crypto.networkAsset ?? asset,
      }
    : { type: 'Asset', asset, assetClass };
  return METHOD_TABLE[flowKey].icon ?? ofCoin;
}

/** Nothing for a method that is switched off, or whose asset is not known. `flowSpecificInfo` starts empty. */
export function getFundingSDKMethod(inputs: FundingSDKMethodInputs): FundingSDKMethod | undefined {
  const { mode, methodModel, assetInfoMap, readSettings, featureFlags } = inputs;
  const asset = v1Helpers.getMethodAsset(methodModel);
  const assetInfo = asset ? assetInfoMap.get(asset) : undefined;
  if (!asset || !assetInfo) return undefined;

  const methodName = v1Helpers.getMethodName(methodModel);
  // The list blocks withdrawals only; a deposit method of the same name still goes through.
  if (mode === 'withdraw' && featureFlags?.withdrawalBlacklist?.includes(methodName))
    return undefined;
  const methodConfig = getMethodConfig(
    { ...inputs, ldFlagValue: featureFlags?.fundingMethodsConfig },
    { mode, asset, method: methodName },
  );
  if (methodConfig.disabled) return undefined;
  // False for deposits. Any falsy value keeps the configured time; otherwise a copy of the
  // configuration carries the new one, so the shared object is not changed.
  const toldTime = mode === 'withdraw' && featureFlags?.withdrawalProcessingTimes?.[methodName];

  const { isFiat, fundingDecimals } = assetInfo;
  const flowKey = getFlowKey({ mode, isFiat, methodModel });
  const category = getMethodCategory({ method: methodName, isFiat });
  const inputAmountType = getDefaultInputAmountType({
    mode,
    isFiat,
    feeIncluded: methodModel.fee_included,
  });
  let bounds: FundingCalculatedLimits | undefined;
  // Caches the limits for the three getters below. It needs `flowKey` and `inputAmountType`, so
  // both must be set before the first call.
  const getBounds = () => {
    bounds ??= calculateMethodLimits({ ...inputs, flowKey, inputAmountType, fundingDecimals });
    return bounds;
  };
  const networkName = getMethodNetworkName(methodModel);
  // Kept apart because both the result and `getIcon` need it. The asset class falls back from the
  // method to the asset's record and then to 'currency'; `||` also passes over an empty string.
  const identity = {
    flowKey,
    asset,
    assetClass: v1Helpers.getMethodAssetClass(methodModel) || assetInfo.asset_class || 'currency',
    crypto: isFiat
      ? undefined
      : { networkName, networkAsset: guessNetworkAsset(methodModel, assetInfoMap) },
  };

  return {
    ...identity,
    mode,
    name: methodName,
    category,
    fiat: isFiat
      ? {
          transferType: getMethodFiatTransferType({
            methodName,
            flowKey,
            isFiat,
            accountSettings: readSettings,
          }),
          transferGeoGroup: getMethodFiatTransferGeoGroup({ methodName, isFiat }),
        }
      : undefined,
    models: { method: methodModel, assetInfo, readSettings },
    texts: getTexts({
      ...inputs,
      // These must stay getters: plain values would run the limit calculation for each method
      // built, shown or not.
      get minAmount() {
        return getBounds().minAmount;
      },
      get maxAmount() {
        return getBounds().maxAmount;
      },
      get rolling() {
        return getBounds().rolling;
      },
      methodConfig: toldTime ? { ...methodConfig, processingTime: toldTime } : methodConfig,
      assetInfo,
      asset,
      methodName,
      flowKey,
      category,
      fxBaseCurrencyOptions: featureFlags,
    }),
    icon: getIcon(identity, inputs.canUseApplePay),
    supportArticleURL: `${SUPPORT_HOST}/articles/${METHOD_TABLE[flowKey].article}`,
    inputAmountType,
    fees: getMethodFees(methodModel),
    consolidatedComponentStatus: inputs.consolidatedComponentStatusGetterFn?.({ methodModel }),
    networkWarnings: selectWarnings(inputs.networkWarnings, {
      mode,
      asset,
      flowKey,
      method: methodName,
      network: networkName,
      country: readSettings?.country,
    }),
    flowSpecificInfo: {},
  };
}
