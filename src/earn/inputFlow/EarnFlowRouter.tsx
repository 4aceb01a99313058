/*
 * Names the earn flow's stack and starts it at EarnAmountInput.
 */
import { FeatureStack } from '../../router/FeatureStack';

export const EarnFlowRouter = () => (
  <FeatureStack initialRouteName="EarnAmountInput" name="EarnAmountInputFlow" />
);
