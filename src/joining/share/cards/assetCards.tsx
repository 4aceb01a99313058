/*
 * Turns an asset into one of three share cards: its price with the chart, the customer's return on
 * it, or its IPO. Each gathers its figure and its invite message through hooks and hands them to
 * `ShareCard`, which does the drawing. The return card is split in two, so that the part which
 * draws can also be given a figure from elsewhere. The `shareType` passed to the message hook
 * matches the one given to the card, so text and analytics speak of the same thing.
 */
import { usePercentFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { memo } from 'react';
import { useAssetPnlSnapshot } from '../../../markets/balances';
import { getPerformanceIndicatorLabel } from '../../../markets/chart';
import { changeTrend, TradeAssetIcon, useAssetName } from '../../../markets/markets';
import { portfolioTexts } from '../../../tabs/portfolio';
import { type PageAsset, usePageQuote } from '../../../trading/assetView';

import { useAssetChartData } from '../data/useAssetChartData';
import type { AssetShareType } from '../feature';
import {
  type ShareMessage,
  useAssetShareMessage,
  useIpoShareMessage,
} from '../links/useShareMessages';
import { useTranslation } from '../texts';
import { ShareCard, type ShareCardProps } from './ShareCard';

const { useTranslation: usePortfolioTranslation } = portfolioTexts;

export interface AssetShareCardProps extends ShareCardProps {
  asset: PageAsset;
  /**
   * Read by the IPO card only.
   */
  companyName?: string;
}

/**
 * A plain function called during render, so it must not use hooks.
 */
const iconOf = ({ asset, asset_class }: PageAsset) => (
  <TradeAssetIcon asset={asset} assetClass={asset_class} size="md" />
);

export function AssetChartShareCard({ asset, ...card }: AssetShareCardProps) {
  const portfolioTexts = usePortfolioTranslation();
  // The asset's own identifier stands in while no name is known.
  const name = useAssetName(asset) ?? asset.asset;
  const message = useAssetShareMessage({ asset, shareType: 'asset-chart' });
  // What remains in `chart` includes the interval really used, so the caption names the same span
  // as the line.
  const { currentPrice, changePercent, data, hasError, ...chart } = useAssetChartData({ asset });
  const formatPrice = usePriceFormatter(usePageQuote(asset.asset_class), {
    like: currentPrice,
    subclass: asset.subclass,
  });
  const formatPercent = usePercentFormatter({ sign: 'exceptZero', decimals: 'long' });
  // An error counts as a failure only while price or data is missing. If both are at hand, the
  // card stays up and can be shared despite the error.
  const isMissing = currentPrice === undefined || !data;
  return (
    <ShareCard
      {...card}
      {...message}
      caption={getPerformanceIndicatorLabel(chart.intervalKey, portfolioTexts.t)}
      change={
        changePercent === undefined
          ? undefined
          : { text: formatPercent(changePercent), tone: changeTrend(changePercent) }
      }
      chartData={data?.map(({ value }) => value)}
      hasFailed={hasError && isMissing}
      icon={iconOf(asset)}
      isLoading={isMissing || message.isLoading}
      shareType="asset-chart"
      title={name}
      value={formatPrice(currentPrice)}
    />
  );
}

/**
 * Everything shown comes from outside, the message and its loading state included, which pass
 * through `card` untouched.
 */
interface AssetPnlProps extends ShareCardProps, ShareMessage {
  asset: PageAsset;
  pnl: string;
  /**
   * Chooses the colour alone. A loss gets the primary tone, not a negative one, and any sign has
   * to be in `pnl` already.
   */
  isPositive: boolean;
  shareType: AssetShareType;
}

export function AssetPnlShareComponent({ asset, pnl, isPositive, ...card }: AssetPnlProps) {
  const { t } = useTranslation();
  const name = useAssetName(asset) ?? asset.asset;
  return (
    <ShareCard
      {...card}
      icon={iconOf(asset)}
      title={t('SHARE.CARD.PNL', { asset: name })}
      tone={isPositive ? 'positive' : 'primary'}
      value={pnl}
    />
  );
}

/** The figure stays as it was when the card was opened. */
export const AssetPnlShareCard = memo(function AssetPnlShareCard({
  asset,
  cardWidth,
  ref,
}: AssetShareCardProps) {
  // An empty `pnl` is treated as still loading, so a card without a figure can't be shared.
  const { pnl, isPositive } = useAssetPnlSnapshot(asset);
  const { shareMessage, isLoading } = useAssetShareMessage({ asset, shareType: 'asset-pnl' });
  return (
    <AssetPnlShareComponent
      asset={asset}
      cardWidth={cardWidth}
      isLoading={isLoading || pnl === ''}
      isPositive={isPositive}
      pnl={pnl}
      ref={ref}
      shareMessage={shareMessage}
      shareType="asset-pnl"
    />
  );
});

/**
 * There is no figure to show, so the company's name takes its place and is also what analytics
 * receive as the value. Without a name, both this and the message fall back to the asset's
 * identifier. The loading state comes from the message alone.
 */
export function IpoShareCard({ asset, companyName, ...card }: AssetShareCardProps) {
  const { t } = useTranslation();
  return (
    <ShareCard
      {...card}
      {...useIpoShareMessage({ asset, companyName })}
      caption={t('SHARE.CARD.IPO_BODY')}
      icon={iconOf(asset)}
      shareType="ipo-details"
      title={t('SHARE.CARD.IPO')}
      value={companyName ?? asset.asset}
    />
  );
}
