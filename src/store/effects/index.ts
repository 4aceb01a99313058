import type { EffectList } from '@frontend/app-core';
import { zendeskMessagingEffects } from '@frontend/support-center-mobile';
import { appLoadingEffects } from '../../appLoading/appLoadingEffects';
import { creditCardEffects } from '../../funding/creditCard/creditCardEffects';
import { assetsEffects } from '../../markets/assetsEffects';
import { websocketEffects } from '../../markets/websocket';
import { onboardingEffects } from '../../onboarding/onboardingEffects';
import { preferencesEffects } from '../../preferences/preferencesEffects';
import { rewardsEffects } from '../../rewards/rewardsEffects';
import { appEffects } from '../../root/appEffects';
import { trackingEffects } from '../../root/trackingEffects';
import { securityEffects } from '../../security/securityEffects';
import { ptlEffects } from '../../trade/ptlEffects';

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
