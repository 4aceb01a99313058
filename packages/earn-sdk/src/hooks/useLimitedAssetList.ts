import { usePortfolioDetail } from '@frontend/portfolio-sdk';
import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { compareAPR } from '../formatting/amounts';
import type { RewardTypes } from '../model/records';
import { useGetAssetInfoList } from '../queries/singleAsset/assetInfoAndRate';
import { useAutoEarnStrategies } from '../views/useEarnStrategies';

export interface AutoEarnAsset {
  asset: string;
  assetClass: string;
  strategy: EarnStrategy;
  /** In the portfolio's currency. */
  quoteAvailableBalance: number;
}

/** The assets that can earn by themselves in one way, and how many a short list of them leaves out. */
export function useLimitedAssetList({
  rewardType,
  initialCount = 4,
  shouldConsiderUserBalance = false,
}: {
  rewardType: RewardTypes;
  initialCount?: number;
  /** Puts what the customer holds first. */
  shouldConsiderUserBalance?: boolean;
}) {
  const { strategies, isLoading } = useAutoEarnStrategies();
  const { data: infos } = useGetAssetInfoList();
  const { data: portfolio } = usePortfolioDetail({
    options: { enabled: shouldConsiderUserBalance },
  });
  const assets = strategies
    .filter(({ yield_source }) => yield_source.type === rewardType)
    .map((strategy): AutoEarnAsset => {
      const { asset } = strategy;
      const held = shouldConsiderUserBalance
        ? portfolio?.assets.find(
            (each) => each.asset === asset && (each.class ?? 'currency') === 'currency',
          )
        : undefined;
      return {
        asset,
        assetClass: infos?.find((info) => info.asset === asset)?.asset_class ?? 'currency',
        strategy,
        quoteAvailableBalance: Number(held?.avail_trade_value ?? 0),
      };
    })
    .toSorted(
      (one, other) =>
        other.quoteAvailableBalance - one.quoteAvailableBalance ||
        compareAPR(one.strategy, other.strategy),
    );
  return {
    sortedAssets: assets,
    remainingAssetCount: Math.max(0, assets.length - initialCount),
    isLoading,
  };
}
