/*
 * Registers the security state, its effects and the fraud SDK provider with the app as one
 * feature.
 */
import { defineFeature } from '../../base/registry';
import { FraudSdkProvider } from './FraudSdkProvider';
import { securityEffects } from './securityEffects';
import { securityReducer } from './securitySlice';

export const feature = defineFeature({
  reducers: { security: securityReducer },
  effects: { securityEffects },
  providers: [FraudSdkProvider],
});
