/*
 * Maps the route names of verification to the views that show them. Navigation works with the keys
 * and the app renders the values, so a view can be swapped here without touching the code that
 * opens it.
 */
import { FullScreenBannerCorporateAccountView } from '../fullScreenBanners/CorporateAccountView';
import { FullScreenBannerIdentityVerifiedView } from '../fullScreenBanners/IdentityVerifiedView';
import { FullScreenBannerWelcomeView } from '../fullScreenBanners/WelcomeView';
import {
  FullScreenBannerExpressLoadingView,
  FullScreenBannerVerifyingView,
  PendingVerificationView,
} from '../fullScreenBanners/waitingViews';
import { VerificationRequirementsView } from '../requirements/VerificationRequirementsView';
import { OnboardingSpinToWinActivationView } from '../spinToWin/OnboardingSpinToWinActivationView';
import { CoolOffView } from './CoolOffView';
import { VerificationDeeplink } from './VerificationDeeplink';

/**
 * The keys have callers elsewhere: useContinueVerification opens VerificationDeeplink by name, and
 * the referee tests expect to arrive at CoolOff and FullScreenBannerVerifying. A renamed key would
 * strand them.
 */
export const screens = {
  CoolOff: CoolOffView,
  FullScreenBannerCorporateAccount: FullScreenBannerCorporateAccountView,
  FullScreenBannerExpressLoading: FullScreenBannerExpressLoadingView,
  FullScreenBannerIdentityVerified: FullScreenBannerIdentityVerifiedView,
  FullScreenBannerVerifying: FullScreenBannerVerifyingView,
  FullScreenBannerWelcome: FullScreenBannerWelcomeView,
  OnboardingSpinToWinActivation: OnboardingSpinToWinActivationView,
  PendingVerification: PendingVerificationView,
  VerificationDeeplink,
  VerificationRequirements: VerificationRequirementsView,
};
