/*
 * Shows the total, its change over the chosen interval, the chart and the control for that
 * interval. The interval comes from the store and decides which history is loaded; the history
 * feeds both the chart and the start value of the change. A selection shared by the chart and the
 * figures lets the total follow the finger.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { portfolioChartSelectedIntervalKeySelector } from '@frontend/portfolio-sdk';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { HeroBalance } from './balances/HeroBalance';
import { getExchangePnl, type Holding } from './balances/holdings';
import { useIsDexPortfolioDegraded } from './onChain/useDexPortfolio';
import { BalanceChart } from './performance/BalanceChart';
import { createBalanceSelection$ } from './performance/balanceSelection';
import { IntervalControl } from './performance/IntervalControl';
import { PerformanceIndicatorsWithPNL } from './performance/PerformanceIndicatorsWithPNL';
import { useBalanceHistory } from './performance/useBalanceHistory';
import { usePortfolioOverallPnl } from './performance/usePortfolioOverallPnl';

interface PortfolioSummaryProps {
  /** Nothing while it is not known. */
  balance: string | undefined;
  /**
   * Used only for the profit or loss; the total comes in ready-made as `balance`.
   */
  holdings: readonly Holding[];
  quoteAsset: string;
  balancesHidden: boolean;
}

/** What the portfolio is worth, how that changed, and the chart that shows it. */
export function PortfolioSummary({
  balance,
  holdings,
  quoteAsset,
  balancesHidden,
}: PortfolioSummaryProps) {
  const { t } = useTranslation();
  // `useState` calls the creator on the first render alone, so one selection lasts as long as the
  // component. A new one on each render would lose the point being touched.
  const [selection$] = useState(createBalanceSelection$);
  const intervalKey = useSelector(portfolioChartSelectedIntervalKeySelector);
  const history = useBalanceHistory({ intervalKey, balance, quote: quoteAsset });
  // Holdings without a known cost are left out of `exchange`, which is undefined when none has
  // one.
  const pnl = usePortfolioOverallPnl({
    exchange: getExchangePnl(holdings),
    isDexPortfolioDegraded: useIsDexPortfolioDegraded(),
  });
  const shared = { balanceObservable$: selection$, balancesHidden, quoteAsset };

  // The indicators wait for both the balance and the history, the chart for the history only. An
  // unknown balance stays undefined in `range`, because `Number(undefined)` would give NaN.
  return (
    <>
      <Layout spacingHorizontal={5} gap={2}>
        <Text type="body2" tone="neutral">
          {t('PORTFOLIO.TOTAL_VALUE')}
        </Text>
        <HeroBalance {...shared} balance={balance} />
        <PerformanceIndicatorsWithPNL
          {...shared}
          pnl={pnl}
          range={{
            current: balance === undefined ? undefined : Number(balance),
            start: history.data?.firstNonZeroDataPoint?.value ?? undefined,
          }}
          isLoading={balance === undefined || !history.data}
        />
      </Layout>
      <BalanceChart
        {...shared}
        points={history.data?.chartData ?? []}
        isLoading={history.isLoading}
      />
      <IntervalControl intervalKey={intervalKey} />
    </>
  );
}
