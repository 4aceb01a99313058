/*
 * Ranks what may stand at the top of the hub. A referee's reward that isn't completed ends the
 * choice at once, as the single slot that persists. Otherwise the candidates are written down in
 * order of importance and those that don't apply are dropped, so moving an entry in the array
 * changes the ranking. If none is left, `empty-hub` fills the place, provided that the hub is
 * available.
 */
import { isConsumer } from '@frontend/design-system-core';
import type { FeaturedIncentives } from './featuredIncentives';

/** One candidate for the large card at the top of the hub. */
export type FeaturedSlot =
  | { type: 'referee-claim' | 'spin' | 'bixobacks' | 'empty-hub' }
  | { type: 'referral-get'; accountDays: 'under30' | 'over30' }
  | { type: 'deposit-match' | 'deposit-match-acat'; percentage: number; incentiveId: string }
  | { type: 'lottery' | 'other-incentive'; incentiveId: string };

export interface FeaturedSlots {
  /** The one slot stays until it is claimed. */
  persist: boolean;
  slots: readonly FeaturedSlot[];
}

export interface FeaturedHierarchyInput {
  refereePlan: { isCompleted: boolean } | undefined;
  /** `rewardPerUser` is there when inviting a friend earns something. */
  referrerPlan: { rewardPerUser?: unknown } | undefined;
  /** Null while it is unknown. */
  daysSinceAccountCreation: number | null;
  spinAvailable: boolean;
  incentives: FeaturedIncentives;
  isRewardsHubAvailable: boolean;
  bixobacksAvailable: boolean;
}

const YOUNG_ACCOUNT_DAYS = 30;

/** What may be featured, the most important first. */
export function getFeaturedSlots(input: FeaturedHierarchyInput): FeaturedSlots {
  const { refereePlan, referrerPlan, daysSinceAccountCreation: days, incentives } = input;
  if (refereePlan && !refereePlan.isCompleted) {
    return { persist: true, slots: [{ type: 'referee-claim' }] };
  }
  const { depositMatchFunding, depositMatchAcat, lottery, otherIncentive } = incentives;
  const { lotteryIncentiveId, otherIncentiveId } = incentives;
  // Compared with null, because an account created today has 0 days and may invite. While the age
  // is unknown there is no invitation in either place.
  const canInvite = Boolean(referrerPlan?.rewardPerUser) && days !== null;
  // The limit is included: on day 30 the invitation stands right after the spin, on day 31 behind
  // the offers. The two entries exclude each other, so it can't appear twice.
  const isYoung = canInvite && days <= YOUNG_ACCOUNT_DAYS;

  // A condition that fails leaves `false` or `undefined` in its position. Spreading a match adds
  // its percentage and plan id to the slot.
  const candidates: (FeaturedSlot | false | undefined)[] = [
    isConsumer && input.spinAvailable && { type: 'spin' },
    isYoung && { type: 'referral-get', accountDays: 'under30' },
    isConsumer && depositMatchFunding && { type: 'deposit-match', ...depositMatchFunding },
    lottery !== undefined &&
      lotteryIncentiveId !== undefined && { type: 'lottery', incentiveId: lotteryIncentiveId },
    depositMatchAcat && { type: 'deposit-match-acat', ...depositMatchAcat },
    otherIncentive !== undefined &&
      otherIncentiveId !== undefined && { type: 'other-incentive', incentiveId: otherIncentiveId },
    canInvite && !isYoung && { type: 'referral-get', accountDays: 'over30' },
    input.bixobacksAvailable && { type: 'bixobacks' },
  ];
  // Keeps the slots and drops both `false` and `undefined`, without disturbing the order.
  const slots = candidates.filter((slot) => typeof slot === 'object');
  // Without the hub the list may stay empty, and the caller has to cope with that.
  if (slots.length > 0 || !input.isRewardsHubAvailable) return { persist: false, slots };
  return { persist: false, slots: [{ type: 'empty-hub' }] };
}
