/*
 * Decides what the referrals screen shows: a plan, an error, a skeleton, or the message that
 * nothing is offered. ReferralsView loads the plans and picks one, and PlanView wires up copying,
 * inviting and feedback for it. PlanView then chooses a matching set of header, content and footer
 * and hands the same two actions to content and footer. During onboarding the flow object is
 * passed down as well and changes what follows an invitation.
 */
import { Location } from '@frontend/design-system-mobile-illustrations';
import { StateMessage } from '@frontend/design-system-ui-kit-mobile';
import type { ReferrerPlan } from '@frontend/rewards-core';
import { useRef } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useReferrerData } from '../data';
import { useReferralsFeedbackHandler } from '../feedback';
import { ReferralsErrorState } from '../panels/ReferralsErrorState';
import { useCopyReferralLink, useInviteFriends } from '../sharing';
import { useTranslation } from '../texts';
import {
  type OnboardingEngageFlow,
  ReferralsDynamicFooter,
  ReferralsDynamicHeader,
  ReferralsRegularFooter,
  ReferralsRegularHeader,
} from './frame';
import { ReferralsDynamicContent, ReferralsRegularContent } from './ReferralsContent';
import { ReferralsSkeleton } from './ReferralsSkeleton';

/** Of a plan that draws its rewards. */
const ReferralsDynamic = {
  Header: ReferralsDynamicHeader,
  Content: ReferralsDynamicContent,
  Footer: ReferralsDynamicFooter,
};

const ReferralsRegular = {
  Header: ReferralsRegularHeader,
  Content: ReferralsRegularContent,
  Footer: ReferralsRegularFooter,
};

interface PlanViewProps {
  referrerPlan: ReferrerPlan;
  onboardingEngageFlow?: OnboardingEngageFlow;
}

const SHARE_SOURCE = 'referrerScreen';

function PlanView({ referrerPlan, onboardingEngageFlow }: PlanViewProps) {
  const { referrals } = useRewardsNavigation();
  // A ref, because the count must survive renders without causing any. It starts again from 0 when
  // the screen is mounted anew.
  const shareCount = useRef(0);
  const invite = useInviteFriends({ trackingShareSource: SHARE_SOURCE, referrerPlan });
  const { copy } = useCopyReferralLink({
    referrerPlan,
    trackingCopySource: SHARE_SOURCE,
    copyType: 'link',
  });
  // The request for feedback stays off during onboarding and once the plan has progress.
  useReferralsFeedbackHandler({
    referralPlan: referrerPlan,
    enabled: !onboardingEngageFlow && !referrerPlan.hasProgress,
  });

  async function inviteAndAskAgain() {
    // An invitation that didn't go through ends here: it neither counts nor finishes the
    // onboarding step.
    if (!(await invite())) return;
    // In onboarding a successful invitation moves the customer on, so the panel below isn't opened
    // over the next step.
    if (onboardingEngageFlow) return onboardingEngageFlow.skip();
    // The first success makes this 1 and opens the panel; the second makes it 2 and stops at the
    // check. The count passed on is therefore 1.
    shareCount.current += 1;
    // Once for each visit: more would be a nuisance.
    if (shareCount.current > 1) return;
    referrals.navigateToShareAgain?.({
      referrerPlan,
      trackingShareSource: 'shareAgainPanel',
      shareCount: shareCount.current,
    });
  }

  // The three parts are chosen together, because the dynamic content leaves out the steps that its
  // header offers behind a button.
  const { Header, Content, Footer } = referrerPlan.hasRandomizedRewardAmount
    ? ReferralsDynamic
    : ReferralsRegular;
  const actions = { onCopyPress: () => void copy(), onInvitePress: () => void inviteAndAskAgain() };
  // With progress the footer is false, since the content then holds the buttons itself. Showing
  // both would double them.
  return (
    <RewardsScreen
      footer={
        !referrerPlan.hasProgress && (
          <Footer
            {...actions}
            onboardingEngageFlow={onboardingEngageFlow}
            referrerPlan={referrerPlan}
          />
        )
      }
      header={
        <Header
          onboardingEngageFlow={onboardingEngageFlow}
          onHowItWorksPress={() =>
            referrals.navigateToHowItWorks?.({ referrerPlan, trackingDisplayedIn: SHARE_SOURCE })
          }
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="Referrals"
    >
      <RewardsScreen.ScrollView>
        <Content {...actions} referrerPlan={referrerPlan} />
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}

interface ReferralsViewProps {
  onboardingEngageFlow?: OnboardingEngageFlow;
  /** Prefers the plan of a special event to the usual one. Who has only one of them sees that. */
  isSpecialEventPlan?: boolean;
  /**
   * Used by the error state alone, and handed on to it unchanged.
   */
  onContactSupportPress: (label: string) => void;
}

/** Where a customer invites others, and sees what came of it. */
export function ReferralsView({
  onboardingEngageFlow,
  isSpecialEventPlan = false,
  onContactSupportPress,
}: ReferralsViewProps) {
  const { t } = useTranslation();
  const { data, error, isLoading, isRetrying, refetch } = useReferrerData();
  // Until data arrives both plans are undefined, and the checks below decide what to show.
  const { defaultPlan: usual, specialEventPlan: special } = data ?? {};
  const plan = isSpecialEventPlan ? (special ?? usual) : (usual ?? special);
  // Comes before the check for errors, so a failed refresh doesn't take away a plan that is
  // already there.
  if (plan) return <PlanView onboardingEngageFlow={onboardingEngageFlow} referrerPlan={plan} />;
  // isRetrying keeps the error state in place during a new attempt; otherwise the screen could
  // switch to another state and back if that attempt fails too.
  if (!data && (error || isRetrying)) {
    return (
      <ReferralsErrorState
        onContactSupportPress={onContactSupportPress}
        refetch={() => void refetch()}
        refetching={isRetrying}
      />
    );
  }
  // Neither a plan nor a failure: either the plans are still loading, or the answer holds none for
  // this customer.
  return (
    <RewardsScreen
      header={<ReferralsRegularHeader onboardingEngageFlow={onboardingEngageFlow} />}
      spacingHorizontal={5}
      testID="Referrals"
    >
      {isLoading ? (
        <ReferralsSkeleton />
      ) : (
        <StateMessage
          body={t('referrals.notOffered.body')}
          illustration={Location}
          size="screen"
          title={t('referrals.notOffered.title')}
        />
      )}
    </RewardsScreen>
  );
}
