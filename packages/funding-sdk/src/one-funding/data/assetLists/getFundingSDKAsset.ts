/*
 * Folds the methods of one asset into a single record that answers for all of them. Counts, name
 * sets and groupings are derived from the method list, while mode, balance, rank and the auto earn
 * mark are passed through untouched. The default selections hold a network, method or transfer
 * type only where the methods agree on it.
 */
import type { FundingMode } from '../../../core/constants';
import type {
  FundingAssetInfo,
  FundingSDKAsset,
  FundingSDKMethod,
  FundingSDKStatePatch,
} from '../../../core/types';
import { getIsFxMethod } from '../../../core/utils';

interface AssetSources
  extends Pick<FundingSDKAsset, 'isAutoEarn' | 'totalBalance' | 'marketCapRank'> {
  mode: FundingMode;
  assetInfo: FundingAssetInfo;
  sdkMethods: readonly FundingSDKMethod[];
}

/**
 * A method without a key joins no group, so the groups together can name fewer methods than the
 * list holds.
 */
function methodNamesBy<Key extends string>(
  sdkMethods: readonly FundingSDKMethod[],
  keyOf: (method: FundingSDKMethod) => Key | undefined,
) {
  const groups: Partial<Record<Key, { methodNames: string[] }>> = {};
  for (const method of sdkMethods) {
    const key = keyOf(method);
    if (key) groups[key] = { methodNames: [...(groups[key]?.methodNames ?? []), method.name] };
  }
  return groups;
}

/** Chooses what leaves no choice. */
function getDefaultSelections({ mode, assetInfo, sdkMethods }: AssetSources): FundingSDKStatePatch {
  // A missing value counts as a value: with Bitcoin on one method and no network on another, the
  // set has two entries and nothing is chosen.
  const sharedByAll = <Value>(read: (method: FundingSDKMethod) => Value) => {
    const [value, ...others] = new Set(sdkMethods.map(read));
    return others.length === 0 ? value : undefined;
  };
  const network = sharedByAll(({ crypto }) => crypto?.networkName);
  const method = sharedByAll(({ name }) => name);
  const fiatTransferType = sharedByAll(({ fiat }) => fiat?.transferType);
  return {
    mode,
    asset: assetInfo.asset,
    ...(network && { network }),
    ...(method && { method }),
    ...(fiatTransferType && { fiatTransferType }),
  };
}

export function getFundingSDKAsset(sources: AssetSources): FundingSDKAsset {
  const { assetInfo, sdkMethods, ...facts } = sources;
  const { asset, isFiat, asset_class = 'currency' } = assetInfo;
  const perNetwork = methodNamesBy(sdkMethods, ({ crypto }) => crypto?.networkName);
  // The length check is needed because every() is true of an empty list, which would turn an asset
  // without methods into an FX asset.
  return {
    ...facts,
    asset,
    isFiat,
    assetClass: asset_class,
    assetInfo: { isFiat, models: { assetInfo } },
    isFxAsset:
      sdkMethods.length > 0 &&
      sdkMethods.every(({ name, flowKey }) => getIsFxMethod({ methodName: name, flowKey })),
    noOfMethods: sdkMethods.length,
    noOfNetworks: Object.keys(perNetwork).length,
    methodNames: new Set(sdkMethods.map(({ name }) => name)),
    flowKeys: new Set(sdkMethods.map(({ flowKey }) => flowKey)),
    perNetwork,
    perFlowKey: methodNamesBy(sdkMethods, ({ flowKey }) => flowKey),
    defaultSelections: getDefaultSelections(sources),
  };
}
