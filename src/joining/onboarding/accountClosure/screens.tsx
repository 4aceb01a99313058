/*
 * Joins the closure screens to their routes and supplies the parts that the onboarding package
 * draws with. Loading the module does the registration, and the router then starts the stack at
 * the info step.
 */
import { AndroidNavigatorWrapper } from '@frontend/design-system-ui-kit-mobile';
import { setOnboardingConfig } from '@frontend/onboarding-mobile';
import { FeatureStack } from '../../../base/router';
import { TimeToRender } from '../../../components/screenMetrics';
import { AccountClosureBalanceSheet } from './AccountClosureBalanceSheet';
import { AccountClosureChecklistView } from './AccountClosureChecklistView';
import { AccountClosureConfirmation } from './AccountClosureConfirmation';
import { AccountClosureInfo } from './AccountClosureInfo';
import { AccountClosureReason } from './AccountClosureReason';
import { ClosureFrame } from './ClosureFrame';
import { AccountClosureMultipleSelect } from './listPieces';

// Runs at module level because the steps render through the package's wrapper and list, which need
// these two components by the time a screen shows.
setOnboardingConfig({
  accountClosureScreenWrapper: ClosureFrame,
  accountClosureMultipleSelect: AccountClosureMultipleSelect,
});

const AccountClosureRouter = () => (
  <AndroidNavigatorWrapper>
    <FeatureStack
      initialRouteName="AccountClosureInfo"
      name="AccountClosure"
      screenOptions={{ animation: 'slide_from_right' }}
    />
    <TimeToRender name="AccountClosure" />
  </AndroidNavigatorWrapper>
);

/**
 * The keys have to match the route names in feature.ts.
 */
export const screens = {
  AccountClosure: AccountClosureRouter,
  AccountClosureBalanceSheet,
  AccountClosureInfo,
  AccountClosureReason,
  AccountClosureChecklistView,
  AccountClosureConfirmation,
};
