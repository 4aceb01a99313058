/*
 * Fills a share card with a bundle's performance over the interval selected in the asset view. The
 * symbol leads to the asset, the asset's bundle data to the history, and the history to both the
 * line and the percentage shown as the figure. The invite message is fetched alongside, and the
 * card counts as loading until both are there.
 */
import { toAssetChartIntervalKey } from '@frontend/asset-stats';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { getPerformanceIndicatorLabel } from '../../../markets/chart';
import { changeTrend, useAssetWithData } from '../../../markets/markets';
import { portfolioTexts } from '../../../tabs/portfolio';
import { selectedIntervalKeySelector } from '../../../trading/assetView';

import { useBundleShareChartData } from '../data/useBundleShareChartData';
import { useBundleShareMessage } from '../links/useShareMessages';
import { useTranslation } from '../texts';
import { ShareCard, type ShareCardProps } from './ShareCard';

const { useTranslation: usePortfolioTranslation } = portfolioTexts;

export function BundleShareCard({
  bundleSymbol,
  ...card
}: ShareCardProps & { bundleSymbol: string }) {
  const { t } = useTranslation();
  const portfolioTexts = usePortfolioTranslation();
  const formatPercent = usePercentFormatter({ sign: 'exceptZero', decimals: 'long' });
  const intervalKey = toAssetChartIntervalKey(useSelector(selectedIntervalKeySelector));
  const { asset, isError } = useAssetWithData({ asset: bundleSymbol, asset_class: 'bundle' });
  // Until the asset has arrived, and if it turns out not to be a bundle, the history is requested
  // with undefined.
  const { chartData, percentChange, isLoading } = useBundleShareChartData({
    referenceBundle: asset?.kind === 'bundle' ? asset.data : undefined,
    intervalKey,
  });
  const message = useBundleShareMessage({ bundleSymbol });
  // Missing data alone means loading. It becomes a failure once the history has stopped loading
  // and either the asset query failed or an asset did arrive. Both flags are then true, and
  // `ShareCard` lets the failure win.
  const isMissing = !chartData;
  return (
    <ShareCard
      {...card}
      {...message}
      caption={getPerformanceIndicatorLabel(intervalKey, portfolioTexts.t)}
      chartData={chartData}
      hasFailed={isMissing && !isLoading && (isError || asset !== undefined)}
      isLoading={isMissing || message.isLoading}
      shareType="bundle"
      title={t('SHARE.CARD.BUNDLE', { bundleSymbol: bundleSymbol.toUpperCase() })}
      tone={changeTrend(percentChange) === 'positive' ? 'positive' : 'primary'}
      value={formatPercent(percentChange)}
    />
  );
}
