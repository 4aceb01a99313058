/*
 * Shows a spinner, a title and a list of steps while a move is under way. The hook derives one
 * status per step from the list alone, so the marks show usual progress and not what the backend
 * reports; the caller has to replace this screen once the outcome is known.
 */
import { CheckCircle, Circle } from '@frontend/design-system-icons';
import { Layout, LoadingSpinner, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDefiLoaderSteps } from '@frontend/earn-sdk';

/**
 * A fixed width keeps the labels in one column, whichever icon stands before them.
 */
const MARK = { width: 24, alignItems: 'center' } as const;
const GROWING = { flexGrow: 1 };

interface Props {
  title: string;
  /** In the order in which they usually happen; the last one lasts until the end is known. */
  steps: readonly string[];
}

/** Tells what goes on while a network does its work. */
export function DefiLoader({ title, steps }: Props) {
  const { stepStatuses } = useDefiLoaderSteps({ steps });
  return (
    <Screen hasSafeArea spacingHorizontal={5} testID="DefiLoader">
      <Layout align="center" gap={8} justify="center" style={GROWING}>
        <LoadingSpinner size="lg" />
        <Text accessibilityRole="header" aria-live="polite" textAlign="center" type="editorial4">
          {title}
        </Text>
        <Layout gap={4}>
          {steps.map((step, place) => {
            // Statuses are matched to steps by position, while the text of a step is its React
            // key, so two steps must not read the same.
            const status = stepStatuses[place];
            const isPending = status === 'pending';
            return (
              <Layout key={step} align="center" gap={3} horizontal>
                <Layout style={MARK}>
                  {status === 'completed' ? (
                    <CheckCircle size="sm" tone="positive" />
                  ) : (
                    <Circle size="sm" tone={isPending ? 'dimmed' : 'brand'} />
                  )}
                </Layout>
                <Text tone={isPending ? 'dimmed' : 'primary'} type="body1">
                  {step}
                </Text>
              </Layout>
            );
          })}
        </Layout>
      </Layout>
    </Screen>
  );
}
