import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import { usePortfolioHoldings } from '../../../markets/balances';
import { assetNameForAsset, getAssetName, useAssetsWithData } from '../../../markets/markets';

import { toSections } from './listItems';

/** The holdings with their names, by section; no sections while they are not known. */
export function usePortfolioCategoryAssetBalances() {
  const { holdings, ...state } = usePortfolioHoldings();
  const { assets } = useAssetsWithData(holdings?.map(({ asset }) => asset) ?? []);
  const names = new Map(assets.map((entry) => [getAssetKey(entry), getAssetName(entry)]));
  // A holding never waits for its name: until that is there, it goes by its code.
  const nameOf = (asset: AssetReference) =>
    names.get(getAssetKey(asset)) ?? assetNameForAsset(asset);
  return { ...state, sections: holdings && toSections(holdings, nameOf) };
}
