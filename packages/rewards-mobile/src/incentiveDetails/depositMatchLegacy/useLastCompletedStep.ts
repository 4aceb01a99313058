import { useNow } from '@frontend/hooks';
import { hasPassed, type IncentivePlan } from '@frontend/rewards-core';

interface StepInput {
  incentiveDetails: IncentivePlan;
  /** ISO 8601. */
  incentiveExpiresAt: string | undefined;
}

/**
 * 1 while the customer deposits, 2 with the reward granted, 3 once the promotion is over as well,
 * 4 when it is paid; nothing before they join.
 */
export function useLastCompletedStep({
  incentiveDetails: { instance, deposit_match: match },
  incentiveExpiresAt,
}: StepInput): 1 | 2 | 3 | 4 | undefined {
  const now = useNow();
  if (!instance) return undefined;
  if (!instance.completed) return 1;
  const isGranted = instance.reward_status === 'granted';
  if (isGranted && Number(match?.reward_payout?.amount) > 0) return 4;
  if (isGranted && (match?.plan_completed || hasPassed(incentiveExpiresAt, now))) return 3;
  const isRunning = now < Date.parse(incentiveExpiresAt ?? '');
  return isGranted && isRunning ? 2 : 1;
}
