import { Beast, Pending } from '@frontend/design-system-mobile-illustrations';
import { Banner, Layout } from '@frontend/design-system-ui-kit-mobile';
import { useShowVerificationStatus } from '../../../customer/account';
import {
  LaunchpadChecklist,
  useIsLaunchpadOffered,
  useLaunchpadProgress,
} from '../../../tabs/launchpad';

import { useTranslation } from './texts';

interface GuideBannerProps {
  onPress: () => void;
}

const GUIDES = {
  StartVerification: { picture: Beast, emphasis: undefined },
  RevampedVerificationPending: { picture: Pending, emphasis: 'medium' },
} as const;

function GuideBanner({ name, onPress }: GuideBannerProps & { name: keyof typeof GUIDES }) {
  const { t } = useTranslation();
  const { picture, emphasis } = GUIDES[name];
  return (
    <Banner
      buttons={
        <Banner.Button
          emphasis={emphasis}
          text={t(`OnboardingGuide.${name}.button`)}
          onPress={onPress}
        />
      }
      image={<Banner.Illustration source={picture} />}
      variant="critical"
    >
      <Banner.Title>{t(`OnboardingGuide.${name}.title`)}</Banner.Title>
      <Banner.Description>{t(`OnboardingGuide.${name}.body`)}</Banner.Description>
    </Banner>
  );
}

export const StartVerificationBanner = (props: GuideBannerProps) => (
  <GuideBanner {...props} name="StartVerification" />
);

export const VerificationPendingBanner = (props: GuideBannerProps) => (
  <GuideBanner {...props} name="RevampedVerificationPending" />
);

/** The wait, and what can be done meanwhile. */
export const LaunchpadHomeCard = () => (
  <Layout gap={4} spacingBottom={4}>
    <VerificationPendingBanner onPress={useShowVerificationStatus()} />
    <LaunchpadChecklist />
  </Layout>
);

export function VerificationPendingComponent(props: GuideBannerProps) {
  const enabled = useIsLaunchpadOffered();
  const { hasCompletedAllSteps } = useLaunchpadProgress({ enabled });
  return enabled && !hasCompletedAllSteps ? (
    <LaunchpadHomeCard />
  ) : (
    <VerificationPendingBanner {...props} />
  );
}
