/*
 * Shows the difference between the balance at the start of the chart and a later one, as an amount
 * with its percentage and a trend indicator. The later balance is the one selected on the chart,
 * else the current one. The difference lives in an observable that feeds both the text and a
 * Reanimated shared value, so the two follow the finger together.
 */
import { useFlow } from '@frontend/app-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { getValueChange } from '@frontend/portfolio-sdk';
import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { BalanceSelection$ } from './balanceSelection';
import { ChartPerformanceIndicator } from './ChartPerformanceIndicator';
import { LegendSharedText } from './LegendSharedText';
import { changeTrendEnum } from './trend';

export interface BalanceRange {
  /** What the portfolio is worth now, and what it was worth as the chart begins. */
  current?: number;
  start?: number;
}

interface BalanceChangeProps {
  balanceObservable$: BalanceSelection$;
  range: BalanceRange;
  balancesHidden: boolean;
  isLoading: boolean;
  quoteAsset: string;
}

/** How the balance changed since the chart begins, up to now or to the finger on it. */
export function BalanceChange({
  balanceObservable$,
  range: { current, start },
  balancesHidden,
  isLoading,
  quoteAsset,
}: BalanceChangeProps) {
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'never' });
  const formatPercent = usePercentFormatter({ sign: 'never', smallNumber: 'truncate' });
  // Undefined while either end is unknown, so that a missing start is not taken for zero. From 200
  // to 230 the change is 30.
  const change$ = useFlow(() => {
    const balance = balanceObservable$.balance.get() ?? current;
    return balance === undefined || start === undefined ? undefined : balance - start;
  }, [balanceObservable$, current, start]);

  const trend = useSharedValue(changeTrendEnum(change$.peek()));
  useEffect(() => {
    // A shared value keeps its first initial value, so the trend is set again when another start
    // or current balance makes a new observable. The subscription covers the changes after that.
    trend.set(changeTrendEnum(change$.peek()));
    return change$.subscribe((change) => trend.set(changeTrendEnum(change)));
  }, [change$, trend]);

  function format(change: unknown) {
    // Only the difference arrives here, so the start is added back: a change of 30 from 200
    // compares 230 with 200.
    const { amount, percentChange } = getValueChange(Number(change) + (start ?? 0), start ?? 0);
    const percent = formatPercent(percentChange);
    // A percentage does not reveal the balance, so it stays when balances are hidden.
    return balancesHidden ? percent : `${formatAmount(amount)} (${percent})`;
  }
  // Placed after the hooks, which have to run on every render, loading or not.
  if (isLoading) {
    return <Text type="body2" skeleton skeletonWidth={140} />;
  }
  return (
    <Layout horizontal align="center" gap={1}>
      <ChartPerformanceIndicator trend={trend} isLoading={isLoading} />
      <LegendSharedText value$={change$} formatter={format} type="body2" useValueChangeTone />
    </Layout>
  );
}
