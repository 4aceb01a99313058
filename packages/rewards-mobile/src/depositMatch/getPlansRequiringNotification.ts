/*
 * Picks the plans that call for a notice, at most one notice each, in the order given. A running
 * grace period comes first; failing that, a clawback counts only while the reward's hold end is
 * still ahead.
 */
import {
  getDepositMatchDates,
  type IncentivePlan,
  isDepositMatchClawedBack,
} from '@frontend/rewards-core';

export interface NoticeRequest {
  incentiveDetails: IncentivePlan;
  type: 'gracePeriod' | 'clawBack';
}

/**
 * An end equal to `now` has passed, and a missing date is never ahead.
 */
const isAhead = (date: Date | undefined, now: number) => date !== undefined && date.getTime() > now;

/** The promotions whose reward is at risk, or was taken back while it was still held. */
export const getPlansRequiringNotification = (
  plans: readonly IncentivePlan[],
  now: number,
): NoticeRequest[] =>
  plans.flatMap((incentiveDetails): NoticeRequest[] => {
    if (!incentiveDetails.deposit_match) return [];
    const { gracePeriodEndsAt, rewardHoldEndsAt } = getDepositMatchDates({ incentiveDetails }, now);
    if (isAhead(gracePeriodEndsAt, now)) return [{ incentiveDetails, type: 'gracePeriod' }];
    const isClawedBack =
      isDepositMatchClawedBack(incentiveDetails) && isAhead(rewardHoldEndsAt, now);
    return isClawedBack ? [{ incentiveDetails, type: 'clawBack' }] : [];
  });
