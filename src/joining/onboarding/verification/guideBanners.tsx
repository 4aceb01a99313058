/*
 * Builds the banners that ask a customer to verify or to wait, all from one shared layout. Callers
 * pass what a press does, and the layout takes picture, emphasis and texts from the banner's name.
 * While a customer waits, a checklist may join the pending banner.
 */
import { Beast, Pending } from '@frontend/design-system-mobile-illustrations';
import { Banner, Layout } from '@frontend/design-system-ui-kit-mobile';
import { isOnboardingRequiredSelector, useDocumentRefusal } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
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

/**
 * Each key is also the middle part of the text keys, so renaming one means renaming its texts for
 * button, title and body.
 */
const GUIDES = {
  StartVerification: { picture: Beast, emphasis: undefined },
  RevampedVerificationPending: { picture: Pending, emphasis: 'medium' },
} as const;

interface GuideProps extends GuideBannerProps {
  name: keyof typeof GUIDES;
  title?: string;
  body?: string;
}

/**
 * A title or body that is null or undefined falls back to the guide's own text; an empty string
 * would be kept.
 */
function GuideBanner({ name, title, body, onPress }: GuideProps) {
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
      <Banner.Title>{title ?? t(`OnboardingGuide.${name}.title`)}</Banner.Title>
      <Banner.Description>{body ?? t(`OnboardingGuide.${name}.body`)}</Banner.Description>
    </Banner>
  );
}

export function StartVerificationBanner(props: GuideBannerProps) {
  const { t } = useTranslation();
  // A flow that is new to the app closes nothing to a customer who is verified.
  const isRequired = useSelector(isOnboardingRequiredSelector);
  // Undefined selects the guide's standard body, which is the one for customers who have to
  // verify.
  const body = isRequired ? undefined : t('OnboardingGuide.StartVerification.body.optional');
  // Order matters here: a title or body that comes from useDocumentRefusal replaces the values
  // before it, and the name stands last so that no spread can change it.
  return <GuideBanner {...props} body={body} {...useDocumentRefusal()} name="StartVerification" />;
}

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

/**
 * The checklist appears only when it is offered and still has open steps; otherwise the plain
 * banner is left. The card sets its own press handler, so the onPress passed in serves the plain
 * banner.
 */
export function VerificationPendingComponent(props: GuideBannerProps) {
  const enabled = useIsLaunchpadOffered();
  const { hasCompletedAllSteps } = useLaunchpadProgress({ enabled });
  return enabled && !hasCompletedAllSteps ? (
    <LaunchpadHomeCard />
  ) : (
    <VerificationPendingBanner {...props} />
  );
}
