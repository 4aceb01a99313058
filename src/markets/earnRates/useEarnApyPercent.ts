import { useTap } from '@frontend/app-core';
import { usePercentIntervalFormatter } from '@frontend/formatting-core';
import { assetEarnStrategyRange$ } from './earnObservables';

/** What auto-earn pays on an asset, such as "4% – 6%"; nothing while that is not known. */
export function useEarnApyPercent(asset: string | undefined, assetClass = 'currency') {
  const format = usePercentIntervalFormatter();
  const range = useTap(assetEarnStrategyRange$(`${asset}_${assetClass}`));
  return range && format(range.low / 100, range.high / 100);
}
