/*
 * Provides the header and footer around the referrer's content, in a variant for each kind of
 * plan. All of them adapt to onboarding: the flow, when present, replaces the usual navigation bar
 * and adds a way to skip to the buttons. Outside of it, the header leads back and the footer has
 * copy and invite only.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { IconButton } from '@frontend/design-system-ui-kit-mobile';
import type { ReferrerPlan } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { ReferralsButtons } from '../buttons';
import { useTranslation } from '../texts';

/** Present while the screen is a step of a new customer’s first days. */
export interface OnboardingEngageFlow {
  title: string;
  dismiss: () => void;
  /**
   * Called by the skip button, and by the screen after a successful invitation too, so it has to
   * suit both.
   */
  skip: () => void;
}

interface HeaderProps {
  onboardingEngageFlow?: OnboardingEngageFlow;
  headerRight?: ReactNode;
}

function Header({ onboardingEngageFlow, headerRight }: HeaderProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // The bar gets a close button instead of a back button here, and headerRight is dropped, so the
  // button for the explanation doesn't appear during onboarding.
  if (onboardingEngageFlow) {
    const { title, dismiss } = onboardingEngageFlow;
    return <RewardsScreen.NavBar onClose={dismiss} subtitle={title} />;
  }
  return (
    <RewardsScreen.NavBar headerRight={headerRight} onBack={goBack} title={t('referrals.title')} />
  );
}

export function ReferralsDynamicHeader({
  onHowItWorksPress,
  onboardingEngageFlow,
}: HeaderProps & { onHowItWorksPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Header
      headerRight={
        <IconButton
          accessibilityLabel={t('referrals.howItWorks')}
          emphasis="none"
          icon={InfoCircle}
          onPress={onHowItWorksPress}
          size="md"
          tone="neutral"
        />
      }
      onboardingEngageFlow={onboardingEngageFlow}
    />
  );
}

/**
 * The screen passes onHowItWorksPress to whichever header it picked; this one ignores it, as its
 * content lists the steps.
 */
export const ReferralsRegularHeader = ({
  onboardingEngageFlow,
}: Pick<HeaderProps, 'onboardingEngageFlow'>) => (
  <Header onboardingEngageFlow={onboardingEngageFlow} />
);

interface FooterProps {
  referrerPlan: ReferrerPlan;
  onboardingEngageFlow?: OnboardingEngageFlow;
  onCopyPress: () => void;
  onInvitePress: () => void;
}

/** Empty once there is progress: then the buttons stand below it. */
export const ReferralsDynamicFooter = ({
  referrerPlan,
  onboardingEngageFlow,
  onCopyPress,
  onInvitePress,
}: FooterProps) =>
  referrerPlan.hasProgress ? null : (
    <ReferralsButtons
      gap={5}
      onCopyPress={onCopyPress}
      onInvitePress={onInvitePress}
      onSkipPress={onboardingEngageFlow?.skip}
      spacingVertical={5}
    />
  );

/**
 * The very same component under a second name, so a change to the dynamic footer also changes the
 * regular one.
 */
export const ReferralsRegularFooter = ReferralsDynamicFooter;
