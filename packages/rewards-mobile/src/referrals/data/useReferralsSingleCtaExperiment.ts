import { useRewardExperiment } from '@frontend/rewards-core';

/** Offers the invitation alone, without a button that copies the code. */
export function useReferralsSingleCtaExperiment() {
  const { variant, isLoading } = useRewardExperiment('referral_share_copy_code_cta_removal_v1');
  return { variant: variant || 'CONTROL', isEnabled: variant === 'A', isLoading };
}
