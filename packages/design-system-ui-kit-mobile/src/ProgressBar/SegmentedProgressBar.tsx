/*
 * Draws a row of equal segments and fills as many as `value` says. The themed version turns a tone
 * into two colours, and the foundation version draws with the colours it is given. `readProgress`
 * supplies just the accessibility values here, as the filling is decided segment by segment.
 */
import {
  createComponentWithFoundation,
  Foundation,
  type Tone,
  useCoreColors,
  useSpacingStyle,
  useTextColor,
} from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { BAR_HEIGHTS, type ProgressProps, type ProgressSize, readProgress } from './progressProps';

/**
 * `min` and `max` are left out because the range is fixed: from 0 to the number of segments.
 */
interface Segments extends Omit<ProgressProps, 'min' | 'max'> {
  /** How many there are; `value` says how many of them are filled. */
  segments: number;
  size?: ProgressSize;
}

export interface SegmentedProgressBarProps extends Segments {
  tone?: Tone;
}

/**
 * Calls hooks while it builds the object, so it may run only during a render. A tone that is
 * passed as undefined also becomes `positive`.
 */
export const useSegmentedProgressBarColors = ({ tone = 'positive' }: { tone?: Tone } = {}) => ({
  backgroundColor: useCoreColors().grey['opacity-32'],
  foregroundColor: useTextColor({ tone }),
});

const transition = { transitionProperty: 'backgroundColor', transitionDuration: 300 } as const;

function FoundationSegments(props: Segments & ReturnType<typeof useSegmentedProgressBarColors>) {
  const { segments, value, size = 'sm', backgroundColor, foregroundColor } = props;
  const { spacingStyle } = useSpacingStyle(props);
  // With `segments` as the maximum, a value of 2 out of 5 is announced within 0 to 5 and not
  // within the default 0 to 1.
  const { viewProps } = readProgress({ ...props, max: segments });
  // Steps count from 1 to match `value`: 2 fills steps 1 and 2, 0 fills none, and 2.5 still fills
  // two, since a segment is never partly filled.
  const steps = Array.from({ length: segments }, (_, index) => index + 1);
  return (
    <View {...viewProps} style={[styles.row, { height: BAR_HEIGHTS[size] }, spacingStyle]}>
      {steps.map((step) => (
        <Animated.View
          key={step}
          style={[
            styles.segment,
            transition,
            { backgroundColor: step <= value ? foregroundColor : backgroundColor },
          ]}
        />
      ))}
    </View>
  );
}

const ThemedSegments = ({ tone, ...props }: SegmentedProgressBarProps) => (
  <FoundationSegments {...props} {...useSegmentedProgressBarColors({ tone })} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: Foundation.spacing[2] },
  segment: { flex: 1, borderRadius: Foundation.borderRadius[2] },
});

/** Progress through a few steps that can be counted. */
export const SegmentedProgressBar = createComponentWithFoundation(
  ThemedSegments,
  FoundationSegments,
);
