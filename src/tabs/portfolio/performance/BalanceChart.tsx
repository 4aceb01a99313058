/*
 * Draws the balance over an interval as a line that can be scrubbed. The data comes from the same
 * hook that BalanceChange uses, and what the finger points at is written to the shared
 * balanceObservable$, from which other parts of the screen can follow it. If the history can't be
 * loaded, a message with a retry takes the place of the chart.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  AnimatedChartInteractions,
  type ChartSelectionReport,
  FailureMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { getBalanceReturn, getHistoricalAccountBalancesCacheKeys } from '@frontend/portfolio-sdk';
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useTranslation } from '../texts';
import type { BalanceSelection$ } from './balanceSelection';
import { getTellingChange } from './trend';
import { usePortfolioHistoricalBalancesChartData } from './usePortfolioHistoricalBalancesChartData';

/**
 * Shared by the chart and the error message, so the layout keeps its height when one replaces the
 * other.
 */
const HEIGHT = 200;
const LEAST_RANGE = 0.01;

interface BalanceChartProps {
  intervalKey: string;
  balanceObservable$: BalanceSelection$;
  quoteAsset: string;
}

function ChartError() {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  // The message holds no query of its own. Its retry invalidates the cached historical balances by
  // key, which makes the chart's hook load again.
  return (
    <FailureMessage
      body={t('PORTFOLIO.CHART.ERROR')}
      onRetry={() =>
        void invalidateOperations(queryClient, [getHistoricalAccountBalancesCacheKeys()])
      }
      style={styles.error}
    />
  );
}

export function BalanceChart({ intervalKey, balanceObservable$, quoteAsset }: BalanceChartProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const formatAmount = useAssetFormatter(quoteAsset, { isOwn: true });
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const history = usePortfolioHistoricalBalancesChartData(intervalKey);
  if (history.isError) return <ChartError />;

  // Until there is data, the chart gets an empty line and isLoading.
  const { chartData = [], balance = 0, isLoading } = history;
  // A moment of which nothing is known is no point of the line.
  const data = chartData.flatMap(({ time, value }) =>
    value === null ? [] : { x: time, y: value },
  );
  // Measured up to the present balance, not to the finger, so the line keeps its colour during
  // scrubbing while the text of BalanceChange follows the selection.
  const balanceReturn = history.history && getBalanceReturn(history.history, balance);
  // Without a return, undefined becomes NaN, and NaN < 0 is false: both an unknown change and a
  // change of zero take the positive colour.
  const isLoss = Number(getTellingChange(balanceReturn)) < 0;

  // Where no entry is reported, balance and time are set to undefined, which BalanceChange takes
  // as a sign to go back to the present balance.
  const select = ({ isActive, entryAtIndex }: ChartSelectionReport) =>
    balanceObservable$.set({
      isScrubbing: isActive,
      balance: entryAtIndex?.y,
      time: entryAtIndex?.x,
    });

  return (
    <AnimatedChartInteractions
      data={data}
      color={readColor('TYPE&ICONS', theme, isLoss ? 'negative' : 'positive')}
      isLoading={isLoading}
      onActive={select}
      accessibilityLabel={t('PORTFOLIO.CHART.LABEL')}
      formatEntry={({ x, y }) => `${formatAmount(y)}, ${formatTime({ unixTimestamp: x })}`}
    >
      <AnimatedChartInteractions.ScrubberChartV2
        height={HEIGHT}
        leastRange={LEAST_RANGE}
        animateChange
      />
      <AnimatedChartInteractions.Label
        timeStyle="long"
        yesterdayText={t('PORTFOLIO.CHART.YESTERDAY')}
      />
    </AnimatedChartInteractions>
  );
}

/**
 * ChartError above reads this when it renders, by which time the module has run to its end.
 */
const styles = StyleSheet.create({ error: { height: HEIGHT } });
