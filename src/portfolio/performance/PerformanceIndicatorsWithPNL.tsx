/*
 * Places two figures side by side: the change in balance over the interval and the unrealised
 * return. While a finger is on the chart only the change remains, without its interval label,
 * because it then runs up to the chosen moment. The parent passes the same observable to the
 * chart, which writes the selection that is read here.
 */
import { useTap } from '@frontend/app-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { portfolioChartSelectedIntervalKeySelector } from '@frontend/portfolio-sdk';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { BalanceChange, type BalanceRange } from './BalanceChange';
import type { BalanceSelection$ } from './balanceSelection';
import { getPerformanceIndicatorLabel } from './labels';
import type { OverallPnl } from './overallPnl';
import { PnLIndicator } from './PnLIndicator';

interface PerformanceIndicatorsProps {
  balanceObservable$: BalanceSelection$;
  range: BalanceRange;
  pnl: OverallPnl;
  /**
   * Hidden unless the caller says otherwise, so leaving it out cannot reveal an amount.
   */
  balancesHidden?: boolean;
  /** The one chosen for the portfolio's chart unless given. */
  intervalKey?: string;
  isLoading?: boolean;
  quoteAsset: string;
}

/** How the balance changed over the chart's interval, and what the holdings have brought in. */
export function PerformanceIndicatorsWithPNL({
  balanceObservable$,
  range,
  pnl,
  balancesHidden = true,
  intervalKey,
  isLoading = false,
  quoteAsset,
}: PerformanceIndicatorsProps) {
  const { t } = useTranslation();
  const portfolioIntervalKey = useSelector(portfolioChartSelectedIntervalKeySelector);
  // Follows only the flag; the moving balance is left to BalanceChange, which observes it by
  // itself.
  const isScrubbing = useTap(balanceObservable$.isScrubbing);
  // An empty key also falls back to the stored interval, hence || instead of ??. An interval that
  // is not known gives an empty label.
  const performanceIndicator = isScrubbing
    ? ''
    : getPerformanceIndicatorLabel(intervalKey || portfolioIntervalKey, t);
  const shared = { balancesHidden, isLoading, quoteAsset };

  return (
    <Layout horizontal gap={5}>
      <Layout gap={1}>
        <Text type="body3" tone="neutral">
          {t('PORTFOLIO.BALANCE_CHANGE', { performanceIndicator })}
        </Text>
        <BalanceChange {...shared} balanceObservable$={balanceObservable$} range={range} />
      </Layout>
      {!isScrubbing && (
        <Layout gap={1}>
          <Text type="body3" tone="neutral">
            {t('PORTFOLIO.UNREALIZED_RETURN')}
          </Text>
          <PnLIndicator {...shared} pnl={pnl} />
        </Layout>
      )}
    </Layout>
  );
}
