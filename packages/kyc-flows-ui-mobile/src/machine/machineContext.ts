/*
 * Shares the running KYC flow's machine snapshot, and the calls that steer it, with the component
 * tree through a React context. A provider supplies the live value. Without one, readers get the
 * default value, whose calls do nothing and whose submissions resolve as "ignored", so a component
 * can render alone without null checks.
 */
import type { Answers, KycFlow } from '@frontend/kyc-flows';
import type { ApiError } from '@frontend/zweb-request';
import type { NavigationHelpers, ParamListBase } from '@react-navigation/native';
import { createContext, type RefObject, use } from 'react';
import type { ActorRefFrom } from 'xstate';
import {
  type KycFlowsMachineSnapshot,
  type kycFlowsMachine,
  kycFlowsMachineInitialState,
} from './kycFlowsMachine';

/** "ignored": another submission was running, or the flow was left meanwhile. */
export type SubmitOutcome =
  { status: 'accepted' | 'ignored' } | { status: 'failed'; errors: ApiError[] };

export interface KycFlowsMachineValue {
  state: KycFlowsMachineSnapshot;
  service?: ActorRefFrom<typeof kycFlowsMachine>;
  startFlow: (flowName: string, reset?: boolean) => void;
  submit: (answers: Answers, options?: { isLeaving?: boolean }) => Promise<SubmitOutcome>;
  startOver: () => Promise<SubmitOutcome>;
  updateFlows: (flows: readonly KycFlow[]) => void;
  /**
   * Optional and absent from the default value, so a caller has to go on without a reload when
   * it's missing.
   */
  refetchKycFlows?: () => Promise<void>;
  retry: () => void;
  exit: () => void;
  resetHome: () => void;
  /** The index of the form's page that is shown. */
  currentProgress: number;
  setCurrentProgress: (index: number) => void;
  flowExecutionDataId?: string;
  formNavigatorRef?: RefObject<NavigationHelpers<ParamListBase> | null>;
}

const doNothing = () => {};
/**
 * Resolves rather than returning undefined, because callers await an outcome and read its
 * `status`.
 */
const ignore = async (): Promise<SubmitOutcome> => ({ status: 'ignored' });

export const KycFlowsMachineProviderContext = createContext<KycFlowsMachineValue>({
  state: kycFlowsMachineInitialState,
  startFlow: doNothing,
  submit: ignore,
  startOver: ignore,
  updateFlows: doNothing,
  retry: doNothing,
  exit: doNothing,
  resetHome: doNothing,
  currentProgress: 0,
  setCurrentProgress: doNothing,
});

export const useKycFlowsMachine = () => use(KycFlowsMachineProviderContext);
