/*
 * Puts a dot on the selected entry. Its place is worked out in an animated style from the shared
 * entry and its position, so the dot moves on the UI thread without a render.
 */
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ChartDot } from '../LineGraph/ChartDot';
import type { SeriesBounds } from '../primitives';
import { useChartComponentColor } from '../SvgChart/useChartComponentColor';
import { useChartInteractions } from './chartInteractionsContext';
import { fractionFromTop, useValueBounds } from './entryCoordinates';

/**
 * In points; half of it is taken off both ways to centre the dot.
 */
const SIZE = 20;

export interface ChartPointerProps {
  color?: string;
  /** The values at the drawing's lower and upper edge, where they are not the series' own. */
  yBounds?: SeriesBounds;
}

/** The dot on the line at the selected entry. */
export function ChartPointer({ color: givenColor, yBounds }: ChartPointerProps) {
  const color = useChartComponentColor({ color: givenColor });
  const { frame, animatedEntryX, animatedEntryAtIndex } = useChartInteractions();
  const valueBounds = useValueBounds();
  // These must match the scale of the drawing, or the dot leaves the line.
  const bounds = yBounds ?? valueBounds;
  const style = useAnimatedStyle(() => {
    const entry = animatedEntryAtIndex.get();
    // A missing or non-finite value has no height, so the dot is hidden.
    if (!entry || !Number.isFinite(entry.y)) return { opacity: 0 };
    // `animatedEntryX` counts from the frame: 50 in a frame at 10 puts the dot's centre at 60.
    const left = frame.left + animatedEntryX.get();
    const top = frame.top + fractionFromTop(entry.y, bounds) * frame.height;
    return {
      opacity: 1,
      transform: [{ translateX: left - SIZE / 2 }, { translateY: top - SIZE / 2 }],
    };
  });
  return (
    <Animated.View pointerEvents="none" style={[styles.place, style]}>
      <ChartDot color={color} size={SIZE} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', left: 0, top: 0 } });
