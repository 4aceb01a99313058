import { usePullToRefresh } from '@frontend/hooks';
import { NOT_IN_EXPERIMENT, useStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useCoreLoyaltyData, useIsVip, usePrefetchCoreLoyaltyData } from '@frontend/rewards-core';
import { useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useIsLoyaltyEnabled, useRewardsGate } from './gates';
import { LOYALTY_FTUE_SHOWN } from './storedFlags';

const OUTSIDE: readonly string[] = ['', NOT_IN_EXPERIMENT, 'Control'];

/** The key of the programme's stage; nothing for whoever has no part in it. */
export function useLoyaltyCurrentReleaseStage(): string | undefined {
  const isEnabled = useIsLoyaltyEnabled();
  const stage = useStringFlag('loyaltyActiveReleaseStage');
  return isEnabled && stage && !OUTSIDE.includes(stage) ? stage : undefined;
}

/** All that the loyalty screens show, with pull-to-refresh. */
export function useLoyaltyData() {
  const core = useCoreLoyaltyData({
    isVip: useIsVip(),
    currentStageKey: useLoyaltyCurrentReleaseStage(),
    userCountry: useSelector(accountProfileCountrySelector),
    target: 'mobile',
  });
  const { refreshing, onRefresh } = usePullToRefresh(core.refetch, core.isRefetching);
  return { ...core, isRefreshing: refreshing, refetch: onRefresh };
}

export const usePrefetchLoyaltyData = usePrefetchCoreLoyaltyData;

/** Whether this device has shown what the programme is about. */
export function useLoyaltyFtueSeen() {
  const [isShown, setIsShown] = useStoredValue(LOYALTY_FTUE_SHOWN);
  return { isShown, markAsShown: () => setIsShown(true) };
}

/** VIP customers are ranked nowhere. */
export function useIsLeaderboardEnabled(): boolean {
  const isOpen = useRewardsGate('enableLoyaltyLeaderboard').value;
  return !useIsVip() && isOpen;
}

export const useAreBoostsVisible = (): boolean => Boolean(useLoyaltyData().data?.boosts.length);
