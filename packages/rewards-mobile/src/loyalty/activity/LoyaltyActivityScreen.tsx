import { Layout, QueryState } from '@frontend/design-system-ui-kit-mobile';
import { LoyaltyTabScreen } from '../components/LoyaltyTabScreen';
import { useLoyaltyData } from '../useLoyaltyData';
import {
  LoyaltyPointsEmpty,
  LoyaltyPointsHistory,
  LoyaltyPointsHistorySkeleton,
} from './LoyaltyPointsHistory';
import { LoyaltySeasonCard } from './LoyaltySeasonCard';

export function LoyaltyActivityScreen() {
  const loyalty = useLoyaltyData();
  return (
    <LoyaltyTabScreen refresh={loyalty}>
      <QueryState
        name="Loyalty activity"
        query={loyalty}
        skeleton={<LoyaltyPointsHistorySkeleton />}
      >
        {({ activityHistory, seasonEndDate }) =>
          activityHistory.length === 0 ? (
            <LoyaltyPointsEmpty />
          ) : (
            <Layout gap={4}>
              {seasonEndDate && (
                <LoyaltySeasonCard history={activityHistory} seasonEndDate={seasonEndDate} />
              )}
              <LoyaltyPointsHistory history={activityHistory} />
            </Layout>
          )
        }
      </QueryState>
    </LoyaltyTabScreen>
  );
}
