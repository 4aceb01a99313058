/*
 * Registers the verification area with the app: its routes, flags, links, startup work and
 * effects. Screens and startup are given as dynamic imports, while the banner configuration and
 * the sign-out effect are imported directly.
 */
import { setOnboardingConfig } from '@frontend/onboarding-mobile';
import { defineFeature, modal, screen } from '../../../base/registry';
import { bannerConfig } from './bannerConfig';
import { flags } from './flags';
import { forgetPictures$ } from './forgetPictures';

// Runs as soon as this module is imported, so the configuration is in place without any component
// being mounted.
setOnboardingConfig(bannerConfig);

/**
 * The type arguments state each route's parameters: CoolOff can't be opened without its flag,
 * while FullScreenBannerVerifying and PendingVerification also accept undefined.
 */
export const routes = {
  root: {
    CoolOff: modal<{ isAfterVerification: boolean }>(),
    // It leaves by itself, once the sign-out has taken effect.
    FullScreenBannerCorporateAccount: modal({
      access: 'everybody',
      options: { gestureEnabled: false },
    }),
    FullScreenBannerExpressLoading: modal(),
    FullScreenBannerIdentityVerified: modal(),
    FullScreenBannerVerifying: modal<{ navigateOnClose?: string } | undefined>(),
    FullScreenBannerWelcome: modal({ access: 'visitor' }),
    OnboardingSpinToWinActivation: screen(),
    PendingVerification: modal<{ flowName?: string; flowTitle?: string } | undefined>(),
    VerificationDeeplink: modal(),
    VerificationRequirements: modal(),
  },
};

export const feature = defineFeature({
  routes,
  flags,
  screens: () => import('./screens'),
  preload: false,
  startup: () => import('./Startup'),
  promptRank: 0,
  effects: { verificationEffects: [forgetPictures$] },
  links: {
    verify: { route: 'VerificationDeeplink' },
    welcome: { route: 'FullScreenBannerWelcome' },
  },
});
