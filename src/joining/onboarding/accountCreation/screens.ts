/*
 * Gathers the components behind the sign-up routes, nearly all from the onboarding package. The
 * bare import of `./config` is there for its side effect: without it, the package's screens would
 * render without this app's settings.
 */
import {
  OnboardingAccountAlreadyExists,
  OnboardingAccountCreationConfirmation,
  OnboardingActivationSignin,
  OnboardingConfirmAccount,
  OnboardingCountry,
  OnboardingCountrySelectPanel,
  OnboardingEmail,
  OnboardingReferralCodePanel,
  OnboardingRegionSelectPanel,
  OnboardingVerifyEmail,
} from '@frontend/onboarding-accounts-mobile';
import { AccountCreation } from './AccountCreation';
import './config';

export const screens = {
  AccountCreation,
  OnboardingEmail,
  OnboardingVerifyEmail,
  OnboardingActivationSignin,
  OnboardingConfirmAccount,
  OnboardingAccountAlreadyExists,
  OnboardingCountry,
  OnboardingCountrySelectPanel,
  OnboardingRegionSelectPanel,
  OnboardingReferralCodePanel,
  OnboardingAccountCreationConfirmation,
};
