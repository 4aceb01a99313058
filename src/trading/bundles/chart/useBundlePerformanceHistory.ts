/*
 * Joins the steps behind a bundle's chart: the interval gives a start time, the start time and the
 * parts give price histories, and these give the line. The state of the queries is passed on
 * beside the points.
 */
import type { AssetChartIntervalKey } from '@frontend/asset-stats';
import { CHART_INTERVALS } from '@frontend/portfolio-sdk';
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useBundlePerformanceChartData } from './bundlePerformance';
import { useChartSince } from './useChartSince';
import { useGetMultipleAssetRatesHistory } from './useGetMultipleAssetRatesHistory';

/** What 100 would have become over one interval. */
export function useBundlePerformanceHistory({
  referenceBundle,
  intervalKey,
}: {
  referenceBundle: ReferenceBundle | undefined;
  intervalKey: AssetChartIntervalKey;
}) {
  const baseAssets = useMemo(
    () => (referenceBundle?.allocations ?? []).map(({ asset }) => asset),
    [referenceBundle],
  );
  // The hook runs for 'ALL' too, where it gives a day ago. That value is dropped below, so that
  // the history goes back to the beginning.
  const since = useChartSince(intervalKey);
  const histories = useGetMultipleAssetRatesHistory({
    baseAssets,
    since: intervalKey === 'ALL' ? undefined : since,
    selectedIntervalKey: intervalKey,
    interval: CHART_INTERVALS[intervalKey].options.interval,
  });
  const points = useBundlePerformanceChartData({
    assetHistories: histories.data,
    referenceBundle,
  });
  return { ...histories, points };
}
