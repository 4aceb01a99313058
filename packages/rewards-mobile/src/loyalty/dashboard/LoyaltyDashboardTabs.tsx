/*
 * Draws the dashboard's tab bar from the tabs the customer has, marks the one that belongs to the
 * current route, and navigates when another is chosen.
 */
import { Layout, Tabs } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsNavigation } from '../../navigation';
import { getSelectedTab } from '../../utils/getSelectedTab';
import { useTranslation } from '../texts';
import { useAreBoostsVisible, useIsLeaderboardEnabled } from '../useLoyaltyData';

/**
 * This order is the order on screen, and the LoyaltyDashboardTab type is derived from it.
 */
const TABS = ['leaderboard', 'boosts', 'activity', 'level'] as const;

export type LoyaltyDashboardTab = (typeof TABS)[number];

/** Those that the customer has, in their order. */
export function useLoyaltyDashboardTabs(): LoyaltyDashboardTab[] {
  const offered = {
    leaderboard: useIsLeaderboardEnabled(),
    boosts: useAreBoostsVisible(),
    activity: true,
    level: true,
  };
  // Without the leaderboard but with boosts, this gives boosts, activity, level.
  return TABS.filter((id) => offered[id]);
}

interface LoyaltyDashboardTabsProps {
  currentRouteName: string;
  /**
   * Needs a route for every tab, including those the customer doesn't have.
   */
  tabsToRoutesMap: Readonly<Record<LoyaltyDashboardTab, string>>;
}

export function LoyaltyDashboardTabs({
  currentRouteName,
  tabsToRoutesMap,
}: LoyaltyDashboardTabsProps) {
  const { t } = useTranslation();
  const { _navigateToLoyaltyTab } = useRewardsNavigation().loyalty;
  // Never empty, since activity and level are always offered, so tabs[0] exists and the fallback
  // beside it only satisfies the type.
  const tabs = useLoyaltyDashboardTabs();
  return (
    <Layout horizontal spacingHorizontal={5} spacingVertical={2}>
      {/* So that the tabs scroll where they don’t all fit. */}
      <Layout shrink>
        <Tabs
          onChange={(id) => _navigateToLoyaltyTab(id)}
          selectedTabId={getSelectedTab(tabsToRoutesMap, currentRouteName, tabs[0] ?? 'activity')}
          size="md"
          tabs={tabs.map((id) => ({ id, label: t(`loyalty.dashboard.tabs.${id}`) }))}
          variant="on-background"
        />
      </Layout>
    </Layout>
  );
}
