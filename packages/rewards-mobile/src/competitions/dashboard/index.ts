export { CompetitionsDashboardScreen } from './CompetitionsDashboardScreen';
export {
  type CompetitionsDashboardTabId,
  CompetitionsDashboardTabs,
} from './CompetitionsDashboardTabs';
export { MyOverviewScreen } from './MyOverviewScreen';
export { OpenCompetitionsScreen } from './OpenCompetitionsScreen';
export { TopPlayersScreen } from './TopPlayersScreen';
