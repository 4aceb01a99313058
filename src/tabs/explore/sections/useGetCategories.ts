/*
 * Chooses the query for a tab's categories: sectors for stocks, otherwise themes.
 */
import {
  type AssetTab,
  useGetCryptoCategories,
  useGetEquityCategories,
} from '@frontend/explore-content';
import { useCmsConfig, useDisplayCurrency } from '../../../markets/markets';

/** The themes of the coins, or the sectors of the stocks. */
export function useGetCategories(assetTab: AssetTab, enabled = true) {
  const config = useCmsConfig();
  const isOfStocks = assetTab === 'stock' && enabled;
  // Both hooks are called on each render, as hooks must be; their `enabled` flags, and not a
  // condition around them, decide which one is active.
  const sectors = useGetEquityCategories({ ...config, enabled: isOfStocks });
  const themes = useGetCryptoCategories({
    ...config,
    displayAsset: useDisplayCurrency(),
    enabled: assetTab === 'crypto',
  });
  return isOfStocks ? sectors : themes;
}
