/*
 * Turns one plan into what the offer screen and its footer display, together with a single
 * enrolment handler and a single loading flag. The handler passes through two hooks: the auto-earn
 * hook takes the plain enrolment and returns its own handler around it.
 */
import { useNow } from '@frontend/hooks';
import {
  getDepositMatchPercentage,
  getDepositMatchStates,
  getDepositMatchStatus,
  getQualifyingFundingMethods,
  type IncentivePlan,
} from '@frontend/rewards-core';
import { useDepositMatchAutoEarn, useDepositMatchEnrollment } from '@frontend/rewards-mobile';

export function useDepositMatchExperimentUi({
  incentiveDetails,
}: {
  incentiveDetails: IncentivePlan;
}) {
  const { name, landing_page_url: landingPageUrl } = incentiveDetails;
  const now = useNow();
  // Status and expiry are computed from the same `now`, so within one render they cannot refer to
  // different moments.
  const status = getDepositMatchStatus({ incentiveDetails }, now);
  const { handleFundingEnroll, isEnrollmentLoading } = useDepositMatchEnrollment({
    incentiveId: name,
    incentiveName: name,
  });
  // Callers get this hook's handler, not `handleFundingEnroll`. Either step can be pending, which
  // is why `isLoading` joins both flags.
  const autoEarn = useDepositMatchAutoEarn({ enabled: true, onEnroll: handleFundingEnroll });
  return {
    isEnrolled: status !== 'notEnrolled',
    isExpired: getDepositMatchStates({ incentiveDetails }, now).isExpired,
    status,
    percentage: getDepositMatchPercentage(incentiveDetails),
    qualifyingFundingMethods: getQualifyingFundingMethods(incentiveDetails),
    isAutoEarnConditionMet: autoEarn.isAutoEarnConditionMet,
    isSimplifiedAutoEarn: autoEarn.isSimplifiedAutoEarn,
    isLoading: isEnrollmentLoading || autoEarn.isAutoEarnLoading,
    handleEnroll: autoEarn.handleAutoEarnEnrollment,
    incentiveId: name,
    landingPageUrl,
  };
}
