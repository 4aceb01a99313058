import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useEffect, useState } from 'react';
import type { HomeFtueState } from '../../home/ftue/homeFtueState';
import { useHomeFTUEState } from '../../home/ftue/useHomeFTUEState';
import { useIsOnHomeTabs, useOptionalRoute } from '../../navigation';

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

/** What the customer is reminded of; nothing where this build has no screen to go on with. */
export function useFtueBannerType({ enabled = true } = {}): FtueBannerType | undefined {
  const canFund = useOptionalRoute('OneFunding') !== undefined;
  const type = BANNER_TYPES[useHomeFTUEState({ enabled })];
  return type !== 'ftue-no-balance' || canFund ? type : undefined;
}

function useHasPassed(time: number): boolean {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (time <= now) return;
    const wait = Math.min(time - Date.now(), REMINDER_INTERVAL_MS);
    const timer = setTimeout(() => setNow(Date.now()), wait);
    return () => clearTimeout(timer);
  }, [time, now]);
  return time <= now;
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
