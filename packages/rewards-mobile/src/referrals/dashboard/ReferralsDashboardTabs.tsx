/*
 * Draws the tab bar of the dashboard and holds no selection itself: the current route decides the
 * selected tab, and a press navigates to the route mapped to that tab.
 */
import { Layout, Tabs } from '@frontend/design-system-ui-kit-mobile';
import { useNavigation } from '@react-navigation/native';
import type { RewardsNavigator } from '../../navigation';
import { getSelectedTab } from '../../utils/getSelectedTab';
import { useTranslation } from '../texts';

/**
 * Sets the order on screen. Each id is also the end of a text key and a key of tabsToRoutesMap, so
 * a new one needs a text and a route.
 */
const TABS = ['overview', 'rewards', 'friends'] as const;

export type ReferralsDashboardTab = (typeof TABS)[number];

interface ReferralsDashboardTabsProps {
  currentRouteName: string;
  tabsToRoutesMap: Readonly<Record<ReferralsDashboardTab, string>>;
}

export function ReferralsDashboardTabs({
  currentRouteName,
  tabsToRoutesMap,
}: ReferralsDashboardTabsProps) {
  const { t } = useTranslation();
  const navigation = useNavigation<RewardsNavigator>();
  return (
    <Layout horizontal spacingHorizontal={5} spacingVertical={2}>
      <Tabs
        onChange={(tab) => navigation.navigate(tabsToRoutesMap[tab])}
        selectedTabId={getSelectedTab(tabsToRoutesMap, currentRouteName, 'overview')}
        size="md"
        tabs={TABS.map((id) => ({ id, label: t(`referrals.dashboard.tabs.${id}`) }))}
      />
    </Layout>
  );
}
