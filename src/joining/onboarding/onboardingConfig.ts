import { setOnboardingConfig } from '@frontend/onboarding-mobile';
import { useEffect } from 'react';
import { openRoute } from '../../base/navigation';

function TfaPromotionRouter() {
  useEffect(() => {
    openRoute('OnboardingTfaPromotionRouter');
  }, []);
  return null;
}

// At the start, since some of these are hooks, which must not change under a mounted screen.
setOnboardingConfig({
  homeScreen: 'HomeTabs',
  requirementsScreen: 'VerificationRequirements',
  tfaPromotionRouter: TfaPromotionRouter,
});
