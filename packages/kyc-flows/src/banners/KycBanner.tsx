import {
  CriticalBanner,
  createCriticalBannerHook,
  type LayoutProps,
} from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { useOnboardingConfig } from '../OnboardingUIProvider';
import { useActiveKycOptionalBanners } from './optionalBanners';

export function useShouldRenderKycCriticalBanner(): boolean {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  const { useShouldShowCriticalBanner } = useOnboardingConfig();
  return useShouldShowCriticalBanner();
}

function ConfiguredCriticalBanner() {
  const { criticalBanner: Banner } = useOnboardingConfig();
  return <Banner />;
}

export const useKycCriticalBanner = createCriticalBannerHook({
  useShouldRenderBanner: useShouldRenderKycCriticalBanner,
  BannerComponent: ConfiguredCriticalBanner,
});

const useHasOptionalBanner = () => useActiveKycOptionalBanners().length > 0;

// Called and not mounted: the list's functions are new on every render.
const FirstOptionalBanner = () => useActiveKycOptionalBanners()[0]?.bannerComponent();

export const useKycOptionalBanner = createCriticalBannerHook({
  useShouldRenderBanner: useHasOptionalBanner,
  BannerComponent: FirstOptionalBanner,
});

/** A critical and an optional banner can show together. */
export const KycBanner = memo((layout: Omit<LayoutProps, 'children'>) => {
  return (
    <>
      <CriticalBanner banners={[useKycCriticalBanner()]} {...layout} />
      <CriticalBanner banners={[useKycOptionalBanner()]} {...layout} />
    </>
  );
});
