/*
 * Declares the params that the executor and success screens take from their routes.
 */
import type { KycFlowContext, KycFlowStatus } from '@frontend/kyc-flows';

export type KycFlowExecutorParams = {
  flowName: string;
  flowExecutionDataId?: string;
  /**
   * Left out, it counts as true.
   */
  screenTransitionEnabled?: boolean;
  /** Starts the flow over from its first step. */
  reset?: boolean;
};

export type KycSuccessParams = {
  verificationStatus?: KycFlowStatus;
  flowName?: string;
  flowTitle?: string;
  context?: KycFlowContext;
  flowExecutionDataId?: string;
};
