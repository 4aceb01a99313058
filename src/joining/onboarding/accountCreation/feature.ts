/*
 * Declares the sign-up to the app's registry: its routes with their parameters, its screens, its
 * startup work and the link that activates an account. Screens and startup code sit behind dynamic
 * imports, so registering the feature doesn't load them.
 */
import type { ActivationParams, SignUpParams } from '@frontend/onboarding-accounts-mobile';
import type { IdentityProvider } from '@frontend/security-mobile';
import { openRoute } from '../../../base/navigation';
import { defineFeature, modal, screen, stack } from '../../../base/registry';
import { toConfirmEmailStep } from '../../../customer/signIn';

/**
 * The names under `AccountCreation` are also the keys of `screens.ts`; keep the two in step.
 */
export const routes = {
  root: { AccountCreation: stack({ access: 'visitor', address: '/sign-up' }) },
  AccountCreation: {
    OnboardingEmail: screen<SignUpParams>(),
    OnboardingVerifyEmail: screen<ActivationParams>(),
    OnboardingActivationSignin: screen<ActivationParams>(),
    OnboardingConfirmAccount: screen(),
    OnboardingAccountAlreadyExists: screen<{ provider?: IdentityProvider } | undefined>(),
    OnboardingCountry: screen(),
    OnboardingCountrySelectPanel: modal(),
    OnboardingRegionSelectPanel: modal(),
    OnboardingReferralCodePanel: modal(),
    OnboardingAccountCreationConfirmation: screen(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 0,
  links: {
    activate: {
      route: 'AccountCreation',
      // The first segment after the link's name is the code. For a customer who is signed in,
      // nothing is opened here.
      open({ segments: [code], state }) {
        // Activating another account would put its session in the place of this customer's.
        if (!state.auth.authenticated)
          openRoute('AccountCreation', toConfirmEmailStep(state, code));
      },
    },
  },
});
