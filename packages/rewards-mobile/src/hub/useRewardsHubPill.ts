/*
 * Gathers what the entry to the rewards hub needs: its text, whether it shows and whether it is
 * hot. The customer's plans feed both the hot check and the prize named in the text, while sign-in
 * and the hub flag decide about showing it and about the spin game. A press should go through
 * `trackEntryAndDismiss`, which records the entry and then marks the news as seen.
 */
import { useNow } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  useRewardAmountFormatted,
  useSpinGameHistory,
  useSpinToWinEnabled,
} from '@frontend/rewards-core';
import { useSelector } from 'react-redux';
import { useUserIncentiveList } from '../incentives/useUserIncentiveList';
import { useReferralPlansData } from '../referrals/data';
import { getIncentivesPrizeForPill } from '../rewardsHub/featured/featuredIncentives';
import { useTranslation } from '../texts';
import { useIsRewardsHubHot } from './useIsRewardsHubHot';

/** The way into the hub. `extraAvailability` offers it even to a customer without promotions. */
export function useRewardsHubPill({ extraAvailability }: { extraAvailability: boolean }) {
  const { t } = useTranslation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const hasHub = useBooleanFlag('rewardsHubEnabled');
  const { data, isAvailable, isLoading } = useUserIncentiveList();
  // The hook stands first in the chain because `&&` would skip it on some renders if a plain value
  // came before it.
  const hasSpinGame = useSpinToWinEnabled() && isAuthenticated && hasHub;
  // Completed and expired plans are left out, so with "a" open and "b" expired only "a" can count
  // as new. A plan without an instance stays in.
  const { isHot, dismiss } = useIsRewardsHubHot({
    referralUserType: useReferralPlansData({ blockQueries: !hasHub }).referralUserType,
    canSpin: useSpinGameHistory(hasSpinGame).isSpinAvailable && hasSpinGame,
    // A list that failed says nothing about what the customer has seen.
    activeIncentives: isAvailable
      ? data.flatMap(({ name, instance }) => (instance?.completed || instance?.expired ? [] : name))
      : undefined,
  });
  const { incentiveReward, isRewardMost, lotteryPrize } = getIncentivesPrizeForPill(
    data,
    { filterExpired: true },
    useNow(),
  );
  // What a lottery pays comes with the content, and so later.
  const prize = incentiveReward ?? lotteryPrize;
  const amount = useRewardAmountFormatted(prize);
  const promise = isRewardMost ? 'most' : 'reward';
  // The amount is named only for a prize that has one: a plan's reward picks "most" or "reward", a
  // lottery prize picks "lottery".
  return {
    text:
      prize && 'amount' in prize
        ? t(`rewardsHub.pill.${incentiveReward ? promise : 'lottery'}`, { amount })
        : t('rewardsHub.pill.text'),
    isLoading,
    isHot,
    showPill: isAuthenticated && hasHub && (isAvailable || extraAvailability),
    trackEntryAndDismiss() {
      void trackingPlan.rewardsHubClicked({ hubComponent: 'Rewards pill', ctaName: 'Open hub' });
      dismiss();
    },
  };
}
