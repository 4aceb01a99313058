/*
 * Turns the map of funding assets into sorted rows that carry the user's holdings, and splits such
 * rows into fiat, crypto and tokenized groups. Rows need both the asset map and the portfolio, and
 * the loading flag covers the funding queries as well as the portfolio. Grouping keeps the order
 * of the rows it is given. A separate hook tells whether equities may be traded.
 */
import { usePortfolioDetailMap } from '@frontend/portfolio-sdk';
import { isTokenizedAssetClass } from '@frontend/trade-foundation';
import { useLifecyclePreferences } from '@frontend/user-preferences';
import { useMemo } from 'react';
import { useFundingSDKAssetsMap, useFundingSDKPrivateStore } from '../../context';
import { type AssetListRow, sortFnForAssetSearchList } from './assetListOrder';

export function useAssetListAssets(filter?: 'crypto' | 'fiat') {
  const sdkAssetsMap = useFundingSDKAssetsMap();
  const areAssetsLoading = useFundingSDKPrivateStore(({ sdkQueries: { isLoading } }) =>
    // The other three wait for the first two.
    ['readSettings', 'getUserLifecycle', 'methods', 'assetInfoMap', 'getMarketCap'].some(
      (name) => isLoading[name],
    ),
  );
  const portfolio = usePortfolioDetailMap();
  const { portfolioDetailMap, portfolioDetailMapQuote } = portfolio.data;

  const assetsSorted = useMemo(() => {
    // Undefined says that the rows aren't known yet, as opposed to an empty list.
    if (!sdkAssetsMap || !portfolioDetailMap) return undefined;
    // The comparison names the kind to drop: 'fiat' removes what isn't fiat, and a missing filter
    // equals neither word, so both kinds stay.
    return [...sdkAssetsMap.values()]
      .filter(({ isFiat }) => filter !== (isFiat ? 'crypto' : 'fiat'))
      .map((sdkAsset): AssetListRow => {
        // An asset missing from the portfolio still gets a row, with its amounts undefined rather
        // than zero.
        const held = portfolioDetailMap[sdkAsset.asset];
        return {
          sdkAsset,
          portfolioDetail: {
            balance: held?.cash_balance,
            value: held?.cash_value,
            available: held?.avail_trade ?? held?.cash_balance,
          },
        };
      })
      .sort(sortFnForAssetSearchList);
  }, [sdkAssetsMap, portfolioDetailMap, filter]);

  return {
    data: { assetsSorted, quoteCurrency: portfolioDetailMapQuote },
    isLoading: areAssetsLoading || portfolio.isLoading,
  };
}

export function useCategorizedAssets(rows: AssetListRow[] | undefined) {
  return useMemo(() => {
    const allAssets = rows ?? [];
    const others = allAssets.filter(({ sdkAsset }) => !sdkAsset.isFiat);
    return {
      fiatAssets: allAssets.filter(({ sdkAsset }) => sdkAsset.isFiat),
      cryptoAssets: others.filter(({ sdkAsset }) => !isTokenizedAssetClass(sdkAsset.assetClass)),
      tokenizedAssets: others.filter(({ sdkAsset }) => isTokenizedAssetClass(sdkAsset.assetClass)),
      allAssets,
    };
  }, [rows]);
}

export function useCanTradeEquities() {
  const { data, isLoading, isError } = useLifecyclePreferences();
  // After a failed query the answer is no, even if earlier data that said yes is still at hand.
  return { canTradeEquities: !isError && Boolean(data?.can_trade_equities), isLoading, isError };
}
