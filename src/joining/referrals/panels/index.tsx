/*
 * Wraps two views for customers who invite others, one for a reached limit and one for an earned
 * reward, in bottom sheets. The sheets take their data from the route's params and fetch no plan
 * themselves; the views supply the content, and this code adds the illustration and the navigation
 * data.
 */
import { FundAccountSmiley, Success } from '@frontend/design-system-mobile-illustrations';
import { BottomSheet, Illustration, Layout } from '@frontend/design-system-ui-kit-mobile';
import {
  ReferralsPlanEarned,
  ReferrerLimitReached,
  useInviteFriends,
} from '@frontend/rewards-mobile';
import { useRouteParams } from '../../../base/navigation';
import { InfoContentVideo } from '../../../components/InfoContentVideo';

export function ReferrerLimitReachedPanel() {
  const { referrerPlan } = useRouteParams<'ReferrerLimitReachedPanel'>();
  // The source passed here names this panel, so that a share started from it can be told apart
  // from shares started elsewhere.
  const invite = useInviteFriends({
    trackingShareSource: 'referrerLimitReachedPanel',
    referrerPlan,
  });
  return (
    <BottomSheet isScreensPanel>
      <ReferrerLimitReached
        illustrationComp={
          <Layout align="center">
            <Illustration source={FundAccountSmiley} width={200} />
          </Layout>
        }
        onPress={() => void invite()}
        referrerPlan={referrerPlan}
      />
    </BottomSheet>
  );
}

export function ReferralsPlanEarnedPanel() {
  // Both plans are handed on as they came, and `type` lets the view choose. `earned` comes
  // separately because it may be less than the plan's total: only what was paid since the last
  // news.
  const { type, referrerPlan, refereePlan, earned } = useRouteParams<'ReferralsPlanEarnedPanel'>();
  return (
    <BottomSheet isScreensPanel>
      <ReferralsPlanEarned
        earned={earned}
        illustrationComp={
          <Layout align="center">
            <InfoContentVideo size={200} source={Success} />
          </Layout>
        }
        refereePlan={refereePlan}
        referrerPlan={referrerPlan}
        type={type}
      />
    </BottomSheet>
  );
}
