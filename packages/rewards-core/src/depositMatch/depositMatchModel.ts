import type { IncentivePlan } from '@frontend/zweb-internal-handlers';

/** 0 and the empty text mean that there is no such date. */
const fromUnixSeconds = (seconds: number | string | undefined) =>
  Number(seconds) ? new Date(Number(seconds) * 1000) : undefined;

export const getDepositMatchDates = ({
  incentiveDetails,
}: {
  incentiveDetails: IncentivePlan;
}) => ({
  rewardHoldEndsAt: fromUnixSeconds(incentiveDetails.deposit_match_plan_info?.reward_hold_ends_at),
  gracePeriodEndsAt: fromUnixSeconds(incentiveDetails.deposit_match?.grace_period_ends_at),
});

/** The reward was granted and taken back. A suspended enrolment counts as ineligible instead. */
export const isDepositMatchClawedBack = ({ instance, deposit_match }: IncentivePlan): boolean =>
  instance?.reward_status === 'granted' && deposit_match?.reward_status === 'clawed_back';
