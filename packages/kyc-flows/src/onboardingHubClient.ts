/*
 * Takes the onboarding hub operations out of one shared object and exports each call beside its
 * `CacheKeys` partner. The object is read once, as the module loads: a name that it lacks at run
 * time gives an undefined export, and a property replaced later is not picked up.
 */
import { onboardingHubOperations } from '@frontend/zweb-internal-handlers';

export const {
  getV0KycOnboardingHubBixoEcho,
  getV0KycOnboardingHubBixoEchoCacheKeys,
  getV0KycOnboardingHubBixoGetFeatureGate,
  getV0KycOnboardingHubBixoGetFeatureGateCacheKeys,
  getV0KycOnboardingHubBixoGetFlow,
  getV0KycOnboardingHubBixoGetFlowCacheKeys,
  getV0KycOnboardingHubBixoGetFlows,
  getV0KycOnboardingHubBixoGetFlowsCacheKeys,
  getV0KycOnboardingHubBixoIntents,
  getV0KycOnboardingHubBixoIntentsCacheKeys,
  getV0KycOnboardingHubBixoOnboardingTarget,
  getV0KycOnboardingHubBixoOnboardingTargetCacheKeys,
  getV0KycOnboardingHubBixoPing,
  getV0KycOnboardingHubBixoPingCacheKeys,
  postV0KycOnboardingHubBixoOnboardingTargetRequirements,
  postV0KycOnboardingHubBixoOnboardingTargetRequirementsCacheKeys,
  postV0KycOnboardingHubBixoVerificationSmsOtpStart,
  postV0KycOnboardingHubBixoVerificationSmsOtpStartCacheKeys,
  postV0KycOnboardingHubBixoVersion,
  postV0KycOnboardingHubBixoVersionCacheKeys,
} = onboardingHubOperations;
