/*
 * Loads the portfolio and the lists it is judged by, filters the holdings down to what can be sold
 * and resolves those to full asset entries. The portfolio comes first, because its asset classes
 * decide which of the other lists are requested. The result merges the loading, error and retry
 * state of all these requests.
 */
import { data } from '@frontend/cts-core';
import { isAskedAnew } from '@frontend/hooks';
import {
  isAwaitingOffer,
  useAssetsWithData,
  useDisplayCurrency,
  useIsBundlesEnabled,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../../markets/markets';
import { filterSellableAssets } from './filterSellableAssets';

const { useGetPortfolioDetail } = data.getPortfolioDetail;
const { useGetPtlAssets } = data.getPtlAssets;
const { useGetPtlBundles } = data.getPtlBundles;

/** Empty until every list that the holdings must be judged by is there. */
export function useSellAssets() {
  const equities = useIsEquitiesEnabled();
  const isBundlesEnabled = useIsBundlesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  const portfolio = useGetPortfolioDetail({
    params: { query: { quote: { asset: useDisplayCurrency(), class: 'currency' } } },
    options: { trimAccountBalances: true },
  });
  const balances = portfolio.data;

  // False while there are no balances, so the two lists below are not requested before the
  // portfolio is there.
  const holds = (...classes: string[]) =>
    balances?.keys().some(({ asset_class }) => classes.includes(asset_class)) ?? false;
  const ptlAssets = useGetPtlAssets({ options: { enabled: holds('currency', 'tokenized_asset') } });
  const ptlBundles = useGetPtlBundles({
    options: { enabled: isBundlesEnabled && holds('bundle') },
  });
  // A disabled query has no data either and must not count: a customer holding only equities needs
  // neither list and would otherwise wait forever.
  const missing = [portfolio, ptlAssets, ptlBundles].filter(
    (query) => query.isEnabled && query.data === undefined,
  );

  const resolved = useAssetsWithData(
    balances && missing.length === 0
      ? filterSellableAssets({
          balances,
          // What is held can be sold, also while it can't be read what else is offered.
          isEquitiesEnabled: equities.enabled || isAwaitingOffer(equities),
          isBundlesEnabled,
          canTradeTokenizedEquities: tokenizedAssets.canTrade || tokenizedAssets.isLoading,
          ptlAssets: ptlAssets.data,
          ptlBundles: ptlBundles.data,
        })
      : [],
  );
  // A list without data counts as loading until it fails and as an error afterwards, so both flags
  // can be true when one request has failed and another is still running.
  return {
    ...resolved,
    balances,
    isAskedAnew: isAskedAnew(portfolio),
    isLoading: resolved.isLoading || missing.some(({ isError }) => !isError),
    isError: resolved.isError || missing.some(({ isError }) => isError),
    // Lists that already have data are not requested again.
    refetch: () => Promise.all([resolved, ...missing].map(({ refetch }) => refetch())),
  };
}
