import type { PanelHandle } from '@frontend/design-system-ui-kit-mobile';
import {
  getPlanRewardAmount,
  type SeenPlan,
  useReferralsPreferences,
} from '@frontend/rewards-core';
import { useRef, useState } from 'react';
import { useRewardsNavigation } from '../../navigation';
import {
  type DynamicPlanEarnedParams,
  useReferralsPayoutsToSpin,
} from './useReferralsPayoutsToSpin';

/** What the customer has been told once the sheet closes, of which plan. */
export function getSpunState({
  type,
  referrerPlan,
  refereePlan,
}: DynamicPlanEarnedParams): [planName: string, seen: SeenPlan] | undefined {
  if (type === 'referee') {
    if (!refereePlan) return undefined;
    const totalPaidAmountSeen = getPlanRewardAmount(refereePlan.currentReward).amount;
    return [refereePlan.name, { referee: { totalPaidAmountSeen } }];
  }
  if (!referrerPlan) return undefined;
  const { name, paidRewards, currentReward, isMaxedOut } = referrerPlan;
  const dates = paidRewards.flatMap((reward) => ('createdAt' in reward && reward.createdAt) || []);
  const lastPayoutDateSeen = Math.max(0, ...dates.map((date) => new Date(date).getTime()));
  // That the plan is used up is told afterwards, by a sheet of its own.
  const totalPaidAmountSeen = isMaxedOut ? undefined : getPlanRewardAmount(currentReward).amount;
  return [
    name,
    { referrer: { lastPayoutDateSeen, ...(totalPaidAmountSeen && { totalPaidAmountSeen }) } },
  ];
}

export function useReferralsDynamicPlanEarnedPanel({
  params,
}: {
  params: DynamicPlanEarnedParams;
}) {
  const sheetRef = useRef<PanelHandle>(null);
  const { goBack } = useRewardsNavigation();
  const { preferences, updatePreferences } = useReferralsPreferences();
  // Another device may mark them as seen while they are spun here.
  const [payoutsToSpin] = useState(useReferralsPayoutsToSpin(params, preferences));
  return {
    sheetRef,
    payoutsToSpin,
    handleClose: () => void sheetRef.current?.dismiss(),
    handleDismiss() {
      const spun = getSpunState(params);
      if (spun) updatePreferences(...spun);
      goBack();
    },
  };
}
