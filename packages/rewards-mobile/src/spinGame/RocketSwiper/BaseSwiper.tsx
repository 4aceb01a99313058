/*
 * Lays out the swiper from parts that are given to it: a clipped track with a trail inside, and a
 * handle on top. It holds no state; the animated styles move the handle and set the height of the
 * trail, and the remaining props go on to the handle's content.
 */
import { GradientView, type GradientViewProps } from '@frontend/design-system-ui-kit-mobile';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { SwiperHandleContent, type SwiperHandleContentProps } from './SwiperHandleContent';
import { BUTTON_SIZE, MAX_DRAG_DISTANCE } from './sizes';
import { swiperStyles } from './swiperStyles';
import type { SwiperAnimation } from './useSwiperAnimation';

type Gradient = Pick<GradientViewProps, 'colors' | 'locations'>;

export interface BaseSwiperProps
  extends SwiperHandleContentProps,
    Pick<SwiperAnimation, 'swiperAnimatedStyle' | 'swiperGradientRect'> {
  /** Fills the track. */
  backgroundChildren: ReactNode;
  /**
   * Its style comes after the track's own and can override it.
   */
  backgroundRectProps?: ViewProps;
  /** Of the trail that the handle leaves. */
  draggedGradientConfig: Gradient;
  handleGradientStyle: Gradient;
  /** For those who use no gesture, as `activationProps` give them. */
  handleProps?: ViewProps;
}

/**
 * 140 + 52 = 192, the trail's greatest height. The gradient keeps this height while the clipped
 * view around it grows, so a pull uncovers the colours instead of stretching them.
 */
const trailFill = { height: MAX_DRAG_DISTANCE + BUTTON_SIZE };

/** A handle on a short upright track. */
export const BaseSwiper = memo(function BaseSwiper({
  backgroundChildren,
  backgroundRectProps,
  draggedGradientConfig,
  handleGradientStyle,
  handleProps,
  swiperAnimatedStyle,
  swiperGradientRect,
  ...content
}: BaseSwiperProps) {
  // The handle stands outside the clipped track and comes after it, so it is drawn over the trail.
  // A `style` in `handleProps` would be replaced by the one set here.
  return (
    <View style={swiperStyles.box}>
      <View {...backgroundRectProps} style={[swiperStyles.canvas, backgroundRectProps?.style]}>
        {backgroundChildren}
        <Animated.View style={[swiperStyles.trail, swiperGradientRect]}>
          <GradientView {...draggedGradientConfig} style={trailFill} />
        </Animated.View>
      </View>
      <Animated.View {...handleProps} style={[swiperStyles.handle, swiperAnimatedStyle]}>
        <GradientView {...handleGradientStyle} style={StyleSheet.absoluteFill} />
        <SwiperHandleContent {...content} />
      </Animated.View>
    </View>
  );
});
