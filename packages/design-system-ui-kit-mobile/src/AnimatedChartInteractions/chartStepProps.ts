import type { ViewProps } from 'react-native';
import type { ChartStepHandlers } from './chartSteps';

/**
 * Screen readers step through a chart by swiping up and down. They don't tell when they leave it,
 * so an entry is said but not selected.
 */
export const chartStepProps = ({ onStep }: ChartStepHandlers): ViewProps => ({
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent: { actionName } }) =>
    onStep(actionName === 'increment' ? 'later' : 'earlier'),
});
