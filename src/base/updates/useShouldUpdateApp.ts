import { useGate } from '@frontend/statsig';
import { newestVersion } from './newestVersion';

declare global {
  interface DeclaredExperiments {
    consumer_mobile_nudge_to_update: 'gate';
  }
}

/** Whether the app has to be updated from the store. */
export const useShouldUpdateApp = (): boolean =>
  useGate('consumer_mobile_nudge_to_update').value && !newestVersion.isRunning();
