/*
 * Offers three pictures of the whole portfolio: a high, its present value, and its unrealized
 * return. Balances, percentages and chart points come ready formatted from the snapshot hooks, and
 * all three use the same portfolio message. A card loads until its snapshot and its message are
 * both there.
 */
import { getPerformanceIndicatorLabel } from '../../../markets/chart';
import { portfolioTexts } from '../../../tabs/portfolio';

import { usePortfolioAthSnapshot, usePortfolioPnlSnapshot } from '../data/usePortfolioSnapshots';
import { usePortfolioShareMessage } from '../links/useShareMessages';
import { useTranslation } from '../texts';
import { ShareCard, type ShareCardProps } from './ShareCard';

const { useTranslation: usePortfolioTranslation } = portfolioTexts;

export function PortfolioAthShareCard(card: ShareCardProps) {
  const { t } = useTranslation();
  const portfolioTexts = usePortfolioTranslation();
  const message = usePortfolioShareMessage();
  const { isLoading, ...snapshot } = usePortfolioAthSnapshot();
  // While loading, the snapshot has none of these fields. The defaults keep the props valid until
  // then, and the spinner hides them.
  const { balance = '', chartData, intervalKey = 'ALL', percentChange = '' } = snapshot;
  return (
    <ShareCard
      {...card}
      {...message}
      caption={getPerformanceIndicatorLabel(intervalKey, portfolioTexts.t)}
      change={{ text: percentChange, tone: 'positive' }}
      chartData={chartData}
      isLoading={isLoading || message.isLoading}
      shareType="portfolio-ath"
      title={t(intervalKey === 'ALL' ? 'SHARE.CARD.ATH' : 'SHARE.CARD.HIGH')}
      value={balance}
    />
  );
}

export function PortfolioValueShareCard(card: ShareCardProps) {
  const { t } = useTranslation();
  const message = usePortfolioShareMessage();
  // A finished snapshot has no `hasFailed`; the undefined that results counts as false in
  // `ShareCard`.
  const { isLoading, hasFailed, balance = '', chartData } = usePortfolioPnlSnapshot();
  return (
    <ShareCard
      {...card}
      {...message}
      chartData={chartData}
      hasFailed={hasFailed}
      isLoading={isLoading || message.isLoading}
      shareType="portfolio-value"
      title={t('SHARE.CARD.PORTFOLIO')}
      value={balance}
    />
  );
}

/**
 * The percentage is the main figure, and the amount goes beneath it as the caption.
 */
export function PortfolioUnrealizedReturnShareCard(card: ShareCardProps) {
  const { t } = useTranslation();
  const message = usePortfolioShareMessage();
  const { isLoading, hasFailed, ...snapshot } = usePortfolioPnlSnapshot();
  // The percentage is formatted without a sign, so the tone has to supply it: "4.2%" with a
  // negative tone is written "−4.2%". Only a positive tone colours the figure.
  const { upnl, upnlPercentage = '', priceChangeTone = 'neutral', chartData } = snapshot;
  return (
    <ShareCard
      {...card}
      {...message}
      caption={upnl}
      chartData={chartData}
      hasFailed={hasFailed}
      isLoading={isLoading || message.isLoading}
      shareType="portfolio-unrealized-return"
      title={t('SHARE.CARD.UNREALIZED_RETURN')}
      tone={priceChangeTone === 'positive' ? 'positive' : 'primary'}
      value={`${priceChangeTone === 'negative' ? '−' : ''}${upnlPercentage}`}
    />
  );
}
