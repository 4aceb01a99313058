/*
 * Wraps a transcript entry in a full-width row that aligns it and animates its arrival, departure
 * and moves. Arrival is a CSS animation and so sits in `style`, while the other two are Reanimated
 * builders passed as props. Each can be switched off by itself.
 */
import { Foundation } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  type CSSStyle,
  cubicBezier,
  Easing,
  FadeOutUp,
  LinearTransition,
} from 'react-native-reanimated';

const MESSAGE_ENTER_DURATION = 320;
const MESSAGE_ENTER_TRANSLATE_Y = 12;
/**
 * The CSS animation needs a curve from `cubicBezier`, the builders one from `Easing.bezier`; the
 * two are not interchangeable.
 */
const EASE_OUT_QUART = cubicBezier(0.165, 0.84, 0.44, 1);
const MOVE_DURATION = 250;
const EASE_SMOOTH = Easing.bezier(0.4, 0, 0.2, 1);

const ALIGN = { left: 'flex-start', right: 'flex-end', center: 'center' } as const;

/**
 * With only a `from` frame, the animation ends at the row's own style: it fades in while rising 12
 * points to its place.
 */
const entering: CSSStyle<ViewStyle> = {
  animationName: {
    from: { opacity: 0, transform: [{ translateY: MESSAGE_ENTER_TRANSLATE_Y }] },
  },
  animationDuration: MESSAGE_ENTER_DURATION,
  animationTimingFunction: EASE_OUT_QUART,
};
const EXITING = FadeOutUp.duration(MOVE_DURATION).easing(EASE_SMOOTH);
const MOVING = LinearTransition.duration(MOVE_DURATION).easing(EASE_SMOOTH);

export interface ChatRowProps {
  /** "right" unless given. */
  align?: keyof typeof ALIGN;
  animateEntering?: boolean;
  animateExiting?: boolean;
  animateLayout?: boolean;
  children: ReactNode;
}

/** One entry of the transcript. */
export const ChatRow = ({
  align = 'right',
  animateEntering = true,
  animateExiting = true,
  animateLayout = true,
  children,
}: ChatRowProps) => (
  <Animated.View
    exiting={animateExiting ? EXITING : undefined}
    layout={animateLayout ? MOVING : undefined}
    style={[styles.row, { alignItems: ALIGN[align] }, animateEntering && entering]}
  >
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({
  row: { width: '100%', marginVertical: Foundation.spacing[4] },
});
