/*
 * Renders the chart entries as a LineGraph and words them into a summary, which becomes the
 * graph's accessibility label. The same dataPoints feed both, so the line and its spoken form stay
 * in step.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { LineGraph } from '../LineGraph/LineGraph';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { useChartSummary } from '../SvgChart/useChartSummary';
import { useFormatChartEntry } from '../SvgChart/useFormatChartEntry';

export interface SimpleBalanceChartNativeProps {
  /** In time order, oldest first. */
  dataPoints: readonly ChartEntry[];
  lineColor: string;
  style?: StyleProp<ViewStyle>;
}

export function SimpleBalanceChartNative({
  dataPoints,
  lineColor,
  style,
}: SimpleBalanceChartNativeProps) {
  const summary = useChartSummary(dataPoints, useFormatChartEntry());
  return (
    <LineGraph data={dataPoints} color={lineColor} accessibilityLabel={summary} style={style} />
  );
}
