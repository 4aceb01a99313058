import type { EffectList } from '@frontend/app-core';
import { appEffects } from './appEffects';
import { appLoadingEffects } from './appLoadingEffects';
import { preferencesEffects } from './preferencesEffects';
import { ptlEffects } from './ptlEffects';
import { securityEffects } from './securityEffects';
import { sessionEffects } from './sessionEffects';
import { trackingEffects } from './trackingEffects';
import { websocketEffects } from './websocket';

/** Each action reaches the groups in this order. */
export const consumerEffects: EffectList = [
  appEffects,
  appLoadingEffects,
  preferencesEffects,
  ptlEffects,
  securityEffects,
  sessionEffects,
  trackingEffects,
  websocketEffects,
];
