/*
 * Draws a series as a line with a fading surface below it and a dashed level at its last value.
 * New points or a new width are turned into coordinates in a layout effect and put into shared
 * values, together with a progress that runs from 0 to 1. The paths are derived from those values
 * on each frame, so a morph needs no React render.
 */
import { type Tone, useTextColor } from '@frontend/design-system-core';
import { LeftToRightView } from '@frontend/design-system-ui-kit-mobile';
import { useId, useLayoutEffect, useState } from 'react';
import Animated, {
  useAnimatedProps,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Defs, Line, LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import {
  buildAreaPath,
  buildPathFromArrays,
  CHART_HEIGHT,
  type ChartPoint,
  computeCoords,
  mixCoords,
} from './chartCoords';

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedLine = Animated.createAnimatedComponent(Line);

const MORPH = { duration: 400 };

interface PropPerformanceChartProps {
  /** Oldest first. */
  points: readonly ChartPoint[];
  width: number;
  tone?: Tone;
  /** Without it the drawing is hidden from screen readers: the text beside it says it all. */
  accessibilityLabel?: string;
}

/** A line that changes its shape smoothly when it gets other values. */
export function PropPerformanceChart({
  points,
  width,
  tone = 'positive',
  accessibilityLabel,
}: PropPerformanceChartProps) {
  // Gives each chart its own gradient id, so that several on one screen do not pick up each
  // other's colour.
  const fadeId = useId();
  const color = useTextColor({ tone });
  const faint = useTextColor({ tone: 'dimmed' });
  // Computed once, so that the first frame already has the final shape. The effect also runs on
  // mount, but then mixes equal coordinates and nothing moves.
  const [first] = useState(() => computeCoords(points, width));
  const progress = useSharedValue(1);
  const currXs = useSharedValue<readonly number[]>(first.xs);
  const currYs = useSharedValue<readonly number[]>(first.ys);
  const prevXs = useSharedValue<readonly number[]>(first.xs);
  const prevYs = useSharedValue<readonly number[]>(first.ys);
  const animatedLastY = useSharedValue(first.lastY);

  // The effect depends on the identity of points: a caller that passes a new array on every render
  // starts the timing over each time.
  useLayoutEffect(() => {
    const next = computeCoords(points, width);
    // Data that change during a morph go on from where the line stands.
    prevXs.set(mixCoords(prevXs.get(), currXs.get(), progress.get()));
    // Both starting shapes must be taken before the targets and the progress change, since the mix
    // reads all of them. A height halfway from 20 to 60 starts the next morph at 40.
    prevYs.set(mixCoords(prevYs.get(), currYs.get(), progress.get()));
    currXs.set(next.xs);
    currYs.set(next.ys);
    // Without this step back to 0 a finished morph would run from 1 to 1, and the line would jump
    // to its new shape.
    progress.set(0);
    progress.set(withTiming(1, MORPH));
    animatedLastY.set(withTiming(next.lastY, MORPH));
  }, [points, width, progress, currXs, currYs, prevXs, prevYs, animatedLastY]);

  // Runs in a worklet, so the functions called here must be worklets too. A series of another
  // length is not mixed but replaces the line at once.
  const linePath = useDerivedValue(() =>
    buildPathFromArrays(
      mixCoords(prevXs.get(), currXs.get(), progress.get()),
      mixCoords(prevYs.get(), currYs.get(), progress.get()),
    ),
  );
  const lineProps = useAnimatedProps(() => ({ d: linePath.get() }));
  const areaProps = useAnimatedProps(() => ({ d: buildAreaPath(linePath.get(), currXs.get()) }));
  // Both ends get the same height, which keeps the level horizontal while it glides to the new
  // last value.
  const levelProps = useAnimatedProps(() => ({ y1: animatedLastY.get(), y2: animatedLastY.get() }));

  return (
    <LeftToRightView
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      aria-hidden={accessibilityLabel === undefined}
      testID="PropPerformanceChart"
    >
      <Svg height={CHART_HEIGHT} width={width}>
        <Defs>
          <LinearGradient id={fadeId} x1="0" x2="0" y1="0" y2="1">
            <Stop offset="0" stopColor={color} stopOpacity={0.24} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <AnimatedPath animatedProps={areaProps} fill={`url(#${fadeId})`} />
        <AnimatedLine
          animatedProps={levelProps}
          stroke={faint}
          strokeDasharray="2 4"
          x1={0}
          x2={width}
        />
        <AnimatedPath
          animatedProps={lineProps}
          fill="none"
          stroke={color}
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth={2}
        />
      </Svg>
    </LeftToRightView>
  );
}
