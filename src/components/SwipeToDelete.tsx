import { isRightToLeft } from '@frontend/design-system-core';
import { Trash } from '@frontend/design-system-icons';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const TRAVEL = 88;
const ENOUGH_TRAVEL = 64;
const SLOP = 12;

interface SwipeToDeleteProps {
  /** The row slides back by itself: it stays until its list drops it. */
  onDelete: () => void;
  enabled?: boolean;
  onPress?: () => void;
  children: ReactNode;
}

/** A swipe is only a short cut, so what a press opens must offer the same. */
export function SwipeToDelete({ onDelete, enabled = true, onPress, children }: SwipeToDeleteProps) {
  const travel = useSharedValue(0);
  const direction = isRightToLeft() ? 1 : -1;
  // A mouse that lets go of the row also clicks it.
  const wasDragged = useRef(false);

  const swipe = Gesture.Pan()
    .enabled(enabled)
    .runOnJS(true)
    .activeOffsetX(direction * SLOP)
    .failOffsetY([-SLOP, SLOP])
    .onUpdate(({ translationX }) => {
      wasDragged.current = true;
      travel.set(Math.min(TRAVEL, Math.max(0, translationX * direction)));
    })
    .onEnd(({ translationX }, wasReleased) => {
      if (wasReleased && translationX * direction >= ENOUGH_TRAVEL) onDelete();
    })
    .onFinalize(() => {
      travel.set(withTiming(0));
      setTimeout(() => {
        wasDragged.current = false;
      }, 0);
    });
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateX: travel.get() * direction }],
  }));
  const appearing = useAnimatedStyle(() => ({ opacity: (travel.get() / ENOUGH_TRAVEL) ** 3 }));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.frame}>
        <Animated.View aria-hidden style={[styles.behind, appearing]}>
          <Trash size="lg" tone="negative" />
        </Animated.View>
        <Animated.View style={sliding}>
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
    end: 0,
    width: TRAVEL,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
