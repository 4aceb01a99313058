/*
 * Remembers on the device whether an introduction was seen; the exported setter only turns it on.
 */
import { defineStoredValue } from '@frontend/storage';

const hasSeenIntro = defineStoredValue('has_seen_tokenized_assets_bundles_unlock_intro', {
  default: false,
  owner: 'device',
});

export const getHasSeenTokenizedAssetsBundlesUnlockIntro = hasSeenIntro.get;
export const setHasSeenTokenizedAssetsBundlesUnlockIntro = () => hasSeenIntro.set(true);
