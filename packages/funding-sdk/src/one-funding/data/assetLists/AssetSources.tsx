/*
 * Gathers market caps, holdings and auto-earn assets once and shares them through a context. The
 * provider runs the queries, and readers get one combined result. Its state reflects the market
 * caps and the holdings, while auto-earn data simply appears when ready.
 */
import { useAutoEarnEligibility, useAutoEarnStrategies } from '@frontend/earn-sdk';
import { createStrictContext } from '@frontend/hooks';
import { usePortfolioDetailMap } from '@frontend/portfolio-sdk';
import { type ReactNode, useMemo } from 'react';
import { useAutoEarnAssetsOptimized } from '../fundingData/useAutoEarnAssetsOptimized';
import { useGetMarketCapMapWithLocalStorage } from '../fundingData/useGetMarketCapMapWithLocalStorage';
import { useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';
import { useQueryResultCombined } from '../queryGate/useQueryResultCombined';

/** What every asset is made from beside its methods. */
function useAssetSourcesEvaluation() {
  const enabled = useIsGateOpen();
  const getMarketCap = useGetMarketCapMapWithLocalStorage({ enabled });
  const portfolioDetail = usePortfolioDetailMap({ enabled });
  const earning = useAutoEarnAssetsOptimized({ enabled });
  // Of the strategies and the eligibility only the loading state is read, so a failure of either
  // doesn't hold `earning` back.
  const strategies = useAutoEarnStrategies({ enabled });
  const { query: switches } = useAutoEarnEligibility({ enabled });
  // Only a notice tells of it, so nothing else waits for it.
  const autoEarnAssets = strategies.isLoading || switches.isLoading ? undefined : earning;
  const marketCaps = getMarketCap.data;
  const holdings = portfolioDetail.data.portfolioDetailMap;
  // Keeps its identity until a source changes, since the memos that build the asset maps depend on
  // these values.
  const sources = useMemo(
    () => ({ marketCaps, holdings, autoEarnAssets }),
    [marketCaps, holdings, autoEarnAssets],
  );
  // Ranks are waited for, and done without where they fail.
  return useQueryResultCombined(
    {
      getMarketCap: getMarketCap.isError ? undefined : getMarketCap,
      portfolioDetail,
    },
    sources,
  );
}

/**
 * The type is inferred from the evaluation, so a source added there reaches the readers without a
 * second declaration.
 */
const [AssetSourcesContext, useAssetSources] =
  createStrictContext<ReturnType<typeof useAssetSourcesEvaluation>>('FundingSDKProvider');

export { useAssetSources };

/**
 * The evaluation runs here, once per provider, however many components read it.
 */
export const AssetSources = ({ children }: { children: ReactNode }) => (
  <AssetSourcesContext value={useAssetSourcesEvaluation()}>{children}</AssetSourcesContext>
);
