/*
 * Loads the plans under which a customer may invite others and picks up to two, a default and a
 * special event plan. The names come from experiments, the plans from the backend, and choosePlans
 * brings them together. The outermost hook adds the access check and hides data without it.
 */
import {
  mapReferrerPlan,
  type ReferrerPlans,
  useListEligibleReferralPlans,
} from '@frontend/rewards-core';
import type { ReferralPlan } from '@frontend/zweb-internal-handlers';
import { requestOptions } from './initiator';
import { type PlanSelector, usePlanBuckets } from './planBuckets';
import { refetchWhile, useReferralAccess } from './useReferralAccess';

interface Selectors {
  defaultPlanSelector?: PlanSelector;
  specialEventPlanSelector?: PlanSelector;
}

/** Each experiment picks its plan by name; without a say of theirs, the first one is offered. */
export function choosePlans(
  plans: readonly ReferralPlan[],
  { defaultPlanSelector, specialEventPlanSelector }: Selectors,
): ReferrerPlans {
  // Hands the remaining plans to the mapper too, and lets an end date written by editors replace
  // the one on the mapped plan.
  function toPlan(chosen: ReferralPlan | undefined, selector: PlanSelector | undefined) {
    if (!chosen) return undefined;
    const others = plans.filter((plan) => plan !== chosen);
    const plan = mapReferrerPlan(chosen, others);
    const promotionEnd = selector?.override?.promotionEndsAt?.value;
    return promotionEnd ? { ...plan, specialPromotionExpirationDate: promotionEnd } : plan;
  }
  // Without a selector the name compared is undefined, which matches no plan.
  const special = plans.find(({ name }) => name === specialEventPlanSelector?.name);
  // With plans A and B and only B chosen as special, no name matches here, so the fallback takes
  // the first that is not B, which is A. With B alone there is no default plan.
  const usual =
    plans.find(({ name }) => name === defaultPlanSelector?.name) ??
    plans.find((plan) => plan !== special);
  return {
    defaultPlan: toPlan(usual, defaultPlanSelector),
    specialEventPlan: toPlan(special, specialEventPlanSelector),
  };
}

export function useEligibleReferralPlan({ blockQuery = false } = {}) {
  const { areControl, isLoading: areBucketsLoading, ...selectors } = usePlanBuckets();
  // Holds back plans that have already arrived until the experiments' content is in, so that the
  // offer does not switch on screen.
  const isWaiting = !areControl && areBucketsLoading;
  const { data, isLoading, ...query } = useListEligibleReferralPlans({
    params: { query: { product: 'consumer' }, options: requestOptions },
    options: { enabled: !blockQuery },
  });
  return {
    ...query,
    data: data && !isWaiting ? choosePlans(data, selectors) : undefined,
    isLoading: isLoading || (!blockQuery && isWaiting),
    /** The cache forgets a failure while it asks again, which it also does by itself. */
    isRetrying: isLoading && query.isFetchedAfterMount,
  };
}

/** The plans under which the customer can invite others. */
export function useReferrerData({ blockQuery = false } = {}) {
  const isEnabled = useReferralAccess(blockQuery);
  const { data, refetch, ...query } = useEligibleReferralPlan({ blockQuery: !isEnabled });
  return {
    ...query,
    isEnabled,
    data: isEnabled ? data : undefined,
    refetch: refetchWhile(isEnabled, refetch),
  };
}
