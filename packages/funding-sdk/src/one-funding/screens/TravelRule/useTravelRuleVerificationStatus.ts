/*
 * Watches the travel rule eligibility while the screen has the focus and reports a verification or
 * an expiry through callbacks. The check runs when the eligibility changes and again every 3000
 * ms.
 */
import { useLatestCallback, useVisibleEffect, useVisibleInterval } from '@frontend/hooks';
import { useRef } from 'react';
import type { FundingSDKTravelRuleEligibility } from '../../../core/types';
import { useIsFocused } from '../../context';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';

export const RECHECK_INTERVAL_MS = 3000;

interface StatusWatch {
  onVerified: () => void;
  onExpired?: () => void;
  enabled?: boolean;
}

export function useTravelRuleVerificationStatus({
  onVerified,
  onExpired,
  enabled = true,
}: StatusWatch) {
  const isActive = useIsFocused() && enabled;
  const eligibility = useFundingSDKTravelRuleEligibility(isActive);
  const previous = useRef<FundingSDKTravelRuleEligibility>(undefined);

  const check = useLatestCallback((current: FundingSDKTravelRuleEligibility | undefined) => {
    if (!isActive || !current) return;
    // The previous answer's isExpired is read anew here, so a test that ran out between two checks
    // is still reported when a new answer has already replaced it. Expiry takes precedence over
    // verification.
    const hasExpired = current.isExpired || previous.current?.isExpired;
    previous.current = current;
    if (hasExpired) onExpired?.();
    else if (current.isVerified) onVerified();
  });
  useVisibleEffect(() => check(eligibility), [eligibility, check]);
  // A test runs out without any change in the answer.
  useVisibleInterval(() => check(eligibility), isActive ? RECHECK_INTERVAL_MS : null);
}
