/*
 * Draws the round handle of the target line and the ring and check mark shapes that go with it.
 * Two shared booleans drive the look: while the handle is touched or still in its initial
 * position, it shows a ring and a grip, and otherwise a check mark. All of these are stacked as
 * layers over one knob and fade by opacity, so a change of state needs no render. The pulsing
 * arrows have a layer of their own.
 */
import { Foundation, ICON_SIZE, useIsDarkTheme, useTextColor } from '@frontend/design-system-core';
import { ChevronDownSmall, ChevronTopSmall } from '@frontend/design-system-icons';
import { useScreenBackgroundColor } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  type DerivedValue,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Circle, Path, Svg } from 'react-native-svg';

/**
 * TargetPlot derives its touch area, its margins and the inset of the history from this size, so a
 * change here moves all of them.
 */
export const THUMB_SIZE = 48;
const KNOB_SIZE = 32;
const PAUSE_MS = 1000;
/**
 * The phases of the hint: at 0 an arrow is transparent, at 1 it stands in its place in full
 * strength, and at 2 it is transparent again, larger and further out. The output lists in
 * HintArrow need one entry for each phase.
 */
const CYCLE = [0, 1, 2];
const { spacing } = Foundation;

/**
 * A stroke lies half on either side of the radius. With a size of 48 and a stroke of 4, the radius
 * is 20 and the outer edge is at 22, which leaves 2 free within the box.
 */
export function CircleBg({ size, strokeWidth = 4 }: { size: number; strokeWidth?: number }) {
  const stroke = useIsDarkTheme() ? 'rgba(156, 124, 248, 0.25)' : 'rgba(93, 69, 220, 0.25)';
  const middle = size / 2;
  return (
    <Svg height={size} width={size}>
      <Circle
        cx={middle}
        cy={middle}
        fill="none"
        r={middle - strokeWidth}
        {...{ stroke, strokeWidth }}
      />
    </Svg>
  );
}

export const InsideCheck = ({ color, size = ICON_SIZE.lg }: { color: string; size?: number }) => (
  <Svg height={size} viewBox="0 0 32 32" width={size}>
    <Path
      d="M10.5 16.5l4 4 7-8"
      fill="none"
      stroke={color}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeWidth={2}
    />
  </Svg>
);

const Grip = ({ color }: { color: string }) => (
  <Svg height={KNOB_SIZE} viewBox="0 0 32 32" width={KNOB_SIZE}>
    <Path d="M11 13.5h10M11 18.5h10" stroke={color} strokeLinecap="round" strokeWidth={2} />
  </Svg>
);

/**
 * Layers fill the thumb and lie on top of each other, in the order in which they are rendered.
 */
function Layer({ opacity, children }: { opacity: DerivedValue<number>; children: ReactNode }) {
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[styles.layer, fading]}>{children}</Animated.View>;
}

function HintArrow({ cycle, points }: { cycle: DerivedValue<number>; points: 'up' | 'down' }) {
  // Positions grow downwards, so moving away to the top takes a negative shift.
  const away = points === 'up' ? -spacing[5] : spacing[5];
  const pulsing = useAnimatedStyle(() => {
    const outsideArrowOpacity = interpolate(cycle.get(), CYCLE, [0, 1, 0]);
    const outsideArrowScale = interpolate(cycle.get(), CYCLE, [1, 1, 1.5]);
    const translateY = interpolate(cycle.get(), CYCLE, [spacing[3], 0, away]);
    return {
      opacity: outsideArrowOpacity,
      transform: [{ translateY }, { scale: outsideArrowScale }],
    };
  });
  const Arrow = points === 'up' ? ChevronTopSmall : ChevronDownSmall;
  return (
    <Animated.View style={[styles.arrow, styles[points], pulsing]}>
      <Arrow size="sm" tone="brand" />
    </Animated.View>
  );
}

/** The handle of the line. Until it is first moved, its arrows ask for that. */
export function SliderThumb({
  isTouched,
  isInitialPosition,
}: Record<'isTouched' | 'isInitialPosition', DerivedValue<boolean>>) {
  const backgroundColor = useTextColor({ tone: 'brand' });
  const markColor = useScreenBackgroundColor();
  // The initial position counts like a touch, so an untouched handle shows the grip and not the
  // check mark.
  const dragTransition = useDerivedValue<number>(() =>
    withTiming(isTouched.get() || isInitialPosition.get() ? 1 : 0),
  );
  // Derived from the other transition rather than timed by itself, so the two always add up to 1:
  // when the grip is at 0.3, the check mark is at 0.7.
  const restTransition = useDerivedValue(() => 1 - dragTransition.get());
  const initialPositionTransition = useDerivedValue<number>(() =>
    withTiming(isInitialPosition.get() ? 1 : 0),
  );
  const isStill = useReducedMotion();
  // One round waits a second, runs to 1, waits another second, runs to 2 and jumps back to 0. The
  // jump can't be seen, since the arrows are transparent at both 2 and 0. The count of -1 repeats
  // this without end. Under reduced motion the value stays at 1, where the arrows are fully
  // visible and still.
  const initialPositionAnimation = useDerivedValue<number>(() =>
    isInitialPosition.get() && !isStill
      ? withRepeat(
          withSequence(
            withDelay(PAUSE_MS, withTiming(1)),
            withDelay(PAUSE_MS, withTiming(2)),
            withTiming(0, { duration: 0 }),
          ),
          -1,
        )
      : 1,
  );

  return (
    <View style={styles.thumb}>
      <View style={[styles.knob, { backgroundColor }]} />
      <Layer opacity={dragTransition}>
        <CircleBg size={THUMB_SIZE} />
      </Layer>
      <Layer opacity={dragTransition}>
        <Grip color={markColor} />
      </Layer>
      <Layer opacity={restTransition}>
        <InsideCheck color={markColor} />
      </Layer>
      <Layer opacity={initialPositionTransition}>
        <HintArrow cycle={initialPositionAnimation} points="up" />
        <HintArrow cycle={initialPositionAnimation} points="down" />
      </Layer>
    </View>
  );
}

/**
 * Without "as const" the values would widen to plain strings, which the style types don't accept.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  thumb: { ...centred, width: THUMB_SIZE, height: THUMB_SIZE },
  knob: { width: KNOB_SIZE, height: KNOB_SIZE, borderRadius: KNOB_SIZE / 2 },
  layer: { ...centred, position: 'absolute', inset: 0 },
  arrow: { position: 'absolute' },
  up: { top: -spacing[5] },
  down: { bottom: -spacing[5] },
});
