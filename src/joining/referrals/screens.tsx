/*
 * Maps the route names of the invitation flow to the components that draw them. Some components
 * are registered as they are and get the navigator’s own props; those wrapped by handOn get the
 * route’s parameters spread out as plain props, so they need to know nothing of navigation. The
 * wrappers are made once, when the module loads, so each keeps its identity; one made during a
 * render would be a new component each time and lose its state.
 */
import {
  AvailableRegionsPanel,
  RefereeStepNotAvailable,
  ReferralConditionsPanel,
  ReferralRevShareFeedbackSheet,
  ReferralsFeedback,
  ReferrerHowItWorksPanel,
  ReferrerHowItWorksScreen,
  RewardsFaqPanel,
  ShareAgainPanel,
} from '@frontend/rewards-mobile';
import type { ComponentType } from 'react';
import { ReferralsPlanEarnedPanel, ReferrerLimitReachedPanel } from './panels';
import { ReferralsDetailsView } from './panels/ReferralsDetailsView';
import {
  RefereePlanEligibleFundingMethodsPanel,
  RefereePlanExpiredPanel,
  ReferralsDynamicPlanEarnedPanel,
  ReferralWelcomeBonusPanel,
} from './panels/refereePanels';
import { RefereeScreen } from './RefereeScreen';
import { ReferralsScreen } from './ReferralsScreen';

/** For what takes a route’s parameters as they are. */
const handOn =
  <Params extends object>(Component: ComponentType<Params>) =>
  ({ route }: { route: { params: Params } }) => <Component {...route.params} />;

/**
 * The keys are what navigation goes by, as in the routes that chooseAnnouncement returns. A
 * shorthand entry takes its key from the import, so renaming such a component here renames its
 * route too.
 */
export const screens = {
  Referrals: ReferralsScreen,
  Referee: RefereeScreen,
  RefereePlanExpiredPanel,
  RefereePlanEligibleFundingMethodsPanel,
  RefereeStepNotAvailablePanel: RefereeStepNotAvailable,
  ReferralConditionsPanel: handOn(ReferralConditionsPanel),
  ReferralsDetailsView,
  ReferralsDynamicPlanEarnedPanel,
  ReferralWelcomeBonusPanel,
  ReferralsFeedbackView: ReferralsFeedback,
  ReferrerHowItWorksScreen: handOn(ReferrerHowItWorksScreen),
  ReferrerHowItWorksPanel: handOn(ReferrerHowItWorksPanel),
  ReferrerLimitReachedPanel,
  ReferralsPlanEarnedPanel,
  ShareAgainPanel: handOn(ShareAgainPanel),
  RewardsFaqPanel: handOn(RewardsFaqPanel),
  AvailableRegionsPanel: handOn(AvailableRegionsPanel),
  ReferralRevShareFeedbackPanel: ReferralRevShareFeedbackSheet,
};
