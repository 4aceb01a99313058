/*
 * Signs a customer up for a match, reporting the press first and showing a toast if the request
 * fails.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { useEnrollIncentive } from '@frontend/rewards-core';
import { trackPressed } from '../tracking';
import { pressedEvent } from './constants';
import { useTranslation } from './texts';

interface EnrollmentInput {
  incentiveId: string;
  /** In events. */
  incentiveName: string;
}

export function useDepositMatchEnrollment({ incentiveId, incentiveName }: EnrollmentInput) {
  const { t } = useTranslation();
  const { enroll, isEnrolling } = useEnrollIncentive(incentiveId);
  return {
    isEnrollmentLoading: isEnrolling,
    async handleFundingEnroll(): Promise<void> {
      // Sent before the request, so the event counts presses, including those whose enrolment then
      // fails.
      trackPressed(pressedEvent(incentiveName, 'Opt In'));
      try {
        await enroll();
      } catch (error) {
        // The error ends here: the returned promise resolves after a failure too, so awaiting it
        // doesn't tell a caller that the customer has joined.
        ToastService.show({
          tone: 'negative',
          text: failureText(error, t('rewardsHub.depositMatchIncentiveDetails.cta.joinFailed')),
        });
      }
    },
  };
}
