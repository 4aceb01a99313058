import { Foundation } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type AnimatedProps } from 'react-native-reanimated';

type AnimatedStyle = AnimatedProps<React.ComponentProps<typeof View>>['style'];
type OnLayout = (event: LayoutChangeEvent) => void;

/** Drawn only for its height. */
export const HiddenMeasurementView = ({
  children,
  onLayout,
}: {
  children: ReactNode;
  onLayout: OnLayout;
}) => (
  <View aria-hidden pointerEvents="none" style={styles.hidden}>
    <View onLayout={onLayout} style={styles.content}>
      {children}
    </View>
  </View>
);

interface AnimatedContentWrapperProps {
  children: ReactNode;
  animatedStyle: AnimatedStyle;
  expanded: boolean;
  /** The style alone then decides how much of the content shows. */
  useAbsolute?: boolean;
}

export const AnimatedContentWrapper = ({
  children,
  animatedStyle,
  expanded,
  useAbsolute = true,
}: AnimatedContentWrapperProps) => (
  <Animated.View style={[styles.wrapper, animatedStyle]}>
    {/* For phones only: in a browser, a plain element can't have this state. */}
    <View
      accessibilityState={{ expanded }}
      style={[styles.content, useAbsolute && styles.absolute]}
    >
      {children}
    </View>
  </Animated.View>
);

interface ExpandableProps {
  readMoreContent: ReactNode;
  handleExpandedLayout: OnLayout;
  handleCollapsedLayout: OnLayout;
  animatedStyle: AnimatedStyle;
  expanded: boolean;
  readMoreLinkButton: ReactNode;
}

interface MeasuredContentProps extends ExpandableProps {
  expandedText: ReactNode;
  collapsedText: ReactNode;
}

/** Opens from the first three lines of its text to all of it. */
export function TruncatedContent({
  expandedText,
  collapsedText,
  readMoreContent,
  handleExpandedLayout,
  handleCollapsedLayout,
  animatedStyle,
  expanded,
  readMoreLinkButton,
}: MeasuredContentProps) {
  const whole = (
    <>
      {expandedText}
      {readMoreContent}
    </>
  );
  return (
    <View>
      <HiddenMeasurementView onLayout={handleExpandedLayout}>{whole}</HiddenMeasurementView>
      <HiddenMeasurementView onLayout={handleCollapsedLayout}>
        {collapsedText}
      </HiddenMeasurementView>
      <AnimatedContentWrapper animatedStyle={animatedStyle} expanded={expanded}>
        {whole}
      </AnimatedContentWrapper>
      {readMoreLinkButton}
    </View>
  );
}

/** Always shows its whole text, and opens to what there is beyond it. */
export const NonTruncatedContent = ({ text, ...props }: ExpandableProps & { text: ReactNode }) => (
  <TruncatedContent {...props} collapsedText={text} expandedText={text} />
);

const styles = StyleSheet.create({
  hidden: { position: 'absolute', top: 0, left: 0, width: '100%', opacity: 0 },
  wrapper: { width: '100%', overflow: 'hidden' },
  content: { width: '100%', gap: Foundation.spacing[3] },
  absolute: { position: 'absolute', top: 0 },
});
