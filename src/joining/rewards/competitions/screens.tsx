/*
 * Gives each competition route its component, and fills the dashboard’s slot with a tab navigator.
 */
import {
  CompetitionsDashboardScreen,
  CompetitionsDashboardTabs,
  MyOverviewScreen,
  OpenCompetitionsScreen,
  TopPlayersScreen,
  TradingCompetitionDetails,
  TradingCompetitionList,
} from '@frontend/rewards-mobile';
import { useRouteParams } from '../../../base/navigation';
import { RouteTabs } from '../RouteTabs';

/**
 * The order of the keys is the order of the tabs. Each key is also the id by which the bar finds
 * its route’s name.
 */
const TABS = {
  myOverview: ['CompetitionsMyOverview', MyOverviewScreen],
  openCompetitions: ['CompetitionsOpen', OpenCompetitionsScreen],
  topPlayers: ['CompetitionsTopPlayers', TopPlayersScreen],
} as const;

export const screens = {
  TradingCompetitionList,
  CompetitionsDashboard: () => (
    <CompetitionsDashboardScreen
      tabsNavigatorSlot={<RouteTabs Bar={CompetitionsDashboardTabs} tabs={TABS} />}
    />
  ),
  // A component of its own, so that the hook runs within the route whose parameters it reads.
  TradingCompetitionIncentiveDetails: () => (
    <TradingCompetitionDetails {...useRouteParams<'TradingCompetitionIncentiveDetails'>()} />
  ),
};
