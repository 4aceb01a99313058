import { useAutoEarnStrategies } from '@frontend/earn-sdk';
import { usePercentIntervalFormatter } from '@frontend/formatting-core';

/** What auto-earn pays on an asset, such as "4% – 6%"; nothing while that is not known. */
export function useEarnApyPercent(asset: string | undefined, assetClass = 'currency') {
  const format = usePercentIntervalFormatter();
  const { strategies } = useAutoEarnStrategies();
  const range = strategies.find((strategy) => strategy.asset === asset)?.apr_estimate;
  if (!range || assetClass !== 'currency') return undefined;
  return format(Number(range.low) / 100, Number(range.high) / 100);
}
