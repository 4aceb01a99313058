import { openStore } from '@frontend/linking';
import { useOtaSuggestedUpdates } from '@frontend/ota-updates-manager';
import { useGate } from '@frontend/statsig';

declare global {
  interface DeclaredExperiments {
    consumer_mobile_app_update_available: 'gate';
  }
}

type AppUpdateNotification =
  | { isAvailable: false }
  | { isAvailable: true; isApplyingUpdate: boolean; install: () => void; type: 'store' | 'ota' };

const openListing = () => void openStore('vorlan-consumer');

/** A new version in the store comes first: it holds whatever an update over the air would bring. */
export function useAppUpdateNotification(): AppUpdateNotification {
  const isInStore = useGate('consumer_mobile_app_update_available').value;
  const overTheAir = useOtaSuggestedUpdates();
  if (isInStore) {
    return { isAvailable: true, isApplyingUpdate: false, install: openListing, type: 'store' };
  }
  return overTheAir.isAvailable ? { ...overTheAir, type: 'ota' } : { isAvailable: false };
}
