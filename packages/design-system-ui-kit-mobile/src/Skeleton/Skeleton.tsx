import { type SpacingProps, useCoreColors, useSpacingStyle } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyframesView, keyframes } from '../primitives';

export interface SkeletonProps extends SpacingProps {
  style?: StyleProp<ViewStyle>;
  /** Give the placeholder its size; further skeletons among them show as darker blocks. */
  children?: ReactNode;
  testID?: string;
}

const pulse = keyframes({
  animationName: { from: { opacity: 1 }, to: { opacity: 0.5 } },
  animationDuration: 900,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

/** A placeholder of the given shape, or of its children's size, while content loads. */
export function Skeleton(props: SkeletonProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { style, children, testID } = restProps;
  const { grey } = useCoreColors();
  const backgroundColor = grey[children ? 'opacity-12' : 'opacity-24'];
  return (
    <KeyframesView
      style={[{ backgroundColor }, pulse, style, spacingStyle]}
      testID={testID}
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      {children}
    </KeyframesView>
  );
}
