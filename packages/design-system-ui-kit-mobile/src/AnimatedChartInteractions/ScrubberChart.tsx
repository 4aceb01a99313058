import { View } from 'react-native';
import { LineGraph, type LineGraphProps } from '../LineGraph/LineGraph';
import { ChartLine } from './ChartLines';
import { ChartPointer } from './ChartPointer';
import { useChartInteractions } from './chartInteractionsContext';

export type ScrubberChartProps = Omit<
  LineGraphProps,
  'data' | 'insets' | 'isLoading' | 'selection'
>;

const DEFAULT_HEIGHT = 240;

/** The series as a line whose dot jumps from entry to entry. */
export function ScrubberChart({ height = DEFAULT_HEIGHT, ...props }: ScrubberChartProps) {
  const { data, chartInsets, isLoading } = useChartInteractions();
  return (
    <View>
      <LineGraph
        {...props}
        data={data}
        insets={chartInsets}
        isLoading={isLoading}
        height={height}
      />
      <ChartLine />
      <ChartPointer color={props.color} />
    </View>
  );
}

/** The series as a line along which a dot glides under the finger. */
export function ScrubberChartV2({ height = DEFAULT_HEIGHT, ...props }: ScrubberChartProps) {
  const { data, chartInsets, isLoading, x, isPressedDown } = useChartInteractions();
  return (
    <LineGraph
      {...props}
      data={data}
      insets={chartInsets}
      isLoading={isLoading}
      height={height}
      selection={{ x, isPressedDown }}
    />
  );
}
