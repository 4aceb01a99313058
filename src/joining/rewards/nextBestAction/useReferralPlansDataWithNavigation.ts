import { useReferralPlansData, useRewardsNavigation } from '@frontend/rewards-mobile';
import { useCallback } from 'react';

/** The customer's referrals, and the way to their screen while there is a plan for it. */
export function useReferralPlansDataWithNavigation(blockQueries = false) {
  const data = useReferralPlansData({ blockQueries });
  const { referralUserType } = data;
  const { referrals } = useRewardsNavigation();
  const open = useCallback(
    () => referralUserType && referrals.navigateToReferrals(referralUserType),
    [referrals, referralUserType],
  );
  return { ...data, onPress: referralUserType && open };
}
