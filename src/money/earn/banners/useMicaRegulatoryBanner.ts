import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useMemo, useState } from 'react';
import { useAcknowledgement } from '../useAcknowledgement';

const VALIDITY_MS = 90 * 86_400_000;

/** A day that is in the future, or can't be read, counts for nothing. */
export function isAcknowledgedRecently(day: string | undefined, now: number): boolean {
  const time = Date.parse(day ?? '');
  return time >= now - VALIDITY_MS && time <= now;
}

export function useMicaRegulatoryBanner() {
  const isOffered = useBooleanFlag('micaMuvtRegulatoryNoticeEnabled');
  const { isLoaded, acknowledgedOn, acknowledge } = useAcknowledgement('mica-notice');
  const [dismissedNow, setDismissedNow] = useState(false);
  const shouldBannerBeShown = useMemo(
    () =>
      isOffered && isLoaded && !dismissedNow && !isAcknowledgedRecently(acknowledgedOn, Date.now()),
    [isOffered, isLoaded, dismissedNow, acknowledgedOn],
  );
  return {
    shouldBannerBeShown,
    /** The banner goes at once, before the account has been told. */
    dismissFor90days(): void {
      setDismissedNow(true);
      acknowledge();
    },
  };
}
