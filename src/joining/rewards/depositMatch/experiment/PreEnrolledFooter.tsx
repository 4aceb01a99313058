/*
 * Shows the terms and the join button to a customer who has not enrolled. Enrolling itself, and
 * the loading state during it, belong to the caller.
 */
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { DepositMatchIncentiveDetailsTerms } from '@frontend/rewards-mobile';
import { useTranslation } from '../texts';

interface PreEnrolledFooterProps {
  landingPageUrl: string | undefined;
  isLoading: boolean;
  onEnroll: () => void;
  isAutoEarnConditionMet: boolean;
  isSimplifiedAutoEarn: boolean;
  /**
   * Handed to the terms as `incentiveName`. The offer screen fills it with the plan's name, which
   * serves as its identifier too.
   */
  incentiveId: string;
}

/**
 * Everything but the three named props goes to the terms as it is. That includes extras which the
 * offer screen spreads in, such as `status`, since types remove nothing at run time.
 */
export function PreEnrolledFooter({
  isLoading,
  onEnroll,
  incentiveId,
  ...terms
}: PreEnrolledFooterProps) {
  const { t } = useTranslation();
  return (
    <Layout gap={4}>
      <DepositMatchIncentiveDetailsTerms
        {...terms}
        incentiveName={incentiveId}
        incentiveStatus="notEnrolled"
      />
      <Button
        emphasis="high"
        loading={isLoading}
        onPress={() => {
          // Not awaited, so enrolment does not depend on how long the tracking call takes.
          void trackingPlan.elementClicked({
            displayedIn: 'FullScreenBannerIdentityVerified',
            elementId: 'DepositMatchExperimentEnrollNow',
            type: 'Button',
          });
          onEnroll();
        }}
        size="lg"
        text={t('DEPOSIT_MATCH_EXPERIMENT.CTA.ENROLL_NOW')}
        tone="primary"
      />
    </Layout>
  );
}
