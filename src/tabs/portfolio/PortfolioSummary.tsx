/*
 * Draws the top of the portfolio: the total value, its performance and the chart with its interval
 * buttons. One balance selection is created here and handed to the figures and the chart alike, so
 * that they follow the same point. Customers without a chart get a static picture instead, and the
 * performance figures go with it.
 */
import { ErrorBoundary, Layout } from '@frontend/design-system-ui-kit-mobile';
import { portfolioChartSelectedIntervalKeySelector } from '@frontend/portfolio-sdk';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { HeroBalance } from './balances/HeroBalance';
import { TotalValueHeading } from './banners/TotalValueHeading';
import { BalanceChart } from './performance/BalanceChart';
import { useBalanceSelection$ } from './performance/balanceSelection';
import { ChartStaticEmpty } from './performance/ChartStaticEmpty';
import { IntervalControl } from './performance/IntervalControl';
import { PerformanceIndicatorsWithPNL } from './performance/PerformanceIndicatorsWithPNL';
import { useShowChartPlaceholder } from './performance/useShowChartPlaceholder';
import { useFTUEInfo } from './useFTUEInfo';

interface PortfolioSummaryProps {
  quoteAsset: string;
  balancesHidden: boolean;
}

/**
 * The last known answer, kept so that the layout does not jump from chart to picture at the next
 * start.
 */
const hasChart$ = defineLastAnswer('has_portfolio_chart', [true, false]);

/** What the portfolio is worth, how that changed, and the chart that shows it. */
export function PortfolioSummary({ quoteAsset, balancesHidden }: PortfolioSummaryProps) {
  const balanceObservable$ = useBalanceSelection$();
  const intervalKey = useSelector(portfolioChartSelectedIntervalKeySelector);
  // The figures count as loading only while there is no balance either, so a known balance keeps
  // them visible during a reload.
  const { isLoading, hasBalance } = useFTUEInfo();
  // While loading, the placeholder hook has no final say, so undefined is passed and the
  // remembered answer is used. If that was false, the static picture shows from the start.
  const hasChart = !useShowChartPlaceholder();
  // The first time, the chart's own skeleton holds the room that nearly every customer will need.
  const hasPerformance = useLastAnswer(hasChart$, isLoading ? undefined : hasChart) ?? true;
  const shared = { balanceObservable$, quoteAsset };

  // A chart that crashed on one interval is tried again when another is chosen. The interval
  // buttons stand outside its boundary, so they are still there to choose with.
  return (
    <>
      <Layout spacingBottom={2} spacingHorizontal={5}>
        <TotalValueHeading />
        <HeroBalance {...shared} balancesHidden={balancesHidden} />
        {hasPerformance && (
          <ErrorBoundary name="Performance" fallback={null}>
            <PerformanceIndicatorsWithPNL
              {...shared}
              balancesHidden={balancesHidden}
              isLoading={isLoading && !hasBalance}
            />
          </ErrorBoundary>
        )}
      </Layout>
      {hasPerformance ? (
        <>
          <ErrorBoundary name="Balance chart" resetKey={intervalKey}>
            <BalanceChart {...shared} intervalKey={intervalKey} />
          </ErrorBoundary>
          <IntervalControl intervalKey={intervalKey} />
        </>
      ) : (
        <ChartStaticEmpty />
      )}
    </>
  );
}
