/*
 * Lets a row be dragged sideways to uncover what lies behind either end, and calls that side's
 * onOpen if the finger lets go far enough out. The pan gesture writes one shared value, travel,
 * which both slides the row and fades in the side being uncovered. Travel is positive towards the
 * row's end whatever the reading direction; only the gesture's input and the final transform deal
 * in screen coordinates. The row slides back after each swipe, opened or not.
 */
import { isRightToLeft } from '@frontend/design-system-core';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

/**
 * The furthest the row slides, and also the width of what it uncovers.
 */
const TRAVEL = 88;
const ENOUGH_TRAVEL = 64;
/**
 * Sideways movement past this starts the swipe; vertical movement past it first gives the touch
 * up, so that a list can scroll.
 */
const SLOP = 12;

/** What a swipe uncovers at one end of the row. */
interface SwipeSide {
  content: ReactNode;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface SwipeRowProps {
  start?: SwipeSide;
  end?: SwipeSide;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

function Behind({
  side,
  sign,
  travel,
}: {
  side: SwipeSide;
  sign: 1 | -1;
  travel: SharedValue<number>;
}) {
  // The cube keeps the side faint until the swipe nearly counts: 0.125 at 32 points, 1 at 64.
  // Travel the other way gives 0.
  const appearing = useAnimatedStyle(() => ({
    opacity: (Math.max(0, travel.get() * sign) / ENOUGH_TRAVEL) ** 3,
  }));
  const place = sign === 1 ? styles.start : styles.end;
  return (
    <Animated.View aria-hidden style={[styles.behind, place, side.style, appearing]}>
      {side.content}
    </Animated.View>
  );
}

/** A swipe is only a short cut, so what a press opens must offer the same. */
export function SwipeRow({
  start,
  end,
  onPress,
  style,
  contentContainerStyle,
  children,
}: SwipeRowProps) {
  // Towards the row's end, which uncovers its start.
  const travel = useSharedValue(0);
  // Turns screen distances into travel and back. In a right-to-left layout, a drag of -70 becomes
  // 70 and uncovers the start.
  const direction = isRightToLeft() ? -1 : 1;
  // A mouse that lets go of the row also clicks it.
  const wasDragged = useRef(false);

  const swipe = Gesture.Pan()
    .enabled(Boolean(start ?? end))
    .runOnJS(true)
    .activeOffsetX(start && end ? [-SLOP, SLOP] : direction * (start ? SLOP : -SLOP))
    .failOffsetY([-SLOP, SLOP])
    .onUpdate(({ translationX }) => {
      wasDragged.current = true;
      // A side that is missing has a limit of 0, so with only an end, a drag of 30 towards the
      // row's end leaves the row in place.
      travel.set(
        Math.min(start ? TRAVEL : 0, Math.max(end ? -TRAVEL : 0, translationX * direction)),
      );
    })
    .onEnd(({ translationX }, wasReleased) => {
      // A gesture that was cancelled opens nothing, however far it went.
      if (!wasReleased || Math.abs(translationX) < ENOUGH_TRAVEL) return;
      (translationX * direction > 0 ? start : end)?.onOpen?.();
    })
    .onFinalize(() => {
      // This runs after cancelled gestures too, so the row can't stay half open.
      travel.set(withTiming(0));
      // The delay lets a click that follows the release still find the flag set.
      setTimeout(() => {
        wasDragged.current = false;
      }, 0);
    });
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: travel.get() * direction }],
  }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.frame, style]}>
        {start && <Behind side={start} sign={1} travel={travel} />}
        {end && <Behind side={end} sign={-1} travel={travel} />}
        <Animated.View style={[contentContainerStyle, sliding]}>
          <Touchable onPress={() => wasDragged.current || onPress?.()}>{children}</Touchable>
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  behind: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: TRAVEL,
    alignItems: 'center',
    justifyContent: 'center',
  },
  start: { start: 0 },
  end: { end: 0 },
});
