import type { KycFlow } from '@frontend/zweb-internal-handlers';
import { useOnboardingConfig } from '../OnboardingUIProvider';
import { getUiSchemaVariantFromDataSchema } from '../uiSchemaVariants';

/** For a host that draws the banners which the server describes. */
export function useUISchemaDrivenBanner({ dismissable = false } = {}) {
  const { platform, app, uiSchemaDrivenBanners } = useOnboardingConfig();
  const Banner = uiSchemaDrivenBanners?.BannerComponent;
  return {
    getUISchemaDrivenBannerFromFlow(flow: KycFlow) {
      const uiSchema = getUiSchemaVariantFromDataSchema(flow, 'banner', platform, app);
      if (!uiSchema || !Banner) return undefined;
      // biome-ignore lint/correctness/noComponentHookFactories: hosts take a component for each flow
      return function UISchemaDrivenBannerWrapper() {
        return <Banner dismissable={dismissable} flow={flow} uiSchema={uiSchema} />;
      };
    },
  };
}
