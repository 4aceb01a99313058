/*
 * Bundles the assets reducer, the asset and websocket effects and the flags into one feature
 * definition.
 */
import { assetsReducer } from '../../base/appLoading';
import { defineFeature } from '../../base/registry';

import { assetsEffects } from './assetsEffects';
import { flags } from './flags';
import { websocketEffects } from './websocket';

export const feature = defineFeature({
  reducers: { assets: assetsReducer },
  effects: { assetsEffects, websocketEffects },
  flags,
});
