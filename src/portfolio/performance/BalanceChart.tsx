/*
 * Draws the portfolio's value over time and reports the point under the finger. The selection goes
 * into the observable that the caller passes in, where BalanceChange and the performance
 * indicators read it, so the chart needs no callback to them. The colour of the line follows the
 * difference between its first and last known values.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  AnimatedChartInteractions,
  type ChartEntry,
  type ChartSelectionReport,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { HistoricalBalanceDataPoint } from '@frontend/portfolio-sdk';
import { useTranslation } from 'react-i18next';
import type { BalanceSelection$ } from './balanceSelection';
import { getValueChangeTone } from './trend';

const HEIGHT = 200;

/** A moment of which nothing is known is no point of the line. */
export const toChartEntries = (points: readonly HistoricalBalanceDataPoint[]): ChartEntry[] =>
  points.flatMap(({ time, value }) => (value === null ? [] : [{ x: time, y: value }]));

interface BalanceChartProps {
  points: readonly HistoricalBalanceDataPoint[];
  balanceObservable$: BalanceSelection$;
  balancesHidden: boolean;
  isLoading: boolean;
  quoteAsset: string;
}

export function BalanceChart({
  points,
  balanceObservable$,
  balancesHidden,
  isLoading,
  quoteAsset,
}: BalanceChartProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  const formatAmount = useAssetFormatter(quoteAsset);
  const data = toChartEntries(points);
  // Taken from the filtered entries, so unknown moments at either end do not count. With values of
  // unknown, 100, 120 the change is 20; without entries it is zero.
  const change = (data.at(-1)?.y ?? 0) - (data[0]?.y ?? 0);
  const tone = getValueChangeTone(change);

  // A report without an entry clears the balance, upon which BalanceChange returns to the current
  // one. Both fields are set at once to keep them in step.
  const select = ({ isActive, entryAtIndex }: ChartSelectionReport) =>
    balanceObservable$.set({ isScrubbing: isActive, balance: entryAtIndex?.y });

  // Only a fall gets the negative colour; a flat or empty line is neutral in tone and drawn as
  // positive. The formatter is passed only to obscure values while balances are hidden.
  return (
    <AnimatedChartInteractions
      data={data}
      color={readColor('TYPE&ICONS', theme, tone === 'negative' ? 'negative' : 'positive')}
      isLoading={isLoading}
      onActive={select}
      formatEntry={balancesHidden ? ({ y }) => formatAmount.obscure(y) : undefined}
    >
      <AnimatedChartInteractions.ScrubberChartV2 height={HEIGHT} animateChange />
      <AnimatedChartInteractions.Label
        timeStyle="long"
        yesterdayText={t('PORTFOLIO.CHART.YESTERDAY')}
      />
    </AnimatedChartInteractions>
  );
}
