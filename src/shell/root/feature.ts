/*
 * Registers the root's effects and flags with the app's feature registry.
 */
import { defineFeature } from '../../base/registry';
import { appEffects } from './appEffects';
import { flags } from './flags';
import { trackingEffects } from './trackingEffects';

export const feature = defineFeature({
  effects: { appEffects, trackingEffects },
  flags,
});
