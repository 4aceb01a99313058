/*
 * Reduces a bundle's performance history to the bare values of its line and the change across it.
 */
import type { AssetChartIntervalKey } from '@frontend/asset-stats';
import { getValueChange } from '@frontend/portfolio-sdk';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useBundlePerformanceHistory } from '../../../trading/bundles';

export function useBundleShareChartData(request: {
  referenceBundle: ReferenceBundle | undefined;
  intervalKey: AssetChartIntervalKey;
}) {
  const { points, isLoading } = useBundlePerformanceHistory(request);
  // For [100, 104, 110] the change is taken from 100 to 110. An empty history compares 0 with 0
  // and gives no `chartData`.
  const values = points?.map(({ value }) => value) ?? [];
  return {
    chartData: values.length > 0 ? values : undefined,
    percentChange: getValueChange(values.at(-1) ?? 0, values[0] ?? 0).percentChange,
    isLoading,
  };
}
