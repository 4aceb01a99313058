/*
 * Draws a segmented control over the ranges that usePortfolioIntervals offers and hands a choice
 * to the callback from useSelectedInterval. It keeps no selection of its own: the value is the
 * intervalKey prop, so the parent has to pass the new key back.
 */
import { SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import type { ChartIntervalKey } from '@frontend/portfolio-sdk';
import { getIntervalLabel, getPerformanceIndicatorLabel } from '../../../markets/chart';
import { useTranslation } from '../texts';
import { usePortfolioIntervals } from './intervals';
import { useSelectedInterval } from './useSelectedInterval';

interface IntervalControlProps {
  intervalKey: ChartIntervalKey;
}

/** Chooses the range that the chart and the figures above it are about. */
export function IntervalControl({ intervalKey }: IntervalControlProps) {
  const { t } = useTranslation();
  const selectInterval = useSelectedInterval();
  // The key doubles as the segment's id, so what the control reports can go straight to
  // selectInterval.
  const items = usePortfolioIntervals().map((key) => ({
    id: key,
    label: getIntervalLabel(key, t),
    accessibilityLabel: getPerformanceIndicatorLabel(key, t),
  }));
  return (
    <SegmentedControl
      accessibilityLabel={t('PORTFOLIO.CHART.RANGE')}
      items={items}
      value={intervalKey}
      onChange={selectInterval}
      spacingHorizontal={5}
    />
  );
}
