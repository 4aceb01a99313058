/*
 * Draws a row of dots, full for the steps that are done and faint for the rest. The row compares
 * each zero-based index with the count of done steps, so a count of 2 fills dots 0 and 1. Each dot
 * then fades by itself when its flag flips.
 */
import { useTextColor } from '@frontend/design-system-core';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Layout } from '../Layout';

const FADE = { duration: 300, easing: Easing.linear };
const INACTIVE_OPACITY = 0.16;

/**
 * Memoized so that a new count renders only the dots whose flag has changed.
 */
export const StepIndicatorItem = memo(function StepIndicatorItem({ active }: { active: boolean }) {
  const backgroundColor = useTextColor({ tone: 'brand' });
  const fade = useAnimatedStyle(
    () => ({ opacity: withTiming(active ? 1 : INACTIVE_OPACITY, FADE) }),
    [active],
  );
  return <Animated.View style={[styles.dot, { backgroundColor }, fade]} />;
});

/** A dot for each step; `current` counts those that are done. */
export const StepIndicator = ({ current, total }: { current: number; total: number }) => (
  <Layout gap={4} horizontal>
    {Array.from({ length: total }, (_unused, step) => step).map((step) => (
      <StepIndicatorItem key={step} active={current > step} />
    ))}
  </Layout>
);

const styles = StyleSheet.create({
  dot: { width: 16, height: 16, borderRadius: 8 },
});
