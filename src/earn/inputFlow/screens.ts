/*
 * Maps the earn flow's routes to components: the flow itself to its router, and the steps within
 * it to one shared deferred loader.
 */
import { DeferredRouteLoader } from '../../components/DeferredRouteLoader';
import { EarnFlowRouter } from './EarnFlowRouter';

export const inputFlowScreens = {
  EarnAmountInputFlow: EarnFlowRouter,
  EarnAmountInput: DeferredRouteLoader,
  EarnReview: DeferredRouteLoader,
  EarnHybridOTP: DeferredRouteLoader,
  EarnHybridExecuting: DeferredRouteLoader,
  BuyAndEarnExecuting: DeferredRouteLoader,
};
