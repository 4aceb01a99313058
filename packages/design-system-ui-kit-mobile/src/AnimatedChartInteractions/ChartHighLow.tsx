/*
 * Writes the formatted highest and lowest values as labels over the chart. The extremes come from
 * the shared series, and each label turns its entry's fractions into points within the frame.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { chartExtremes } from '../SvgChart/useChartSummary';
import { Text } from '../Text';
import { useChartInteractions } from './chartInteractionsContext';
import { useCoordsByEntry } from './entryCoordinates';
import { useFadeWhilePressed } from './useFadeWhilePressed';

const GAP = 6;

/** The greatest and the least value, written where the line reaches them. */
export function ChartHighLow({ formatter }: { formatter: (entry: ChartEntry) => string }) {
  const { data } = useChartInteractions();
  const extremes = chartExtremes(data);
  // On a flat series both labels would tell the same value.
  if (!extremes || extremes.highest.y === extremes.lowest.y) return null;
  return (
    <>
      <ExtremeLabel entry={extremes.highest} isAbove text={formatter(extremes.highest)} />
      <ExtremeLabel entry={extremes.lowest} text={formatter(extremes.lowest)} />
    </>
  );
}

function ExtremeLabel({
  entry,
  text,
  isAbove = false,
}: {
  entry: ChartEntry;
  text: string;
  isAbove?: boolean;
}) {
  const { frame, areaSize, isRTL } = useChartInteractions();
  const place = useCoordsByEntry(entry);
  const fadeStyle = useFadeWhilePressed();
  // The frame has no width before layout. The hooks stand above, since they must run in each
  // render.
  if (!place || frame.width <= 0) return null;

  // With a frame at 10 that is 200 wide, a place of 0.25 gives 60, or 160 from right to left.
  const x = frame.left + (isRTL ? 1 - place.x : place.x) * frame.width;
  const y = frame.top + place.y * frame.height;
  // On the half of the chart where the text has room.
  const side = x < areaSize.width / 2 ? { left: x } : { right: areaSize.width - x };
  // Anchoring the upper label by its bottom edge spares measuring the text.
  const level = isAbove ? { bottom: areaSize.height - y + GAP } : { top: y + GAP };
  return (
    <Animated.View pointerEvents="none" style={[styles.label, side, level, fadeStyle]}>
      <Text type="body4" tone="neutral">
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ label: { position: 'absolute' } });
