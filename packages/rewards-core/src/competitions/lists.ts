import type { IncentivePlan } from '../incentives/useUserIncentiveListCore';
import { hasCompetitionEnded } from './status';

type Plans = readonly IncentivePlan[];

/** Those that the customer can still join. */
export const filterOpenCompetitions = (plans: Plans): Plans =>
  plans.filter((plan) => !plan.instance && !hasCompetitionEnded(plan));

export const filterActiveEnrolledCompetitions = (plans: Plans): Plans =>
  plans.filter((plan) => plan.instance && !hasCompetitionEnded(plan));

export const filterCompletedEnrolledCompetitions = (plans: Plans): Plans =>
  plans.filter((plan) => plan.instance && hasCompetitionEnded(plan));
