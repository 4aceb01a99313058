/*
 * Sends one analytics event when the referee's screen mounts, with the plan's name and the step
 * the customer is at. The step is worked out from the conditions as they are at that moment; later
 * changes to them send nothing.
 */
import type { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { RefereePlan, ReferralCondition } from '@frontend/rewards-core';
import { useEffect } from 'react';

type Step = 'verify' | 'fund' | 'trade' | 'futuresTrade' | 'tradeLevels' | 'futuresTradeLevels';

/**
 * "milestones" has no entry because getRefereeStep looks inside it instead.
 */
const STEPS: Readonly<Record<string, Step>> = {
  verifyAccount: 'verify',
  deposit: 'fund',
  bixoTransfer: 'trade',
  trade: 'trade',
  futuresTrade: 'futuresTrade',
  tradeLevels: 'tradeLevels',
  futuresTradeLevels: 'futuresTradeLevels',
};

/** Where the customer stands, in the words of the analysts; "verify" for whatever has none. */
export function getRefereeStep(conditions: readonly ReferralCondition[]): Step {
  // Order matters: the first open condition wins, even if later ones are completed.
  const open = conditions.find(({ isCompleted }) => !isCompleted);
  const type: string | undefined = open?.type;
  if (type === 'milestones') return getRefereeStep(open?.milestones ?? []);
  return STEPS[type ?? ''] ?? 'verify';
}

export function useTrackRefereeScreenViewed(
  tracking: Pick<typeof trackingPlan, 'referredUserScreenViewed'>,
  { conditions, name }: Pick<RefereePlan, 'conditions' | 'name'>,
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, as the screen opens
  useEffect(() => {
    // The result isn't awaited, so tracking never holds up the screen.
    void tracking.referredUserScreenViewed({
      currentStep: getRefereeStep(conditions),
      planName: name,
    });
  }, []);
}
