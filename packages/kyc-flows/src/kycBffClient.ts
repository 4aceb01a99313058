import { kycBffOperations } from '@frontend/zweb-internal-handlers';

export const {
  getV0KycBffEcho,
  getV0KycBffEchoCacheKeys,
  getV0KycBffGetFlow,
  getV0KycBffGetFlowCacheKeys,
  getV0KycBffGetFlows,
  getV0KycBffGetFlowsCacheKeys,
  getV0KycBffIntents,
  getV0KycBffIntentsCacheKeys,
  getV0KycBffOnboardingTarget,
  getV0KycBffOnboardingTargetCacheKeys,
  getV0KycBffPing,
  getV0KycBffPingCacheKeys,
  postV0KycBffConsumerWaitlist,
  postV0KycBffConsumerWaitlistCacheKeys,
  postV0KycBffOnboardingTargetRequirements,
  postV0KycBffOnboardingTargetRequirementsCacheKeys,
  postV0KycBffVerificationSmsOtpStart,
  postV0KycBffVerificationSmsOtpStartCacheKeys,
  postV0KycBffVersion,
  postV0KycBffVersionCacheKeys,
} = kycBffOperations;
