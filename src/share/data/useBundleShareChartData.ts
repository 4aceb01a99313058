import type { AssetChartIntervalKey } from '@frontend/asset-stats';
import { CHART_INTERVALS, getValueChange } from '@frontend/portfolio-sdk';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useBundlePerformanceChartData } from '../../bundles/chart/bundlePerformance';
import { useChartSince } from '../../bundles/chart/useChartSince';
import { useGetMultipleAssetRatesHistory } from '../../bundles/chart/useGetMultipleAssetRatesHistory';

export function useBundleShareChartData({
  referenceBundle,
  intervalKey,
}: {
  referenceBundle: ReferenceBundle | undefined;
  intervalKey: AssetChartIntervalKey;
}) {
  const baseAssets = useMemo(
    () =>
      (referenceBundle?.allocations ?? []).map(({ asset: { asset, asset_class, subclass } }) => ({
        asset,
        asset_class,
        subclass: typeof subclass === 'string' ? subclass : undefined,
      })),
    [referenceBundle],
  );
  const since = useChartSince(intervalKey);
  const histories = useGetMultipleAssetRatesHistory({
    baseAssets,
    since: intervalKey === 'ALL' ? undefined : since,
    selectedIntervalKey: intervalKey,
    interval: CHART_INTERVALS[intervalKey].options.interval,
  });
  const series = useBundlePerformanceChartData({ assetHistories: histories.data, referenceBundle });
  const values = series?.map(({ value }) => value) ?? [];
  return {
    chartData: values.length > 0 ? values : undefined,
    percentChange: getValueChange(values.at(-1) ?? 0, values[0] ?? 0).percentChange,
    isLoading: histories.isLoading,
  };
}
