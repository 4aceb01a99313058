/*
 * Draws the ring of shares as SVG arcs, with a round handle at the end of the selected arc. React
 * props decide which arcs exist, their colours and which one is selected, while the angles come
 * from the shared `segmentsValue`. The arcs and the handle read it inside animated props, so a
 * drag can reshape them on the UI thread without a render. An arc finds its segment by its place
 * in `allocations`, so both lists must keep the same order.
 */
import { Foundation } from '@frontend/design-system-core';
import { View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedProps,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Path, Svg } from 'react-native-svg';
import {
  BASE_STROKE_WIDTH,
  DONUT_SIZE,
  describeArc,
  getPointForAngle,
  SELECTED_STROKE_WIDTH,
} from './donut';
import type { DonutSegment, PortfolioBuilderAllocation } from './types';

const AnimatedPath = Animated.createAnimatedComponent(Path);
const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const { grey, white } = Foundation.color;
/** Degrees that each arc leaves free at its ends. */
const GAP = 0.8;
const DIMMED_OPACITY = 0.36;
/**
 * Its fill is 22 across, as wide as an arc that isn't selected.
 */
const HANDLE_RADIUS = 11;
const EMPHASIS = { duration: 180 };

interface PortfolioBuilderDonutArcProps {
  index: number;
  color: string;
  isDimmed: boolean;
  isSelected: boolean;
  reduceMotion: boolean;
  segmentsValue: SharedValue<DonutSegment[]>;
}

function PortfolioBuilderDonutArc(props: PortfolioBuilderDonutArcProps) {
  const { index, color, isDimmed, isSelected, reduceMotion, segmentsValue } = props;
  const opacityGoal = isDimmed ? DIMMED_OPACITY : 1;
  // A render with another goal starts the timing from the current opacity. With reduced motion the
  // plain number is returned, so the change is immediate.
  const opacity = useDerivedValue(() =>
    reduceMotion ? opacityGoal : withTiming(opacityGoal, EMPHASIS),
  );
  // Runs from 0 to 1 and blends the two stroke widths: at 0.5 the arc is 22 + 8 * 0.5 = 26 wide.
  // The width therefore comes from here and not from the segment's own `strokeWidth`.
  const emphasisGoal = isSelected ? 1 : 0;
  const emphasis = useDerivedValue(() =>
    reduceMotion ? emphasisGoal : withTiming(emphasisGoal, EMPHASIS),
  );
  const animatedProps = useAnimatedProps(() => {
    const segments = segmentsValue.get();
    // The segments may be fewer than the rendered arcs for a moment. A missing one gives an empty
    // path instead of an error. A lone arc gets no gap, so that the ring looks closed.
    const segment = segments[index];
    return {
      d: segment ? describeArc(segment, segments.length > 1 ? GAP : 0) : '',
      strokeWidth: BASE_STROKE_WIDTH + (SELECTED_STROKE_WIDTH - BASE_STROKE_WIDTH) * emphasis.get(),
      strokeOpacity: opacity.get(),
    };
  });
  return <AnimatedPath animatedProps={animatedProps} fill="none" stroke={color} />;
}

interface PortfolioBuilderDonutHandleProps {
  color: string;
  dragProgress: SharedValue<number>;
  handleBeat: SharedValue<number>;
  segmentsValue: SharedValue<DonutSegment[]>;
  selectedIndexValue: SharedValue<number>;
}

/** Stands on the border to the next arc, and beats so that it is found. */
function PortfolioBuilderDonutHandle(props: PortfolioBuilderDonutHandleProps) {
  const { color, dragProgress, handleBeat, segmentsValue, selectedIndexValue } = props;
  // At rest the beat lets the radius swing between 11 and 12.5 as `handleBeat` goes from 0 to 1.
  // The drag fades the beat out while it adds its own 3, so a full drag holds the radius at 14
  // whatever the beat does.
  const animatedProps = useAnimatedProps(() => {
    // Without a segment at that index, such as for -1, the angle falls back to 0 to keep the point
    // finite, and the radius of 0 hides the circle.
    const segment = segmentsValue.get()[selectedIndexValue.get()];
    const { x, y } = getPointForAngle(segment?.endAngle ?? 0);
    const growth = 3 * dragProgress.get() + 1.5 * handleBeat.get() * (1 - dragProgress.get());
    return { cx: x, cy: y, r: segment ? HANDLE_RADIUS + growth : 0 };
  });
  return (
    <AnimatedCircle
      animatedProps={animatedProps}
      fill={white.pure}
      stroke={color}
      strokeWidth={5}
    />
  );
}

interface PortfolioBuilderDonutGraphicProps {
  allocations: readonly PortfolioBuilderAllocation[];
  dragProgress: SharedValue<number>;
  handleBeat: SharedValue<number>;
  /**
   * Tells "nothing selected", where all arcs keep full opacity, from "another one selected", where
   * this arc is dimmed.
   */
  hasSelection: boolean;
  reduceMotion: boolean;
  selectedAllocation: PortfolioBuilderAllocation | undefined;
  selectedAllocationId: string | undefined;
  selectedIndexValue: SharedValue<number>;
  segmentsValue: SharedValue<DonutSegment[]>;
}

const getAllocationColor = (allocation: PortfolioBuilderAllocation | undefined) =>
  allocation?.color ?? grey[500];

/** The ring. Its points are those of the finger, so nothing may resize it. */
export function PortfolioBuilderDonutGraphic(props: PortfolioBuilderDonutGraphicProps) {
  const { allocations, hasSelection, selectedAllocation, selectedAllocationId } = props;
  const { dragProgress, handleBeat, reduceMotion, segmentsValue, selectedIndexValue } = props;
  // The view box has the same size as the view, so one SVG unit is one point, and
  // `getPointForAngle` serves drawing and touch alike. The handle comes after the arcs because SVG
  // paints later elements on top.
  return (
    <View aria-hidden collapsable={false} style={{ width: DONUT_SIZE, height: DONUT_SIZE }}>
      <Svg height={DONUT_SIZE} viewBox={`0 0 ${DONUT_SIZE} ${DONUT_SIZE}`} width={DONUT_SIZE}>
        {allocations.map((allocation, index) => {
          const isSelected = allocation.id === selectedAllocationId;
          return (
            <PortfolioBuilderDonutArc
              color={getAllocationColor(allocation)}
              index={index}
              isDimmed={hasSelection && !isSelected}
              isSelected={isSelected}
              key={allocation.id}
              reduceMotion={reduceMotion}
              segmentsValue={segmentsValue}
            />
          );
        })}
        {selectedAllocation && (
          <PortfolioBuilderDonutHandle
            color={getAllocationColor(selectedAllocation)}
            dragProgress={dragProgress}
            handleBeat={handleBeat}
            segmentsValue={segmentsValue}
            selectedIndexValue={selectedIndexValue}
          />
        )}
      </Svg>
    </View>
  );
}
