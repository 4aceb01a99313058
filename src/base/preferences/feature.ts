/*
 * Gathers the preferences' reducer, under the app key, with their effects and flags into one
 * feature definition.
 */
import { defineFeature } from '../registry';
import { flags } from './flags';
import { preferencesEffects } from './preferencesEffects';
import { preferencesReducer } from './preferencesSlice';

export const feature = defineFeature({
  reducers: { app: preferencesReducer },
  effects: { preferencesEffects },
  flags,
});
