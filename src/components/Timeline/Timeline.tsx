/*
 * Lays out steps in a column, each with a marker, and draws one spine behind the markers. The
 * spine is a single absolutely positioned view, not a piece per step, so its lower end has to be
 * measured: the last step reports its height, and the spine stops at the centre of that step's
 * marker.
 */
import { Foundation } from '@frontend/design-system-core';
import { Check, CircleSmall, Clock } from '@frontend/design-system-icons';
import {
  CircleIcon,
  Layout,
  type LayoutProps,
  Text,
  TextLink,
  useCircleIconStyles,
} from '@frontend/design-system-ui-kit-mobile';
import { Children, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';

const { spacing } = Foundation;

export const MARKER_COLUMN_WIDTH = spacing[7];

/**
 * The keys are also the allowed values of a step's state, through TimelineStatus.
 */
const MARKERS = {
  done: { icon: Check, emphasis: 'high', tone: 'positive' },
  current: { icon: Clock, emphasis: 'high', tone: 'brand' },
  upcoming: { icon: CircleSmall, emphasis: 'low', tone: 'neutral' },
} as const;

export type TimelineStatus = keyof typeof MARKERS;

export const TimelineMarker = ({ status }: { status: TimelineStatus }) => (
  <CircleIcon {...MARKERS[status]} size="xs" />
);

interface TimelineItemProps {
  state: TimelineStatus;
  title: string;
  description: string;
  actionLabel?: string;
  onActionPress?: () => void;
}

/**
 * The link needs both a label and a handler; with one alone, nothing is shown.
 */
export const TimelineItem = ({ actionLabel, onActionPress, ...step }: TimelineItemProps) => (
  <Layout align="start" gap={4} horizontal>
    <View style={styles.marker}>
      <TimelineMarker status={step.state} />
    </View>
    <Layout flex>
      <Text ellipsizeMode="tail" numberOfLines={1} tone="primary" type="label2">
        {step.title}
      </Text>
      <Text tone="neutral" type="body3">
        {step.description}
      </Text>
    </Layout>
    {actionLabel && onActionPress && <TextLink text={actionLabel} onPress={onActionPress} />}
  </Layout>
);

function Steps({ children, ...layout }: LayoutProps) {
  // Drops null and false children, so a step left out by a condition neither counts nor gets the
  // wrapper meant for the last one.
  const steps = Children.toArray(children);
  // A rough value for the first frame, until the last step has been measured.
  const [bottom, setBottom] = useState<number>(spacing[6]);
  const { backgroundColor } = useCircleIconStyles({
    ...MARKERS.upcoming,
    size: 'xs',
    variant: 'filled',
  });
  // A single step has nothing to join. This return must stay below the hooks, as the number of
  // steps can change between renders.
  if (steps.length < 2) return <Layout {...layout}>{steps}</Layout>;

  // Measures from the column's bottom up to the last marker's centre. If that centre lies 20 below
  // the top of a step 80 high, bottom becomes 60. A longer description changes the height and so
  // moves the end again.
  const endAtLastMarker = ({ nativeEvent }: LayoutChangeEvent) =>
    setBottom(Math.max(0, nativeEvent.layout.height - (spacing[3] + MARKER_COLUMN_WIDTH / 2)));
  // The spine comes first so that the markers are painted over it.
  return (
    <Layout {...layout}>
      <Layout gap={4}>
        <View style={[styles.spine, { backgroundColor, bottom }]} testID="TimelineSpine" />
        {steps.slice(0, -1)}
        <View onLayout={endAtLastMarker}>{steps.at(-1)}</View>
      </Layout>
    </Layout>
  );
}

/** A column of steps, joined by a spine that ends in the last marker. */
export const Timeline = Object.assign(Steps, { Item: TimelineItem });

/**
 * The spine's start offset centres it within the marker column.
 */
const styles = StyleSheet.create({
  marker: { width: MARKER_COLUMN_WIDTH, alignItems: 'center', marginTop: spacing[3] },
  spine: {
    position: 'absolute',
    top: spacing[4],
    start: (MARKER_COLUMN_WIDTH - spacing[1]) / 2,
    width: spacing[1],
    pointerEvents: 'none',
  },
});
