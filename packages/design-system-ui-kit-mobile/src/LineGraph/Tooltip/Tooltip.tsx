/*
 * Shows a text bubble over the finger on a chart. The hook returns an animated style and a layout
 * handler that belong on the same container, because the width measured by the handler is what the
 * style centres and clamps by. In a chart 300 wide, a bubble of 80 over a finger at 290 stops at
 * 220.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, type ViewProps } from 'react-native';
import Animated, { type AnimatedProps, type SharedValue } from 'react-native-reanimated';
import { AnimatedText } from '../../AnimatedText';
import { TooltipConstants } from './TooltipConstants';
import { type ChartTooltipOptions, useChartTooltip } from './useChartTooltip';

/** The bubble at the top of a chart. */
export function TooltipContainer({
  children,
  onLayout,
  style,
}: {
  children: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** An animated style may place it. */
  style?: AnimatedProps<ViewProps>['style'];
}) {
  const backgroundColor = readColor('tooltip', useTheme(), 'DEFAULT');
  // The bubble lies over the chart, so `pointerEvents` has to let touches through to it. `style`
  // comes last and may override the bubble's own look.
  return (
    <Animated.View
      pointerEvents="none"
      onLayout={onLayout}
      style={[styles.bubble, { backgroundColor }, style]}
    >
      {children}
    </Animated.View>
  );
}

/** A text over the finger on a chart. */
export function Tooltip({
  text,
  ...options
}: ChartTooltipOptions & { text: string | SharedValue<string> }) {
  const { tooltipStyle, onTooltipLayout } = useChartTooltip(options);
  return (
    <TooltipContainer onLayout={onTooltipLayout} style={tooltipStyle}>
      <AnimatedText type="body4" tone="neutral" text={text} />
    </TooltipContainer>
  );
}

/**
 * `minWidth` is also the hook's first guess at the width, so a short text is centred before its
 * first layout.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    left: 0,
    top: TooltipConstants.topSpacing,
    minWidth: TooltipConstants.minWidth,
    paddingHorizontal: TooltipConstants.paddingHorizontal,
    paddingVertical: TooltipConstants.padding,
    borderRadius: TooltipConstants.borderRadius,
    alignItems: 'center',
  },
});
