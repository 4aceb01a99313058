/*
 * Registers the trade reducer under the state key `ptl`, together with its effects.
 */
import { defineFeature } from '../registry';
import { ptlEffects } from './ptlEffects';
import { ptlReducer } from './ptlSlice';

export const feature = defineFeature({
  reducers: { ptl: ptlReducer },
  effects: { ptlEffects },
});
