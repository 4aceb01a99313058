import { useNow } from '@frontend/hooks';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useState } from 'react';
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
  const isRecent = isAcknowledgedRecently(acknowledgedOn, useNow());
  return {
    shouldBannerBeShown: isOffered && isLoaded && !dismissedNow && !isRecent,
    /** The banner goes at once, before the account has been told. */
    dismissFor90days(): void {
      setDismissedNow(true);
      acknowledge();
    },
  };
}
