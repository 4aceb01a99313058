/*
 * Registers the loading effects and their reducer, under the key that its selectors read.
 */
import { defineFeature } from '../registry';
import { appLoadingEffects } from './appLoadingEffects';
import { appLoadingReducer } from './appLoadingSlice';

export const feature = defineFeature({
  reducers: { appLoading: appLoadingReducer },
  effects: { appLoadingEffects },
});
