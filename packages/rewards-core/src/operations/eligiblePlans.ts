import * as shared from '@frontend/zweb-internal-handlers';

/** Apart from the others, since the start of the app needs this one. */
export const {
  listEligibleReferralPlans,
  listEligibleReferralPlansCacheKeys,
  createListEligibleReferralPlansQueryOptions,
  useListEligibleReferralPlans,
} = shared.bindQuery(shared.listEligibleReferralPlans.declaration, 'stable');
