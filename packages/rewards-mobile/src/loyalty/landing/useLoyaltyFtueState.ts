import { useHasPassed, useLatestCallback } from '@frontend/hooks';
import type { LoyaltyReleaseStage } from '@frontend/rewards-core';
import { useEffect, useRef } from 'react';

export type LoyaltyFtueVariant = 'preLaunch' | 'postLaunch';

interface LoyaltyFtueStateOptions {
  expectedStage: Pick<LoyaltyReleaseStage, 'startDate'> | undefined;
  variant: LoyaltyFtueVariant;
  /** Once for each start, so that the caller can ask whether the programme has begun. */
  onCountdownExpired: () => void;
}

/** The date to count down to, while the programme's start lies ahead. */
export function useLoyaltyFtueState({
  expectedStage,
  variant,
  onCountdownExpired,
}: LoyaltyFtueStateOptions) {
  const startDate = variant === 'preLaunch' ? expectedStage?.startDate : undefined;
  const startTime = startDate?.getTime();
  const hasStarted = useHasPassed(startTime);
  const reported = useRef<number>(undefined);
  const report = useLatestCallback(onCountdownExpired);
  useEffect(() => {
    if (!hasStarted) reported.current = undefined;
    else if (reported.current !== startTime) {
      reported.current = startTime;
      report();
    }
  }, [hasStarted, startTime, report]);
  return { countdownDate: hasStarted ? undefined : startDate };
}
