/*
 * Shows the customer's weekly loyalty points, choosing between history, a retry message and an
 * empty text once the data is there. The same query serves pull-to-refresh and the retry button.
 */
import { FailureMessage, Layout, QueryState } from '@frontend/design-system-ui-kit-mobile';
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
        {({ activityHistory, currentPoints, seasonEndDate }) => {
          // The season card also needs an end date, while the weekly list appears without one.
          // With no history, 120 current points lead to the retry message, and 0 or undefined to
          // the empty text.
          if (activityHistory.length > 0) {
            return (
              <Layout gap={4}>
                {seasonEndDate && (
                  <LoyaltySeasonCard history={activityHistory} seasonEndDate={seasonEndDate} />
                )}
                <LoyaltyPointsHistory history={activityHistory} />
              </Layout>
            );
          }
          // Whoever has points got them some week, even if the backend doesn’t tell which.
          return currentPoints ? (
            <FailureMessage onRetry={() => void loyalty.refetch()} />
          ) : (
            <LoyaltyPointsEmpty />
          );
        }}
      </QueryState>
    </LoyaltyTabScreen>
  );
}
