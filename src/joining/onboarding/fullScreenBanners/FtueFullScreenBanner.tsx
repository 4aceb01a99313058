/*
 * Shows the next-step reminder as a modal, tracks its views and clicks, and sends the customer on
 * to funding or to the KYC flows according to the banner type in the route params. Both ways out
 * pass through `leave`, which tracks the action and closes the modal.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useSchemaDrivenKycFlows } from '@frontend/onboarding-mobile';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { E2EAppReadyIndicator, MaestroWorkaround } from '../../../base/networkRecording';
import { useLocalizedFunding } from '../../../money/funding';

import { ProgressTrackerWhatNext } from './ProgressTrackerWhatNext';

const variant = 'A';

/** Reminds a customer who owns nothing yet of what to do next. */
export function FtueFullScreenBanner() {
  const { ftueBannerType } = useRouteParams<'FtueFullScreenBanner'>();
  const navigation = useRootNavigation();
  const { startLocalizedFunding } = useLocalizedFunding();
  const { navigateTo } = useSchemaDrivenKycFlows();

  // Depends on the banner type alone, so a re-render doesn't count as another view.
  useEffect(() => {
    void trackingPlan.resumeModalViewed({ ftueBannerType, variant });
  }, [ftueBannerType]);

  const leave = (action: 'dismiss' | 'continue') => {
    void trackingPlan.resumeModalClicked({ action, ftueBannerType, variant });
    navigation.goBack();
  };
  return (
    <MaestroWorkaround>
      <E2EAppReadyIndicator />
      <ProgressTrackerWhatNext
        ftueBannerType={ftueBannerType}
        isLoading={false}
        onClose={() => leave('dismiss')}
        onContinue={() => {
          // Has to come before the next screen is opened, or going back would close that one
          // instead of the reminder.
          leave('continue');
          if (ftueBannerType === 'ftue-no-balance') startLocalizedFunding?.();
          else navigateTo();
        }}
      />
    </MaestroWorkaround>
  );
}
