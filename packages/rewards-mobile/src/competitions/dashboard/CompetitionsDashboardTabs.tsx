/*
 * Shows the tab bar of the competitions dashboard. It keeps no state: the selected tab is worked
 * out from the current route’s name, and a press asks the navigation to move, which brings back a
 * new route name.
 */
import { Layout, Tabs } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsNavigation } from '../../navigation';
import { getSelectedTab } from '../../utils/getSelectedTab';
import { useTranslation } from '../texts';

/**
 * Both the order of the tabs and the source of their ids. A new id also needs a route in the map,
 * a label and an error title.
 */
const TABS = ['myOverview', 'openCompetitions', 'topPlayers'] as const;

export type CompetitionsDashboardTabId = (typeof TABS)[number];

interface CompetitionsDashboardTabsProps {
  currentRouteName: string;
  tabsToRoutesMap: Readonly<Record<CompetitionsDashboardTabId, string>>;
}

export function CompetitionsDashboardTabs({
  currentRouteName,
  tabsToRoutesMap,
}: CompetitionsDashboardTabsProps) {
  const { t } = useTranslation();
  const { competitions } = useRewardsNavigation();
  return (
    <Layout horizontal spacingHorizontal={5} spacingVertical={2}>
      {/* So that the tabs scroll where they don’t all fit. */}
      <Layout shrink>
        <Tabs
          onChange={(tab) => competitions?._navigateToCompetitionsDashboardTab(tab)}
          selectedTabId={getSelectedTab(tabsToRoutesMap, currentRouteName, 'myOverview')}
          size="md"
          tabs={TABS.map((id) => ({ id, label: t(`competitions.dashboard.tabs.${id}`) }))}
          variant="on-background"
        />
      </Layout>
    </Layout>
  );
}
