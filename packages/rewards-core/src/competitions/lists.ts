/*
 * Sorts competition plans by two facts, whether the customer has an instance and whether the end
 * has passed at `now`. An ended plan without an instance is in none of the three lists.
 */
import type { IncentivePlan } from '../incentives/useUserIncentiveListCore';
import { hasCompetitionEnded } from './status';

type Plans = readonly IncentivePlan[];

/** Those that the customer can still join. */
export const filterOpenCompetitions = (plans: Plans, now: number): Plans =>
  plans.filter((plan) => !plan.instance && !hasCompetitionEnded(plan, now));

export const filterActiveEnrolledCompetitions = (plans: Plans, now: number): Plans =>
  plans.filter((plan) => plan.instance && !hasCompetitionEnded(plan, now));

export const filterCompletedEnrolledCompetitions = (plans: Plans, now: number): Plans =>
  plans.filter((plan) => plan.instance && hasCompetitionEnded(plan, now));
