import type { BalanceMethod } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import { asCurrency } from '../form/trade';

const CATEGORIES = ['fiat', 'stable_coin', 'crypto'];

interface Sources {
  /** By the route. */
  named: AssetReference | undefined;
  persisted: { loaded: boolean; asset: AssetReference | undefined };
  /** Missing where they couldn't be loaded. */
  balances:
    | ReadonlyMap<string, Pick<BalanceMethod, 'code' | 'assetClass' | 'category'>>
    | undefined;
  canConvert: boolean;
  fallbackCurrency: string;
}

/** What a conversion gives away when it opens. Nothing while the last pair is still being read. */
export function chooseSpendAsset(sources: Sources): AssetReference | undefined {
  const { named, persisted, balances, canConvert } = sources;
  const isUsable = (asset: AssetReference | undefined) =>
    asset !== undefined &&
    (!balances || balances.get(asset.asset)?.assetClass === asset.asset_class) &&
    (canConvert || asset.asset_class !== 'tokenized_asset');

  if (isUsable(named)) return named;
  if (!persisted.loaded) return undefined;
  if (isUsable(persisted.asset)) return persisted.asset;
  const held = [...(balances?.values() ?? [])].find(
    ({ category }) =>
      CATEGORIES.includes(category) || (canConvert && category === 'tokenized_asset'),
  );
  return held
    ? { asset: held.code, asset_class: held.assetClass }
    : asCurrency(sources.fallbackCurrency);
}
