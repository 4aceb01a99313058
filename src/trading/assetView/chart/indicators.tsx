/*
 * Draws the line below an asset's price. For a pegged coin that is a fixed text; for others it is
 * a trend mark, the amount and percentage of the change, and the name of the interval. Direction
 * is told by the mark and the tone, as the figures themselves carry no sign.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import {
  ChartPerformanceIndicator,
  chartTexts,
  getPerformanceIndicatorLabel,
} from '../../../markets/chart';
import { changeTrendEnum } from '../../../markets/markets';

import { Trans } from '../texts';

const { useTranslation: useChartTranslation } = chartTexts;

export const USDGPerformanceIndicator = () => (
  <Text tone="neutral" type="label2">
    <Trans
      components={{ Bold: <Text tone="primary" /> }}
      i18nKey="ASSET_DETAIL.PERFORMANCE_INDICATOR.USDG"
    />
  </Text>
);

/**
 * Fades out instead of unmounting, so the row keeps its width when scrubbing begins and ends.
 * `aria-hidden` keeps it from screen readers, which would otherwise find a label that can't be
 * seen.
 */
function IntervalKeyText({ indicatorKey, isHidden }: { indicatorKey: string; isHidden: boolean }) {
  const { t } = useChartTranslation();
  const style = useAnimatedStyle(() => ({ opacity: withTiming(isHidden ? 0 : 1) }));
  return (
    <Animated.View aria-hidden style={style}>
      <Text spacingStart={2} tone="neutral" type="body2">
        {getPerformanceIndicatorLabel(indicatorKey, t)}
      </Text>
    </Animated.View>
  );
}

interface IndicatorProps {
  amount: number | undefined;
  /**
   * A fraction, as in `ChartValues`: 0.05 stands for five percent.
   */
  percent: number | undefined;
  formatAmount: (amount: number) => string;
  indicatorKey: string;
  isLoading: boolean;
  isScrubbing: boolean;
}

export function AnimatedPerformanceIndicatorComponent(props: IndicatorProps) {
  const { amount, percent, formatAmount, isLoading } = props;
  // The sign is left out here and removed from the amount by `Math.abs`, so a change of -5 reads
  // as 5 in the tone of its trend.
  const formatPercent = usePercentFormatter({
    sign: 'never',
    decimals: 'long',
    smallNumber: 'truncate',
  });
  const trend = changeTrendEnum(percent);
  // Both figures are needed. If either is unknown, a blank holds the place of the text and the
  // interval's label is hidden.
  const isKnown = amount !== undefined && percent !== undefined;

  return (
    <Layout align="center" gap={1} horizontal testID="AssetChange">
      <ChartPerformanceIndicator isLoading={isLoading} trend={trend} />
      <Text
        skeleton={isLoading}
        skeletonWidth={140}
        tone={trend === 'neutral' ? 'primary' : trend}
        type="value2"
      >
        {isKnown ? `${formatAmount(Math.abs(amount))} (${formatPercent(percent)})` : ' '}
      </Text>
      <IntervalKeyText indicatorKey={props.indicatorKey} isHidden={!isKnown || props.isScrubbing} />
    </Layout>
  );
}
