/*
 * Fits the loyalty screens of the rewards package into this app's navigation. The landing screen
 * is given the dashboard, and the dashboard is given the tabs, each as an element, so the package
 * decides where they appear while the app supplies the routing.
 */
import {
  LoyaltyActivityScreen,
  LoyaltyBenefitsPreviewScreen,
  LoyaltyBoostsScreen,
  LoyaltyDashboardScreen,
  LoyaltyDashboardTabs,
  LoyaltyFaqScreen,
  LoyaltyLandingScreen,
  LoyaltyLeaderboardScreen,
  LoyaltyLevelScreen,
  useLoyaltyDashboardTabs,
} from '@frontend/rewards-mobile';
import { useRouteParams } from '../../../base/navigation';
import { RouteTabs } from '../RouteTabs';

/**
 * Each key is a tab the bar can offer, paired with its route name and its screen.
 */
const TABS = {
  leaderboard: ['LoyaltyLeaderboard', LoyaltyLeaderboardScreen],
  boosts: ['LoyaltyBoosts', LoyaltyBoostsScreen],
  activity: ['LoyaltyActivity', LoyaltyActivityScreen],
  level: ['LoyaltyLevel', LoyaltyLevelScreen],
} as const;

/**
 * The hook tells which tabs are on offer at the moment; the table above holds every one that could
 * be.
 */
const DashboardTabs = () => (
  <RouteTabs Bar={LoyaltyDashboardTabs} offered={useLoyaltyDashboardTabs()} tabs={TABS} />
);

const Loyalty = () => (
  <LoyaltyLandingScreen
    dashboard={<LoyaltyDashboardScreen tabsNavigatorSlot={<DashboardTabs />} />}
  />
);

/**
 * The package's screen expects a route prop, so the parameters are read here and wrapped in that
 * shape.
 */
const LoyaltyBenefitsPreview = () => (
  <LoyaltyBenefitsPreviewScreen route={{ params: useRouteParams<'LoyaltyBenefitsPreview'>() }} />
);

/**
 * The keys are the route names declared in the feature.
 */
export const screens = { Loyalty, LoyaltyFaq: LoyaltyFaqScreen, LoyaltyBenefitsPreview };
