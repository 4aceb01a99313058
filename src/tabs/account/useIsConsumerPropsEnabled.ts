/*
 * Declares the `consumer_props` gate's type globally and reads its value.
 */
import { useGate } from '@frontend/statsig';

declare global {
  interface DeclaredExperiments {
    consumer_props: 'gate';
  }
}

export const useIsConsumerPropsEnabled = (): { enabled: boolean } => ({
  enabled: useGate('consumer_props').value,
});
