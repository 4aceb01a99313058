import {
  getDepositMatchDates,
  type IncentivePlan,
  isDepositMatchClawedBack,
} from '@frontend/rewards-core';

export interface NoticeRequest {
  incentiveDetails: IncentivePlan;
  type: 'gracePeriod' | 'clawBack';
}

const isAhead = (date: Date | undefined) => date !== undefined && date.getTime() > Date.now();

/** The promotions whose reward is at risk, or was taken back while it was still held. */
export const getPlansRequiringNotification = (plans: readonly IncentivePlan[]): NoticeRequest[] =>
  plans.flatMap((incentiveDetails): NoticeRequest[] => {
    if (!incentiveDetails.deposit_match) return [];
    const { gracePeriodEndsAt, rewardHoldEndsAt } = getDepositMatchDates({ incentiveDetails });
    if (isAhead(gracePeriodEndsAt)) return [{ incentiveDetails, type: 'gracePeriod' }];
    const isClawedBack = isDepositMatchClawedBack(incentiveDetails) && isAhead(rewardHoldEndsAt);
    return isClawedBack ? [{ incentiveDetails, type: 'clawBack' }] : [];
  });
