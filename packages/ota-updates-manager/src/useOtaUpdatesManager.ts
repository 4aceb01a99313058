import { useSyncExternalStore } from 'react';
import { createUpdatesManager } from './createUpdatesManager';
import { updateService } from './updateService';

export const otaUpdates = createUpdatesManager(updateService);

export interface OtaUpdatesManager {
  state: ReturnType<typeof otaUpdates.getState>;
  /** Looks for an update and downloads it. */
  checkForUpdate: () => Promise<void>;
  /** Applies the pending update, for which the app starts again. */
  installUpdate: () => Promise<void>;
}

export const useOtaUpdatesManager = (): OtaUpdatesManager => ({
  state: useSyncExternalStore(otaUpdates.subscribe, otaUpdates.getState),
  checkForUpdate: otaUpdates.checkForUpdate,
  installUpdate: otaUpdates.installUpdate,
});
