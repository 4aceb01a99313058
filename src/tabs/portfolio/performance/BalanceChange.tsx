/*
 * Shows the change of the balance over an interval as an arrow with an amount and a percentage.
 * The history hook supplies the range, and the optional selection from the chart replaces its end.
 * From these return$ is derived, and the amount, the tone and the percentage all come from it, so
 * they speak of the same moment. The amount goes to the text as an observable, while the tone is
 * read as a plain value.
 */
import { useFlow, useTap } from '@frontend/app-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type FormattableValue,
  useAssetFormatter,
  usePercentFormatter,
} from '@frontend/formatting-core';
import { getBalanceReturn } from '@frontend/portfolio-sdk';
import { ChartPerformanceIndicator } from '../../../markets/chart';
import { changeTrendEnum, PriceChangeTrend } from '../../../markets/markets';

import type { BalanceSelection$ } from './balanceSelection';
import { LegendSharedText } from './LegendSharedText';
import { getTellingChange } from './trend';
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

/** What was gained or lost since the interval begins, up to now or to the finger on the chart. */
export function BalanceChange({
  balanceObservable$,
  intervalKey,
  balancesHidden,
  isLoading = false,
  quoteAsset,
  maxLength = Number.POSITIVE_INFINITY,
}: BalanceChangeProps) {
  const { balance, history, ...state } = usePortfolioHistoricalBalancesChartData(intervalKey);
  const formatAmount = useAssetFormatter(quoteAsset, { sign: 'never' });
  const formatSigned = useAssetFormatter(quoteAsset, { sign: 'exceptZero' });
  const formatPercent = usePercentFormatter({
    sign: 'never',
    decimals: 'long',
    smallNumber: 'truncate',
  });

  // A scrubbed point brings its own balance and time. With no finger on the chart both are
  // undefined, so the present balance is used and no end time is passed. Until history and balance
  // are known there is no return at all.
  const return$ = useFlow(() => {
    const shown = balanceObservable$?.get();
    const value = shown?.balance ?? balance;
    return history && value !== undefined
      ? getBalanceReturn(history, value, shown?.time)
      : undefined;
  }, [balanceObservable$, balance, history]);
  const change$ = useFlow(() => return$.get()?.amount, [return$]);

  const tone = useTap(useFlow(() => changeTrendEnum(getTellingChange(return$.get())), [return$]));

  function format(change: FormattableValue) {
    const { fraction } = return$.peek() ?? {};
    // Hidden balances leave only the percentage, which gives away no amount. An unknown fraction
    // is shown as 0, and maxLength isn't applied.
    if (balancesHidden) return formatPercent(fraction ?? 0);
    // Next to nothing has no arrow that would say which way it went.
    const amount = tone === PriceChangeTrend.NEUTRAL ? formatSigned(change) : formatAmount(change);
    if (fraction === undefined) return amount;
    const percent = formatPercent(fraction);
    // A text of exactly maxLength still fits: `$1,234.50 (2.50%)` has 17 characters, so a limit of
    // 17 keeps it and 16 leaves `$1,234.50`.
    const both = `${amount} (${percent})`;
    return both.length > maxLength ? amount : both;
  }

  // Stands below the hooks on purpose: returning before them would change their number between
  // renders.
  if (isLoading || state.isLoading) return <Text type="body2" skeleton skeletonWidth={140} />;
  return (
    <Layout horizontal align="center" gap={1} testID="BalanceChange">
      <ChartPerformanceIndicator trend={tone} isLoading={false} />
      <LegendSharedText value$={change$} formatter={format} type="body2" tone={tone} />
    </Layout>
  );
}
