import { useStableResults } from '@frontend/hooks';
import { getAssetKey } from '@frontend/trading-utils';
import { usePortfolioHoldings } from '../../../markets/balances';
import { assetNameForAsset, getAssetName, useAssetsWithData } from '../../../markets/markets';

import { toSections } from './listItems';

/** The holdings with their names, by section; no sections while they are not known. */
export function usePortfolioCategoryAssetBalances() {
  const { holdings, ...state } = usePortfolioHoldings();
  const references = holdings?.map(({ asset }) => asset) ?? [];
  const { assets } = useAssetsWithData(references);
  const listed = new Map(assets.map((entry) => [getAssetKey(entry), getAssetName(entry)]));
  // Looked up with each render, they are seldom others, and the rows then stay as they are.
  const names = useStableResults(
    // A holding never waits for its name: until that is there, it goes by its code.
    references.map((asset) => listed.get(getAssetKey(asset)) ?? assetNameForAsset(asset)),
  );
  return { ...state, sections: holdings && toSections(holdings, names) };
}
