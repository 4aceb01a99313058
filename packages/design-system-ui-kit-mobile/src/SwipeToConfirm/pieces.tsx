/*
 * Draws the parts of the swipe control, which share one state through `useSwipeContext` and so
 * must stand under a `SwipeProvider`. The container measures its outer box and reports the width
 * to the provider; the text, trail and handle inside it wait for that width. From then on the
 * shared `progress` fades the text, pulls in the trail and moves the handle. When `isComplete`
 * turns true, the container narrows around the handle, the trail leaves, and a spinner takes the
 * arrow's place.
 */
import {
  getFoundationalComponent,
  type SpacingProps,
  useSpacingStyle,
} from '@frontend/design-system-core';
import { ArrowForward } from '@frontend/design-system-icons';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { MAX_FONT_SIZE_MULTIPLIER } from '../AnimatedText';
import { LoadingSpinner } from '../LoadingSpinner';
import { GradientView, IconSlot } from '../primitives';
import { Text } from '../Text';
import { useTranslation } from '../texts';
import {
  DURATION,
  HANDLE_INSET,
  SIZE,
  SWIPE_CONTAINER_MAX_WIDTH,
  SWIPE_CONTAINER_WIDTH,
} from './constants';
import { useSwipeContext } from './SwipeProvider';
import {
  useGradientStyles,
  useSwipeContainerStyle,
  useSwipeHandleStyle,
  useSwipeTextStyles,
} from './swipeStyles';

export interface SwipeContainerProps extends SpacingProps {
  /** A style for the outer box, such as an animated scale. */
  scale?: ComponentProps<typeof Animated.View>['style'];
  children?: ReactNode;
}

/**
 * Two boxes do the work. The outer one keeps its width and is the one measured, so the collapse of
 * the inner one doesn't feed back into `swiperWidth`. Since the outer box centres its content, the
 * inner one closes towards the middle of the track.
 */
export function SwipeContainer({ scale, children, ...props }: SwipeContainerProps) {
  const { t } = useTranslation();
  // `swiperWidth` is 0 before the first layout, and the children are left out until then. The
  // outer box has a fixed height, so nothing below it moves when they appear.
  const { swiperWidth, onLayout, isComplete, disabled } = useSwipeContext();
  const { spacingStyle } = useSpacingStyle(props);
  const look = useSwipeContainerStyle({ isComplete, swiperWidth, disabled });
  const label = t('designSystem.swipeArea');
  return (
    // The margins stand outside of the box: beside its full width they would push it off the screen.
    <Animated.View
      entering={FadeIn.duration(DURATION)}
      exiting={FadeOut.duration(DURATION)}
      style={[styles.frame, spacingStyle]}
    >
      <Animated.View onLayout={onLayout} style={[styles.outer, scale]}>
        {swiperWidth > 0 && (
          <Animated.View
            aria-label={label}
            role="group"
            style={[
              styles.inner,
              { width: swiperWidth, opacity: look.opacity },
              look.animatedStyle,
              look.innerContainer,
            ]}
          >
            {children}
          </Animated.View>
        )}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Hidden from screen readers, as `SwipeToConfirm` gives the same text to the handle for its label.
 * The side padding of `SIZE` keeps the words off the resting handle.
 */
export function SwipeText({ text }: { text: string }) {
  const { animatedStyle, textType } = useSwipeTextStyles(useSwipeContext());
  return (
    <Animated.View aria-hidden style={[styles.layer, styles.text, animatedStyle]}>
      <Text
        adjustsFontSizeToFit
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        numberOfLines={1}
        textAlign="center"
        tone="brand"
        type={textType}
      >
        {text}
      </Text>
    </Animated.View>
  );
}

/**
 * The exit fade belongs to the outer layer and the opacity that follows `progress` to the trail
 * inside it, so the two don't compete for one view's opacity.
 */
export function SwipeGradient() {
  const { isComplete, swiperWidth, progress } = useSwipeContext();
  const { animatedStyle, colors, borderRadius } = useGradientStyles({ progress, swiperWidth });
  // This return has to stay below the hooks, which must run on each render. On completion it
  // unmounts the layer, which sets off the exit fade.
  if (isComplete || !swiperWidth) return null;
  return (
    <Animated.View exiting={FadeOut.duration(DURATION)} style={styles.layer}>
      <Animated.View style={[styles.trail, { borderRadius, width: swiperWidth }, animatedStyle]}>
        <GradientView colors={colors} end={{ x: 1, y: 0 }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </Animated.View>
  );
}

const MARK_SIZE = 20;
const FoundationSpinner = getFoundationalComponent(LoadingSpinner);

/**
 * The arrow waits 100 ms and fades for 400, so it is gone at 500 ms. The spinner starts to show at
 * 400 ms, which makes them overlap briefly. The layer is absolute, so the leaving arrow takes no
 * room beside the spinner.
 */
export const Handle = ({ color }: { color: string }) => (
  <Animated.View exiting={FadeOut.duration(2 * DURATION).delay(DURATION / 2)} style={styles.layer}>
    <IconSlot color={color} icon={ArrowForward} size={MARK_SIZE} />
  </Animated.View>
);

/** `label` says to a screen reader what the handle confirms. */
export function SwipeHandle({ label }: { label: string }) {
  // `progress` is a shared value, so the handle follows the finger without a render. The busy
  // state and the label come after the spread of `controlProps` and win over props of the same
  // name in it.
  const { controlProps, gesture, isComplete, progress, swiperWidth } = useSwipeContext();
  const look = useSwipeHandleStyle({ progress, swiperWidth, isComplete });
  const { animatedStyle, backgroundColor, color } = look;
  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View
        {...controlProps}
        aria-busy={isComplete}
        aria-label={label}
        style={[styles.handle, { backgroundColor }, animatedStyle]}
      >
        {isComplete ? (
          <Animated.View entering={FadeIn.duration(DURATION).delay(2 * DURATION)}>
            <FoundationSpinner color={color} size={MARK_SIZE} />
          </Animated.View>
        ) : (
          <Handle key="arrow" color={color} />
        )}
      </Animated.View>
    </GestureDetector>
  );
}

/**
 * Without `as const` the values would widen to `string`, which the style types refuse.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/**
 * The handle is 56 - 2 * 4 = 48 wide and has a margin of 4 on each side, so it exactly fills the
 * collapsed track of 56.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'stretch' },
  outer: {
    ...centred,
    alignSelf: 'center',
    width: SWIPE_CONTAINER_WIDTH,
    maxWidth: SWIPE_CONTAINER_MAX_WIDTH,
    height: SIZE,
  },
  inner: { flexDirection: 'row', overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, ...centred, pointerEvents: 'none' },
  text: { paddingHorizontal: SIZE },
  trail: { height: SIZE, overflow: 'hidden' },
  handle: {
    ...centred,
    width: SIZE - 2 * HANDLE_INSET,
    margin: HANDLE_INSET,
    borderRadius: SIZE / 2,
  },
});
