/*
 * Draws the lines that lie over a chart: one follows the shared scrub position, the other stands
 * still at a given value. Neither takes touches from the chart in the second case, and both are
 * placed by the shared frame.
 */
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { LineGraphSelectionLine } from '../LineGraph/LineGraphSelection';
import { LevelLine } from '../SvgChart/LevelLine';
import { useChartInteractions } from './chartInteractionsContext';
import { useValueBounds, useYByEntryY } from './entryCoordinates';

/** An upright line at the finger. */
export function ChartLine({ color }: { color?: string }) {
  const { x, isPressedDown, frame } = useChartInteractions();
  return <LineGraphSelectionLine x={x} isPressedDown={isPressedDown} frame={frame} color={color} />;
}

/** A dotted line at a value, such as the price at which the day began. */
export function ChartHorizontalLine({ y, color }: { y: number; color?: string }) {
  const { frame, areaSize } = useChartInteractions();
  const fraction = useYByEntryY(y);
  const { min, max } = useValueBounds();
  // A value beyond the series would land outside the frame, so it gets no line; nor is there one
  // before layout. With bounds of 10 and 40, 25 is drawn halfway down and 50 is left out.
  const isInside = y >= min && y <= max && areaSize.width > 0;
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      {isInside && (
        <Svg width={areaSize.width} height={areaSize.height}>
          <LevelLine y={frame.top + fraction * frame.height} width={areaSize.width} color={color} />
        </Svg>
      )}
    </View>
  );
}
