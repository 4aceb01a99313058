/*
 * Lists the friends invited under the default plan, with the counter below for plans that have
 * progress. Until the plan is there, or where none is offered, the scroll view stays empty.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { RewardsScreen } from '../../components';
import { useReferrerData } from '../data';
import { FriendsList } from '../friends/FriendsList';
import { ReferralsCounter } from './ReferralsCounter';

export function ReferralsFriendsScreen() {
  const plan = useReferrerData().data?.defaultPlan;
  return (
    <RewardsScreen hasSafeArea={false} scrollable spacingHorizontal={5}>
      <RewardsScreen.ScrollView>
        {plan && (
          <Layout gap={5} spacingTop={3}>
            <FriendsList plan={plan} />
            {plan.hasProgress && <ReferralsCounter referrerPlan={plan} />}
          </Layout>
        )}
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
