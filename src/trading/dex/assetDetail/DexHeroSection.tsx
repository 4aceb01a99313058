/*
 * Shows a token's current price with its chart, and below it the range between lowest and highest.
 * The chart controller holds the selected interval, which decides the history that is fetched;
 * from that history come both the chart's points and the range. The live price comes separately
 * from useDexAssetPrice and is combined with the history for the figures.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDexTokenPriceHistory } from '@frontend/dex-trading';
import {
  BaseAssetRangeBar,
  getChartValues,
  MarketPriceChartPanel,
  useAssetViewChartController,
  useRangeFormatter,
} from '../../assetView';

import { useTranslation } from '../texts';
import { getRangeFromChartData, toScrubberChartData } from './priceHistory';
import { type DexAssetQuery, useDexAssetPrice } from './useDexAssetPrice';

/** The token's price, how it has moved, and between which prices. */
export function DexHeroSection({ tokenId, quoteAsset, enabled }: DexAssetQuery) {
  const { t } = useTranslation();
  const price = useDexAssetPrice({ tokenId, quoteAsset, enabled });
  const asset = { asset: price.symbol, asset_class: 'onchain' };
  const controller = useAssetViewChartController({
    assetName: asset.asset,
    assetClass: asset.asset_class,
  });
  const { intervalKey } = controller;
  // Choosing another interval changes this key and so brings another history, which moves the
  // chart and the range bar together.
  const history = useDexTokenPriceHistory(tokenId, intervalKey, { quoteAsset, enabled });
  // Offline it waits without "loading", and is not without a history.
  const isLoading = enabled && history.isPending;
  // Stays undefined until there is an answer, so the chart can tell that from a history without
  // points.
  const chartData = history.data && toScrubberChartData(history.data.points);
  const current = price.currentPrice ?? undefined;
  const change = price.change24hPct ?? undefined;
  // Per cent becomes a fraction, so 5 turns into 0.05, while 0 and undefined pass through
  // unchanged. The change spans 24 hours, and getChartValues is told below whether the chart
  // covers that same interval.
  const live = { price: current, change: change && change / 100 };
  // The range is worked out even without history or price, from an empty list and 0, so the bar
  // has numbers to work with while it loads.
  const range = getRangeFromChartData(chartData ?? [], current ?? 0);
  const formatRange = useRangeFormatter(quoteAsset, range.close);
  return (
    <Layout gap={4} testID="DexHero">
      <MarketPriceChartPanel
        asset={asset}
        assetClass={asset.asset_class}
        controller={{ ...controller, quoteAsset }}
        model={{
          chartData,
          chartStatus: { dataLoading: isLoading, hasError: history.isError },
          chartValues: getChartValues(chartData, live, intervalKey === '24H'),
          refetch: history.refetch,
        }}
      />
      <Layout gap={3} spacingHorizontal={5}>
        <Text tone="neutral" type="body2">
          {t('DEX.ASSET_DETAIL.RANGE')}
        </Text>
        <BaseAssetRangeBar
          {...range}
          formattedHigh={formatRange(range.high)}
          formattedLow={formatRange(range.low)}
          isLoading={isLoading}
        />
      </Layout>
    </Layout>
  );
}
