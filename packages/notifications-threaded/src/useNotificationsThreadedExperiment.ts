/*
 * Reads the experiment and reports it enabled for the exact value 'Variant' alone.
 */
import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';

export function useNotificationsThreadedExperiment() {
  const variant = useExperiment('notificationsThreadedView');
  return { isEnabled: variant === 'Variant', variant };
}
