/*
 * Shows the banners for a customer whose verification is still being decided: a loading one, one
 * for submitted answers and one for submitted documents. None of these views fetches the outcome,
 * so what they handle is mainly how the customer leaves. The loading view goes to the home tab,
 * the pending view to the bottom of the stack, and the documents view to home or one screen back,
 * depending on its route params.
 */
import { Documents, Identity, Pending } from '@frontend/design-system-mobile-illustrations';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { FullScreenBanner } from './FullScreenBanner';
import { useTranslation } from './texts';

/**
 * Returns a function instead of navigating, so that it can be called during render and used as a
 * press handler. popTo goes back to the existing HomeTabs screen and drops what lies above it,
 * where a push would leave the finished flow underneath.
 */
function useOpenHome() {
  const navigation = useRootNavigation();
  return () => navigation.popTo('HomeTabs', { screen: 'Home' });
}

/**
 * This banner gets no button texts or button handlers, so closing is the only action it passes on.
 */
export function FullScreenBannerExpressLoadingView() {
  const { t } = useTranslation();
  return (
    <FullScreenBanner
      isLoading
      item={{
        image: Identity,
        title: t('ONBOARDING.EXPRESS_VERIFYING.TEXT'),
        subtitle: t('ONBOARDING.EXPRESS_VERIFYING.BODY'),
      }}
      onClose={useOpenHome()}
    />
  );
}

export function PendingVerificationView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The screen can be opened without params, hence the empty object. A field left undefined is
  // reported as 'unknown', so the tracking event has a value for both.
  const { flowName = 'unknown', flowTitle = 'unknown' } =
    useRouteParams<'PendingVerification'>() ?? {};
  // The dependencies keep this to one event for each pair of flow name and title, not one for each
  // render. The result is discarded with void, so the screen never waits for tracking.
  useEffect(() => {
    const experimentVariant = 'control';
    void trackingPlan.verificationPendingViewed({ flowName, flowTitle, experimentVariant });
  }, [flowName, flowTitle]);
  const close = () => navigation.popToTop();
  return (
    <FullScreenBanner
      item={{
        image: Pending,
        title: t('ONBOARDING.KYC_FLOW.PENDING.TITLE'),
        subtitle: t('ONBOARDING.KYC_FLOW.PENDING.PARAGRAPH'),
      }}
      primaryButtonText={t('ONBOARDING.KYC_FLOW.CONTINUE')}
      onClose={close}
      onPrimaryButtonPress={close}
    />
  );
}

export function FullScreenBannerVerifyingView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { navigateOnClose = 'home' } = useRouteParams<'FullScreenBannerVerifying'>() ?? {};
  const openHome = useOpenHome();
  // Missing params count as 'home'. With any other value the customer returns to the screen that
  // opened this one. The home hook above runs in both cases, since only the choice between the
  // handlers may be conditional.
  const close = navigateOnClose === 'home' ? openHome : navigation.goBack;
  return (
    <FullScreenBanner
      item={{
        image: Documents,
        title: t('ONBOARDING.VERIFYING.TITLE'),
        subtitle: t('ONBOARDING.VERIFYING.TEXT'),
      }}
      primaryButtonText={t('ONBOARDING.VERIFYING.BUTTON')}
      onClose={close}
      onPrimaryButtonPress={close}
    />
  );
}
