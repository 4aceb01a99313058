import { useExperiment } from '@frontend/monorepo-feature-flags-legacy';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { referralsFeedback } from './useReferralsFeedbackTracker';

interface LeaveAction {
  type: string;
  payload?: { count?: number };
}

/** One step back, and not a way out of several screens. */
const isStepBack = ({ type, payload }: LeaveAction): boolean =>
  type === 'GO_BACK' || (type === 'POP' && payload?.count === 1);

/** Asks whoever has looked several times, and invited nobody, for the reason as they leave. */
export function useReferralsFeedbackHandler({
  referralPlan,
  enabled = true,
}: {
  referralPlan: ReferrerPlan | undefined;
  enabled?: boolean;
}): void {
  const isAsked = useExperiment('referralsFeedback') === 'A';
  const [{ referralsViewedTimes, hasInvited, feedbackSeen }] = useStoredValue(referralsFeedback);
  const hasReason = referralsViewedTimes > 1 && !hasInvited && !feedbackSeen;
  const isActive = enabled && isAsked && hasReason;
  const { addListener, referrals } = useRewardsNavigation();

  useEffect(() => {
    if (!isActive || !referralPlan) return;
    let hasFired = false;
    return addListener('beforeRemove', ({ data }) => {
      if (hasFired || !isStepBack(data.action as LeaveAction)) return;
      hasFired = true;
      // The screen is still on its way out.
      setTimeout(() => referrals.navigateToReferralsFeedback({ referralPlan }));
    });
  }, [isActive, referralPlan, addListener, referrals]);
}
