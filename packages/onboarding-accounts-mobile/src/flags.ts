import {
  LEGACY_NOT_IN_EXPERIMENT,
  NOT_IN_EXPERIMENT,
  useBooleanFlag,
} from '@frontend/monorepo-feature-flags-legacy';
import {
  defineFlags,
  type FlagKey,
  type FlagsOf,
} from '@frontend/monorepo-feature-flags-legacy/define';

const experiment = (alias: string) => ({ defaultValue: NOT_IN_EXPERIMENT, alias });

export const flags = defineFlags({
  enableConsumerObOverhaul: false,
  enableFinraDisclaimer: { defaultValue: false, demo: true },
  enableEmiDisclaimer: { defaultValue: false, demo: true },
  micaMoblieOnboarding: { defaultValue: false, demo: true },
  isReferralFlowEnabled: { defaultValue: false, alias: 'pumpkinEagleFloor', demo: true },
  emailHomeScreen: false,
  activationScreenExperiment: { defaultValue: LEGACY_NOT_IN_EXPERIMENT, alias: 'messagingWards' },
  onboardingSpinToWinExperiment: {
    defaultValue: NOT_IN_EXPERIMENT,
    alias: 'spinWheelCircle',
    demo: 'A',
  },
  welcomeScreenExperiment: experiment('leslinnGreatstorm'),
  welcomeScreenNonSpinToWinExperiment: experiment('welcomeScreenNonSpinToWinExperiment'),
  passwordRevealKeyboardExperiment: experiment('password-reveal-keyboard-experiment'),
  welcomeToCreate: NOT_IN_EXPERIMENT,
  enableGeoIPAutoPopulation: {
    defaultValue: false,
    alias: 'onboardingEnableGeoIPAutoPopulation',
    demo: true,
  },
  proSingleWelcomeScreenExperiment: experiment('proSingleWelcomeScreenExperiment'),
  socialSignInEnabled: { defaultValue: false, demo: true },
  socialSignUpEnabled: experiment('social-sign-up-enabled'),
});

export const onboardingAccountCreationFlagConfig = flags;

export const useAccountCreationFeatureFlag = (key: FlagKey<boolean> & keyof typeof flags) =>
  useBooleanFlag(key);

declare global {
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
  interface DeclaredExperiments {
    sso_kyc_priming_v1: 'experiment';
    pro_mobile_phase1_redesign: 'experiment';
    enable_auto_earn_consent: 'gate';
  }
}
