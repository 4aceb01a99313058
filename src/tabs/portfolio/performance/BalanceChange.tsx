import { useFlow } from '@frontend/app-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type FormattableValue,
  useAssetFormatter,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { changeTrendEnum } from '../../../markets/markets';
import type { BalanceSelection$ } from './balanceSelection';
import { ChartPerformanceIndicator } from './ChartPerformanceIndicator';
import { LegendSharedText } from './LegendSharedText';
import { usePortfolioHistoricalBalancesChartData } from './usePortfolioHistoricalBalancesChartData';

interface BalanceChangeProps {
  /** Where the screen has a chart to scrub. */
  balanceObservable$?: BalanceSelection$;
  intervalKey: string;
  balancesHidden: boolean;
  isLoading?: boolean;
  quoteAsset: string;
  /** In characters; a longer text goes without its percentage. */
  maxLength?: number;
}

/** How the balance changed since the interval begins, up to now or to the finger on the chart. */
export function BalanceChange({
  balanceObservable$,
  intervalKey,
  balancesHidden,
  isLoading = false,
  quoteAsset,
  maxLength = Number.POSITIVE_INFINITY,
}: BalanceChangeProps) {
  const history = usePortfolioHistoricalBalancesChartData(intervalKey);
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'never' });
  const formatPercent = usePercentFormatter({
    sign: 'never',
    decimals: 'long',
    smallNumber: 'truncate',
  });
  const { balance } = history;
  const start = history.firstNonZeroDataPoint?.value;

  const change$ = useFlow(() => {
    const shown = balanceObservable$?.balance.get() ?? balance;
    return shown === undefined || !start ? undefined : Decimal.sub(shown, start).toFixed();
  }, [balanceObservable$, balance, start]);

  const trend = useSharedValue(changeTrendEnum(change$.peek()));
  useEffect(() => {
    trend.set(changeTrendEnum(change$.peek()));
    return change$.subscribe((change) => trend.set(changeTrendEnum(change)));
  }, [change$, trend]);

  function format(change: FormattableValue) {
    const percent = formatPercent(Number(change) / Number(start));
    if (balancesHidden) return percent;
    const amount = formatAmount(change);
    const both = `${amount} (${percent})`;
    return both.length > maxLength ? amount : both;
  }

  if (isLoading || history.isLoading) return <Text type="body2" skeleton skeletonWidth={140} />;
  return (
    <Layout horizontal align="center" gap={1} testID="BalanceChange">
      <ChartPerformanceIndicator trend={trend} isLoading={false} />
      <LegendSharedText value$={change$} formatter={format} type="body2" useValueChangeTone />
    </Layout>
  );
}
