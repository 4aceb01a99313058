/*
 * Offers the plan a customer joined as an observable, fed by a query that needs a signed-in
 * customer, and as a hook on top of it. The raw answer is reduced to the enrolled plan and mapped
 * together with the verification state.
 */
import { useTap } from '@frontend/app-core';
import { VerificationState } from '@frontend/kyc-flows';
import { onboardingVerificationStateSelector } from '@frontend/onboarding-mobile';
import { createGetEnrolledReferralPlanQueryOptions, mapRefereePlan } from '@frontend/rewards-core';
import { getEnrolledReferralPlanData } from '@frontend/rewards-mobile';
import { createAuthenticatedZwebQueryObservable } from '@frontend/trade-foundation';
import { createStoreObservable } from '../../base/observables';

const verificationState$ = createStoreObservable(onboardingVerificationStateSelector);

/** The plan that the customer joined with a friend’s code, for code outside screens. */
export const refereeEnrolledPlan$ = createAuthenticatedZwebQueryObservable(() =>
  createGetEnrolledReferralPlanQueryOptions({
    options: {
      staleTime: Number.POSITIVE_INFINITY,
      // An endless staleTime keeps the cached answer from counting as old, so it isn't read again
      // merely because something new starts to use it.
      select({ data }) {
        const plan = getEnrolledReferralPlanData(data?.result);
        // Read at the moment the answer is mapped; without a plan the result is undefined and this
        // value goes unused.
        const isVerified = verificationState$.peek() === VerificationState.VERIFIED;
        return plan ? mapRefereePlan(plan, isVerified) : undefined;
      },
    },
  }),
);

export const useRefereeEnrolledPlan = () => useTap(refereeEnrolledPlan$);
