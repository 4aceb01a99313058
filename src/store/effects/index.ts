import type { EffectList } from '@frontend/app-core';
import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { appEffects } from './appEffects';
import { appLoadingEffects } from './appLoadingEffects';
import { assetsEffects } from './assetsEffects';
import { creditCardEffects } from './creditCardEffects';
import { onboardingEffects } from './onboardingEffects';
import { preferencesEffects } from './preferencesEffects';
import { ptlEffects } from './ptlEffects';
import { rewardsEffects } from './rewardsEffects';
import { securityEffects } from './securityEffects';
import { trackingEffects } from './trackingEffects';
import { websocketEffects } from './websocket';

/** Each action reaches the groups in this order. */
export const consumerEffects: EffectList = [
  appEffects,
  appLoadingEffects,
  assetsEffects,
  creditCardEffects,
  onboardingEffects,
  preferencesEffects,
  ptlEffects,
  rewardsEffects,
  securityEffects,
  trackingEffects,
  websocketEffects,
  zendeskMessagingEffects,
].flat();
