/*
 * Loads the asset list and gives it as a map by asset name, with `isFiat` and a definite number of
 * funding decimals added to each record. The map is built once per answer and shared by all
 * components that read it. A failed refresh isn't reported as long as there is data.
 */
import { useQueryResultOptimized } from '@frontend/hooks';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { preferred_asset_name } from '../../../core/constants';
import type { FundingAssetInfoMap } from '../../../core/types';
import { useGateValue } from '../../../core/utils';
import { useGetAssetInfo } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import type { DataOptions } from '../queryGate/useIsFundingQueriesEnabled';

/** Where the backend doesn't tell an asset's own. */
const CENTS = 2;
const USUAL_DECIMALS = 8;

export const getAssetInfoMap = (assets: readonly AssetInfo[]): FundingAssetInfoMap =>
  new Map(
    assets.map((info) => {
      const isFiat = info.subclass === 'fiat';
      const usual = isFiat ? CENTS : USUAL_DECIMALS;
      // With `??` a stated 0 counts. An asset with no `funding_decimals` but `decimals` of 5 gets
      // 5; with neither, fiat gets 2 and others 8.
      const fundingDecimals = info.funding_decimals ?? info.decimals ?? usual;
      return [info.asset, { ...info, isFiat, fundingDecimals }];
    }),
  );

/** All readers of one answer share one map. */
const assetInfoMaps = new WeakMap<readonly AssetInfo[], FundingAssetInfoMap>();

/**
 * Keyed by the array itself, weakly, so a map can go once its answer is no longer held.
 */
function getSharedAssetInfoMap(assets: readonly AssetInfo[]) {
  const map = assetInfoMaps.get(assets) ?? getAssetInfoMap(assets);
  assetInfoMaps.set(assets, map);
  return map;
}

export function useAssetInfoMap({ enabled = true }: DataOptions = {}) {
  const { value: include_tokenized_assets } = useGateValue(
    'funding_enable_one_funding_tokenized_assets',
  );
  const result = useGetAssetInfo({
    params: { query: { preferred_asset_name, include_tokenized_assets }, options: requestOptions },
    options: { enabled },
  });
  // The device's own list does where a newer one can't be had.
  const known = result.data ? { ...result, isError: false, isSuccess: true, error: null } : result;
  return useQueryResultOptimized(known, result.data && getSharedAssetInfoMap(result.data));
}
