import { defineFeature } from '../registry';
import { securityEffects } from './securityEffects';
import { securityReducer } from './securitySlice';

export const feature = defineFeature({
  reducers: { security: securityReducer },
  effects: { securityEffects },
});
