/*
 * Reads the price chart model for one interval and returns it under the names the share cards use.
 * The interval goes back to the caller along with the data, so that a caption can be matched to
 * the line.
 */
import { type AssetChartIntervalKey, toAssetChartIntervalKey } from '@frontend/asset-stats';
import { useSelector } from 'react-redux';
import {
  type PageAsset,
  selectedIntervalKeySelector,
  useCryptoMarketPriceChartModel,
} from '../../../trading/assetView';

/** The price and its course, over the interval that the asset's page shows unless another is given. */
export function useAssetChartData({
  asset,
  intervalKey,
}: {
  asset: PageAsset;
  intervalKey?: AssetChartIntervalKey;
}) {
  const selected = useSelector(selectedIntervalKeySelector);
  // Given or selected, the key passes through the same conversion before it is used.
  const shown = toAssetChartIntervalKey(intervalKey ?? selected);
  const { chartData, chartStatus, chartValues } = useCryptoMarketPriceChartModel({
    asset,
    intervalKey: shown,
  });
  return {
    intervalKey: shown,
    changeAmount: chartValues.changeAmount,
    changePercent: chartValues.percentChanges,
    currentPrice: chartValues.price,
    data: chartData,
    hasError: chartStatus.hasError,
    isLoading: chartStatus.dataLoading,
  };
}
