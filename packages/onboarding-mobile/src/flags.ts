/*
 * Declares the onboarding feature flags with their default values and makes them known to the type
 * system. The flags are defined in groups, which are merged into one object, and the type of that
 * object extends the global DeclaredFlags interface. A flag added to one of the groups is
 * therefore typed everywhere without a second declaration. The first two groups are also exported
 * one by one, for use apart from the merged object.
 */
import { NOT_IN_EXPERIMENT } from '@frontend/monorepo-feature-flags-legacy';
import { defineFlags, type FlagsOf } from '@frontend/monorepo-feature-flags-legacy/define';

/**
 * An entry is either a bare default or an object with a defaultValue and extra settings such as
 * alias or demo. The cast on the empty list gives its elements a type, since a bare [] says
 * nothing about what it may hold.
 */
export const onboardingFlagConfig = defineFlags({
  starterTierBlacklist: { defaultValue: [] as string[] },
  activationScreenExperiment: { defaultValue: 'Not in experiment', alias: 'messagingWards' },
  basicPiiConsolidationExperiment: {
    defaultValue: NOT_IN_EXPERIMENT,
    alias: 'boundlessMightyCracker',
  },
  enableFinraDisclaimer: { defaultValue: false, demo: true },
  emailHomeScreen: false,
  welcomeToCreate: NOT_IN_EXPERIMENT,
});

/** How the forms of a verification behave. */
export const onboardingVFlagConfig = defineFlags({
  addressAutocomplete: { defaultValue: false, demo: true },
  ukDerivativesOnboarding: { defaultValue: false, demo: true },
  shouldUseNewOnboardingSpinner: false,
  documentCancelFeedback: false,
  showFixedBulletPointsForQuillmark: false,
  showFixedBulletPointsForQuillmarkTradingAffiliations: false,
  disableRestfulAutocompleteV2: false,
  disableAddressAutocompleteV2: false,
  plaidLayer: false,
  autoAdvance: false,
  enableKycBadge: false,
  swapGpsLocationCopyMulti: 'control',
  formBottomScrollCtaEnabled: false,
  multiDocUploadStep: false,
  gpsLocationDeniedScreen: 'control',
});

/**
 * Not exported by itself, so this flag can be reached only through the merged flags below.
 */
const bannerFlags = defineFlags({ showPdslRemediationBanner: false });

/**
 * A later spread wins over an earlier one, so a name used in two groups would silently take the
 * later definition. Keep names unique across the groups.
 */
export const flags = { ...onboardingFlagConfig, ...onboardingVFlagConfig, ...bannerFlags };

/**
 * Interface merging adds these flags to whatever other modules declare on the same global
 * interface. It works from here because the imports and exports make this a module.
 */
declare global {
  // Derived from the merged object, so a group left out of flags above would lose its types as
  // well.
  interface DeclaredFlags extends FlagsOf<typeof flags> {}
}
