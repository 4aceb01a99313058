import { Layout, type LayoutProps } from '@frontend/design-system-ui-kit-mobile';
import {
  useActiveKycOptionalBanners,
  useOnboardingConfig,
  useShouldRenderKycCriticalBanner,
} from '@frontend/kyc-flows';
import { memo } from 'react';

/** The banners of `KycBanner` in one box, which takes no room while there is none. */
export const KycBannerLean = memo((layout: Omit<LayoutProps, 'children'>) => {
  const { criticalBanner } = useOnboardingConfig();
  const critical = useShouldRenderKycCriticalBanner() ? criticalBanner() : null;
  const [optional] = useActiveKycOptionalBanners();
  return (
    <Layout {...(critical || optional ? layout : {})}>
      {critical}
      {optional?.bannerComponent()}
    </Layout>
  );
});
