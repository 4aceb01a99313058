/*
 * Lists the steps of the agent's work under a title, each with a dot coloured by its status. The
 * title goes through `useAgentWords` first, while the step labels are shown as they come.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import type { ProgressTimelineItem } from '../projection/types';
import { useAgentWords } from '../useAgentWords';
import { BorderedBlock } from './BorderedBlock';

/**
 * Takes any string, so a status not listed here gets the pale divider colour instead of failing.
 */
function useDotColor(status: string): string {
  const theme = useTheme();
  switch (status) {
    case 'active':
      return readColor('TYPE&ICONS', theme, 'neutral');
    case 'done':
      return readColor('notification', theme, 'content-title-positive');
    case 'failed':
      return readColor('notification', theme, 'content-title-negative');
    default:
      return readColor('divider', theme, 'DEFAULT');
  }
}

/**
 * A component of its own because `useDotColor` is a hook: called straight from the `map`, the
 * number of hooks would change with the number of steps, which React forbids.
 */
function Step({ label, status }: { label: string; status: string }) {
  return (
    <View style={styles.step}>
      <View style={[styles.dot, { backgroundColor: useDotColor(status) }]} />
      <Text flexShrink={1} tone="neutral" type="body3">
        {label}
      </Text>
    </View>
  );
}

/** What the agent is doing, and has done, for its answer. */
export const ProgressTimelineCard = ({
  item: { title, steps },
}: {
  item: Pick<ProgressTimelineItem, 'title' | 'steps'>;
}) => (
  <BorderedBlock title={useAgentWords()(title)}>
    {steps.map(({ id, label, status }) => (
      <Step key={id} label={label} status={status} />
    ))}
  </BorderedBlock>
);

const { spacing, borderRadius } = Foundation;

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  dot: { width: 8, height: 8, borderRadius: borderRadius[2] },
});
