import { useOtaSuggestedUpdates } from '@frontend/ota-updates-manager';
import { useGate } from '@frontend/statsig';
import { newestVersion } from './newestVersion';

declare global {
  interface DeclaredExperiments {
    consumer_mobile_app_update_available: 'gate';
  }
}

type AppUpdateNotification =
  | { isAvailable: false }
  | { isAvailable: true; isApplyingUpdate: boolean; install: () => void; type: 'store' | 'ota' };

const openNewest = () => void newestVersion.open();

/** A new version in the store comes first: it holds whatever an update over the air would bring. */
export function useAppUpdateNotification(): AppUpdateNotification {
  const isOffered = useGate('consumer_mobile_app_update_available').value;
  const overTheAir = useOtaSuggestedUpdates();
  if (isOffered && !newestVersion.isRunning()) {
    return { isAvailable: true, isApplyingUpdate: false, install: openNewest, type: 'store' };
  }
  return overTheAir.isAvailable ? { ...overTheAir, type: 'ota' } : { isAvailable: false };
}
