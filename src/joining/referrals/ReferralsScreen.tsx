/*
 * Shows the plans under which a customer can invite friends, in one of two settings chosen by the
 * route's params. Within the onboarding flow it is a step that can be skipped and that moves on by
 * itself when there is no plan. Opened by choice, it rereads the plans while shown, announces
 * news, and picks between a dashboard for revenue share and the plain view.
 */
import { useIsVisible, useRereadWhileShown } from '@frontend/hooks';
import {
  ReferralRevShareOverviewScreen,
  ReferralsDashboardScreen,
  ReferralsDashboardTabs,
  ReferralsFriendsScreen,
  ReferralsRewardsScreen,
  ReferralsView,
  useReferralPlansData,
  useReferrerData,
} from '@frontend/rewards-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useEffect } from 'react';
import { useRouteParams } from '../../base/navigation';
import { useOnboardingFlowIdentityVerified } from '../../customer/onboardingFlow';
import { RouteTabs } from '../rewards';

import { useTranslation } from './texts';
import { useReferralsStatusSheetsEffect } from './useReferralsStatusSheetsEffect';

/**
 * Each entry pairs a route name with the screen for that tab. `as const` keeps the pairs as
 * literal tuples, so the route names don't widen to string.
 */
const TABS = {
  overview: ['ReferralsOverview', ReferralRevShareOverviewScreen],
  rewards: ['ReferralsRewards', ReferralsRewardsScreen],
  friends: ['ReferralsFriends', ReferralsFriendsScreen],
} as const;

/** A step of a new customer’s first days, which passes by itself when there is nothing to offer. */
function ReferralsWithinEngageFlow() {
  const { t } = useTranslation();
  const { refetch, handleNavigateToNextModule } =
    useOnboardingFlowIdentityVerified('featuresReferrals');
  const { openMessaging } = useContactSupport({ screenName: 'Referrals' });
  const { data } = useReferrerData();
  // The flow is read anew first, and the move to the next module waits for that answer.
  // Dismissing, skipping and passing by itself all take this one path.
  const proceed = () => void refetch().then(handleNavigateToNextModule);
  // Undefined data means that the answer is still awaited, so the step stays. Only an answer with
  // neither a default nor a special event plan counts as nothing.
  const hasNothing = data !== undefined && !data.defaultPlan && !data.specialEventPlan;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is known
  useEffect(() => {
    // Depends on hasNothing alone: proceed is a new function on each render, and listing it would
    // start the move again each time.
    if (hasNothing) proceed();
  }, [hasNothing]);
  return (
    <ReferralsView
      onboardingEngageFlow={{
        title: t('REFERRALS.ENGAGE_FLOW.TITLE'),
        dismiss: proceed,
        skip: proceed,
      }}
      onContactSupportPress={openMessaging}
    />
  );
}

function ReferralsByChoice({ isSpecialEventPlan }: { isSpecialEventPlan?: boolean }) {
  const { referrerPlans, refetch } = useReferralPlansData();
  const { openMessaging } = useContactSupport({ screenName: 'Referrals' });
  useRereadWhileShown(refetch);
  useReferralsStatusSheetsEffect({ enabled: useIsVisible(), fromReferralScreen: true });
  // An event's plan keeps the plain view even when the default plan is a revenue share.
  if (referrerPlans?.defaultPlan?.type === 'revshare' && !isSpecialEventPlan) {
    return (
      <ReferralsDashboardScreen
        tabsNavigatorSlot={<RouteTabs Bar={ReferralsDashboardTabs} tabs={TABS} />}
      />
    );
  }
  return (
    <ReferralsView isSpecialEventPlan={isSpecialEventPlan} onContactSupportPress={openMessaging} />
  );
}

export function ReferralsScreen() {
  const { withinOnboardingEngageFlow, isSpecialEventPlan } = useRouteParams<'Referrals'>() ?? {};
  return withinOnboardingEngageFlow ? (
    <ReferralsWithinEngageFlow />
  ) : (
    <ReferralsByChoice isSpecialEventPlan={isSpecialEventPlan} />
  );
}
