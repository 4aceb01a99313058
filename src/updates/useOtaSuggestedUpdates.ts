/*
 * Turns the state of `expo-updates` into an offer that the interface can show. The manifests of
 * the running and the downloaded update are compared by their critical index, and an update that
 * counts as forced is not offered here. Accepting an offer reloads the app into the new bundle.
 */
import { isRecord } from '@frontend/guards';
import { getLogger } from '@frontend/logger';
import { reloadAsync, useUpdates } from 'expo-updates';

const logger = getLogger('updates');

export type SuggestedUpdate =
  { isAvailable: false } | { isAvailable: true; isApplyingUpdate: boolean; install: () => void };

/** An update carries the settings of the app that it was built from. */
function getCriticalIndex(manifest: unknown): number {
  // Walks down one key at a time; a step that meets anything but a record gives undefined instead
  // of throwing.
  const index = ['extra', 'expoClient', 'extra', 'otaUpdateCriticalIndex'].reduce(
    (value, key) => (isRecord(value) ? value[key] : undefined),
    manifest,
  );
  // A missing or unreadable index is NaN and counts as 0, while a numeric text such as "3" counts
  // as 3.
  return Number(index) || 0;
}

/**
 * From index 2 to 3 the difference is 1, so the update is forced. From 3 to 3, or back to 2, it is
 * suggested.
 */
export const getUpdateType = (manifests: { currentManifest: unknown; nextManifest: unknown }) =>
  getCriticalIndex(manifests.nextManifest) - getCriticalIndex(manifests.currentManifest) >= 1
    ? 'forced'
    : 'suggested';

function install(): void {
  reloadAsync().catch((error) =>
    logger.warn('The update could not be applied', { extra: { error: String(error) } }),
  );
}

/** Offers an update that has been downloaded, and that the customer may put off. */
export function useOtaSuggestedUpdates(): SuggestedUpdate {
  const { currentlyRunning, downloadedUpdate, isUpdatePending, isRestarting } = useUpdates();
  // Comes first, so that the offer stays in view as being applied; its `install` does nothing,
  // which keeps a second press from reloading again.
  if (isRestarting) return { isAvailable: true, isApplyingUpdate: true, install: () => undefined };
  const type = getUpdateType({
    currentManifest: currentlyRunning.manifest,
    nextManifest: downloadedUpdate?.manifest,
  });
  // Without a download the next index is 0 and the type may well be "suggested", so the pending
  // flag has to be checked too.
  return isUpdatePending && type === 'suggested'
    ? { isAvailable: true, isApplyingUpdate: false, install }
    : { isAvailable: false };
}
