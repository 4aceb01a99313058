/*
 * Gathers the facts for the reward cards: spin to win, airdrop, loss protection and referrals.
 * Permits are worked out first and switch the requests on, except for loss protection, whose
 * incentive is read regardless. The answers then go to the matching function in `decisions`.
 */
import { useNow } from '@frontend/hooks';
import { useOnboardingSpinToWinExperimentEnabled } from '@frontend/onboarding-accounts-mobile';
import { useSpinGameHistory } from '@frontend/rewards-core';
import {
  canStartLossProtectionIncentive,
  useEnrolledLossProtectionIncentive,
  useReferralsCMS,
  useReferrerData,
} from '@frontend/rewards-mobile';
import { useIsAirdropBenefitEnabled } from '../../../customer/membershipStatus';
import { getCardEntries, useGetDiscoverabilityCards } from '../useGetDiscoverabilityCards';
import {
  decideAirdropCard,
  decideLossProtectionCard,
  decideReferralsCard,
  decideSpinToWinCard,
} from './decisions';
import { useMayShow } from './useMayShow';

export function useShouldRenderSpinToWinCardV2() {
  const isEnabled = useOnboardingSpinToWinExperimentEnabled();
  const mayShow = useMayShow('spin-to-win-upsell') && isEnabled;
  const { data, isLoading } = useSpinGameHistory(mayShow);
  return decideSpinToWinCard({ mayShow, isLoading, status: data?.status });
}

export function useShouldRenderAirdropCard() {
  const { enabled } = useIsAirdropBenefitEnabled();
  const mayShow = useMayShow('airdrop') && enabled;
  // Loading is not passed on: `getCardEntries` turns missing data into an empty list, and the slot
  // stays empty until the documents are there.
  const { data } = useGetDiscoverabilityCards({ enabled: mayShow });
  return decideAirdropCard({ mayShow, entries: getCardEntries(data) });
}

export function useShouldRenderLossProtectionCard() {
  const { data: incentive, isEnabled, isLoading } = useEnrolledLossProtectionIncentive();
  const now = useNow();
  // `canStart` is tested only with an incentive at hand. The current time goes in with it, as the
  // decision itself reads no clock.
  return decideLossProtectionCard({
    mayShowUpsell: useMayShow('loss-protection-upsell'),
    mayShowProgress: useMayShow('loss-protection-progress'),
    isEnabled,
    isLoading,
    incentive,
    canStart: incentive !== undefined && canStartLossProtectionIncentive(incentive, now),
  });
}

export function useShouldRenderReferralsCardV2() {
  const mayShow = useMayShow('referrals-upsell');
  const referrer = useReferrerData({ blockQuery: !mayShow });
  const plan = referrer.data?.defaultPlan;
  // Second step of a chain: the texts belong to a plan, so this request is blocked until the
  // referrer data has named one. Without a plan it stays blocked, and the decision ends at 'EMPTY'
  // for want of plan and texts.
  const content = useReferralsCMS({ blockQueries: !plan?.name, planName: plan?.name });
  return decideReferralsCard({
    mayShow,
    isLoading: referrer.isLoading || content.isLoading,
    plan,
    banner: content.data?.discoverabilityBanner?.value,
  });
}
