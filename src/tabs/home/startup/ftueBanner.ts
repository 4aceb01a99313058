import { useHasPassed } from '@frontend/hooks';
import { tradingAccessSelector } from '@frontend/onboarding-mobile';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useSelector } from 'react-redux';
import { useIsOnHomeTabs } from '../../../base/navigation';
import type { HomeFtueState } from '../ftue/homeFtueState';
import { useHomeFTUEState } from '../ftue/useHomeFTUEState';

export type FtueBannerType =
  'ftue-not-verified' | 'ftue-pending-verification' | 'ftue-no-balance' | 'ftue-loss-protection';

export const LAST_SEEN_FTUE_FULL_SCREEN_BANNER_TIMESTAMP_KEY =
  'LAST_SEEN_FTUE_FULL_SCREEN_BANNER_TIMESTAMP';

export const ftueBannerLastSeen = defineStoredValue(
  LAST_SEEN_FTUE_FULL_SCREEN_BANNER_TIMESTAMP_KEY,
  { default: '', owner: 'device' },
);

const REMINDER_INTERVAL_MS = 86_400_000;

const BANNER_TYPES: Partial<Record<HomeFtueState, FtueBannerType>> = {
  verify: 'ftue-not-verified',
  pending: 'ftue-pending-verification',
  fund: 'ftue-no-balance',
  'loss-protection': 'ftue-loss-protection',
};

/** What the customer is reminded of. Nobody is urged to a purchase that they may not make yet. */
export function useFtueBannerType({ enabled = true } = {}): FtueBannerType | undefined {
  const type = BANNER_TYPES[useHomeFTUEState({ enabled })];
  const mayTrade = useSelector(tradingAccessSelector) === 'active';
  return mayTrade || type !== 'ftue-no-balance' ? type : undefined;
}

/**
 * Once a day at most, and only over the tabs: a customer who comes back from their bank's app or
 * the camera is in the middle of the very step.
 */
export function useShouldRenderFtueFullScreenBanner(): boolean {
  const [lastSeen] = useStoredValue(ftueBannerLastSeen);
  const isDue = useHasPassed((Date.parse(lastSeen) || 0) + REMINDER_INTERVAL_MS);
  return useIsOnHomeTabs() && isDue;
}
