import { defineFeature } from '../../base/registry';
import { assetsEffects } from './assetsEffects';
import { assetsReducer } from './assetsSlice';
import { flags } from './flags';
import { websocketEffects } from './websocket';

export const feature = defineFeature({
  reducers: { assets: assetsReducer },
  effects: { assetsEffects, websocketEffects },
  flags,
});
