/*
 * Finds the name to show for an asset, from the asset itself, the app's list of coins, the equity
 * details or the bundles, depending on its kind. The hook for many assets gathers the tickers that
 * lack a name into one request, and the hook for one asset wraps it.
 */
import { useAssets } from '@frontend/formatting-core';
import {
  type AssetLike,
  hasAllEquitiesData,
  isBundle,
  isUnifiedAssetClass,
  normalizeEquityData,
  underlyingAsset,
} from '@frontend/trade-foundation';
import { assetNameForAsset, getAssetName, translateCurrency } from './assetNames';
import { useGetCmsBundles } from './cms';
import { useEquityDetails } from './equities/equitiesQueries';
import { useTranslation } from './texts';

interface NameOptions {
  length?: 'default' | 'short' | 'long';
}

/**
 * Assets without a class are taken for currencies.
 */
const tickerOf = ({ asset, asset_class = 'currency' }: AssetLike) =>
  underlyingAsset({ asset, asset_class });

export const isListedName = (asset: AssetLike) =>
  !hasAllEquitiesData(asset) && !isBundle(asset) && !isUnifiedAssetClass(asset.asset_class);

/**
 * Returns a function, so that the hooks run once however many names are looked up.
 */
function useListedNames() {
  const { t, language } = useTranslation();
  const { assets } = useAssets();
  return ({ asset }: AssetLike) => {
    const name = translateCurrency({ asset, name: assets[asset]?.name }, language);
    return assetNameForAsset({ asset, name }, t);
  };
}

/** Of a coin or a currency: the app knows them all, so that each row of a list asks for nothing. */
export const useListedName = (asset: AssetLike): string => useListedNames()(asset);

/** Asks only for the names that the assets do not bring; a name is missing while it is on its way. */
export function useAssetNames<Asset extends AssetLike>(
  assets: readonly Asset[],
  { length }: NameOptions = {},
): Map<Asset, string | undefined> {
  const listedNameOf = useListedNames();
  const equities = useEquityDetails(
    assets
      .filter((asset) => isUnifiedAssetClass(asset.asset_class) && !hasAllEquitiesData(asset))
      .map(tickerOf),
  );
  const bundles = useGetCmsBundles({ enabled: assets.some(isBundle) });

  function nameOf(asset: AssetLike): string | undefined {
    const code = asset.asset;
    // Comes before the checks of the class: an asset that brings its own data needs no request,
    // and none was made for it.
    if (hasAllEquitiesData(asset)) return getAssetName(asset, { length });
    if (isBundle(asset)) {
      const name = bundles.data?.find(({ symbol }) => symbol === code)?.name;
      // The code stands in only once loading has ended, also after a failure, so it doesn't flash
      // up before the name.
      return name ?? (bundles.isLoading ? undefined : code);
    }
    if (isUnifiedAssetClass(asset.asset_class)) {
      const equity = equities.data?.find(({ symbol }) => symbol === tickerOf(asset));
      if (equity) return getAssetName(normalizeEquityData(equity), { length });
      // Placeholder data belongs to the former tickers, so a share missing from it may still be on
      // its way.
      return equities.isLoading || equities.isPlaceholderData ? undefined : code;
    }
    return listedNameOf(asset);
  }

  // Keyed by the object, not by its code: look names up with the same objects that were passed in.
  return new Map(assets.map((asset) => [asset, nameOf(asset)]));
}

export function useAssetName(
  asset: AssetLike | null | undefined,
  options?: NameOptions,
): string | undefined {
  // Hooks can't be skipped, so a missing asset becomes an empty list.
  const names = useAssetNames(asset ? [asset] : [], options);
  return asset ? names.get(asset) : undefined;
}
