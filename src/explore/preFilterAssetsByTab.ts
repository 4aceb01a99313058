import type { AssetTab } from '@frontend/explore-content';
import type { AssetReference } from '@frontend/trading-utils';

const CLASS_OF_TAB: Partial<Record<AssetTab, string>> = {
  crypto: 'currency',
  forex: 'currency',
  bundle: 'bundle',
  tokenized_assets: 'tokenized_asset',
  stock: 'equity',
  etf: 'equity',
};

/** By the class alone, which is all that a reference tells before it is resolved. */
export const preFilterAssetsByTab = <Asset extends AssetReference>(
  assets: readonly Asset[],
  tab: AssetTab,
): Asset[] =>
  assets.filter(({ asset_class }) => asset_class === (CLASS_OF_TAB[tab] ?? asset_class));
