import {
  type FundingMode,
  type FundingSDKAsset,
  FundingSDKListItemGroupingMode,
  type FundingSDKPrivateStore,
  useFundingSDKStateSetter,
} from '@frontend/funding-sdk';
import { useLatestCallback } from '@frontend/hooks';

const { NetworksOfAsset, RecommendedVsOtherMethods } = FundingSDKListItemGroupingMode;

function hasMethodsToShow(store: FundingSDKPrivateStore): boolean {
  if (!store.sdkQueries.isLoading.ANY) return true;
  const isFiat = store.selectedSDKAsset?.isFiat;
  if (!store.sdkMethods?.length || isFiat === undefined) return false;
  return (
    store.getSDKGroupedListItems(isFiat ? RecommendedVsOtherMethods : NetworksOfAsset).length > 0
  );
}

/** Waiting for the map alone would never end once its query has failed. */
const hasAssetsOrFailed = ({ sdkAssetsMap, sdkQueries }: FundingSDKPrivateStore) =>
  sdkAssetsMap !== undefined || (sdkQueries.isError.ANY && !sdkQueries.isLoading.ANY);

interface Wish {
  mode?: FundingMode;
  sdkAsset?: FundingSDKAsset;
  asset?: string;
}

/** Selects an asset with its defaults, and settles once its methods can be shown. */
export function useInitializeAssetFundingSDKState() {
  const setState = useFundingSDKStateSetter();
  return useLatestCallback(async ({ mode, sdkAsset, asset }: Wish = {}) => {
    let chosen = sdkAsset;
    if (!chosen && asset) {
      const { sdkAssetsMap } = await setState({ mode }, { resolveWhen: hasAssetsOrFailed });
      chosen = sdkAssetsMap?.get(asset);
    }
    return chosen?.defaultSelections
      ? setState(chosen.defaultSelections, { resolveWhen: hasMethodsToShow })
      : setState(mode ? { mode } : {});
  });
}
