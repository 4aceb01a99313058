/*
 * Registers onboarding with the app: one modal route, its screens and its effects.
 */
import { defineFeature, modal } from '../registry';
import type { FtueBannerType } from './banners/ftueBanner';
import { onboardingEffects } from './onboardingEffects';

export const routes = {
  root: { FtueFullScreenBanner: modal<{ ftueBannerType: FtueBannerType }>() },
};

export const feature = defineFeature({
  routes,
  // Imported on demand, so the screens' code is not loaded along with this definition.
  screens: () => import('./screens'),
  effects: { onboardingEffects },
});
