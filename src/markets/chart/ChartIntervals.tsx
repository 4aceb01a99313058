/*
 * Lets the customer choose a chart's time span from a row of segments. The parent holds the chosen
 * key and hears of a new one through the callback.
 */
import { SegmentedControl } from '@frontend/design-system-ui-kit-mobile';
import type { ChartIntervalKey } from '@frontend/portfolio-sdk';
import { useTranslation } from './texts';

export interface ChartIntervalsProps<Key extends ChartIntervalKey> {
  intervals: readonly Key[];
  intervalKey: Key;
  onChangeInterval: (key: Key) => void;
}

export function ChartIntervals<Key extends ChartIntervalKey>(props: ChartIntervalsProps<Key>) {
  const { t } = useTranslation();
  // The key becomes part of the text's name, so each interval offered needs a text of its own.
  const labelOf = (key: ChartIntervalKey) => t(`CHART.INTERVALS.${key}`);
  return (
    <SegmentedControl
      accessibilityLabel={t('ASSET_DETAIL.CHART.INTERVALS')}
      items={props.intervals.map((id) => ({ id, label: labelOf(id) }))}
      size="sm"
      value={props.intervalKey}
      onChange={props.onChangeInterval}
    />
  );
}
