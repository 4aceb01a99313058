import Constants from 'expo-constants';
import * as Updates from 'expo-updates';
import type { OtaUpdateService } from './types';

/** The platform verifies an update's signature before it says that there is one. */
export const updateService: OtaUpdateService = {
  isEnabled: Updates.isEnabled,
  // That of the scripts that came with the build lacks the build's settings.
  manifest: Updates.isEmbeddedLaunch
    ? { extra: { expoClient: Constants.expoConfig } }
    : Updates.manifest,
  async check() {
    const { isAvailable, isRollBackToEmbedded, manifest } = await Updates.checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded ? { manifest } : undefined;
  },
  async download() {
    const { isNew, isRollBackToEmbedded } = await Updates.fetchUpdateAsync();
    return isNew || isRollBackToEmbedded;
  },
  restart: () => Updates.reloadAsync(),
};
