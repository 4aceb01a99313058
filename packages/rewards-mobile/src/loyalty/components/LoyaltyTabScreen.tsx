/*
 * Wraps a tab's content in a scrolling screen with pull-to-refresh, driven by the query that the
 * tab passes in.
 */
import { Layout, PullToRefresh } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { RewardsScreen } from '../../components';

interface LoyaltyTabScreenProps {
  /**
   * The result of refetch is discarded, so isRefreshing alone tells the indicator when to stop.
   */
  refresh: { isRefreshing: boolean; refetch: () => unknown };
  children: ReactNode;
}

/** The frame of a tab of the dashboard. */
export const LoyaltyTabScreen = ({ refresh, children }: LoyaltyTabScreenProps) => (
  <RewardsScreen hasSafeArea={false} scrollable spacingHorizontal={5}>
    <RewardsScreen.ScrollView
      refreshControl={
        <PullToRefresh onRefresh={() => void refresh.refetch()} refreshing={refresh.isRefreshing} />
      }
    >
      <Layout spacingTop={3}>{children}</Layout>
    </RewardsScreen.ScrollView>
  </RewardsScreen>
);
