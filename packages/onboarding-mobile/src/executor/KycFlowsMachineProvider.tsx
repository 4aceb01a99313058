/*
 * Runs the flow's state machine and offers its state and commands to the screens below through
 * context. The imported machine gets two parts from here: the actor that decides how a finished
 * flow ends, and the action that refreshes caches and store after a change. Submissions wait until
 * the machine has left 'Submitting' and come back as an outcome. The session behind
 * flowExecutionDataId holds the completion callback, which is called after the stack has been
 * left.
 */
import { useLatestCallback } from '@frontend/hooks';
import {
  FlowNames,
  fetchShouldShowSuccessScreen,
  getKycFlow,
  getUiSchemaVariantFromDataSchema,
  getUpdatedFlow,
  invalidateAllKycFlowsCaches,
  loadKycAndProfileInfo,
  useOnboardingConfig,
} from '@frontend/kyc-flows';
import {
  flowSessionManager,
  type KycFlowsMachineContext,
  type KycFlowsMachineEvent,
  KycFlowsMachineProviderContext,
  type KycFlowsMachineValue,
  kycFlowsMachine,
  type SubmitOutcome,
  useKycNavigation,
} from '@frontend/kyc-flows-ui-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { NavigationHelpers, ParamListBase } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useMachine } from '@xstate/react';
import { type ReactNode, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { fromPromise, waitFor } from 'xstate';
import { getKycFlows } from '../store/actions';
import type { KycSuccessParams } from './routes';
import { useLeaveFlow } from './useLeaveFlow';

/** False when the flow's own last screen is to show instead. */
function useShowSuccessScreen(flowExecutionDataId: string | undefined) {
  const dispatch = useDispatch();
  const queryClient = useQueryClient();
  const navigation = useKycNavigation();
  const { leaveStack } = useLeaveFlow();
  const { platform, app } = useOnboardingConfig();

  return useLatestCallback(
    async ({ flow, selectedFlowName }: KycFlowsMachineContext, signal: AbortSignal) => {
      // Fetched before the await, so its callback is still at hand if the session is removed in
      // the meantime.
      const session = flowSessionManager.getFlowSession(flowExecutionDataId);
      function complete() {
        leaveStack();
        return session?.onComplete?.();
      }

      const ownScreen =
        flow?.status === 'completed' &&
        getUiSchemaVariantFromDataSchema(flow, 'form', platform, app);
      if (ownScreen) return false;
      const isCompleted = await fetchShouldShowSuccessScreen(flow?.name ?? '', queryClient);
      // The signal is aborted when the machine stops this actor, and a stopped run must not
      // navigate. Nothing below awaits, so one check is enough.
      if (signal.aborted) return true;
      if (!isCompleted) return complete();
      // Comes before the next check, so the profile is reloaded even when the session skips the
      // success screen.
      if (selectedFlowName === FlowNames.Intermediate) dispatch(loadKycAndProfileInfo());
      // Only an explicit false skips the screen; a missing session or setting lets it show.
      if (session?.allowSuccessScreen === false) return complete();

      if (flow)
        void trackingPlan.flowSuccessScreenShown({ flowName: flow.name, flowTitle: flow.title });
      navigation.navigate('OnboardingKycSubmitSuccess', {
        verificationStatus: flow?.status,
        flowName: flow?.name,
        flowTitle: flow?.title,
        context: flow?.context,
        flowExecutionDataId,
      } satisfies KycSuccessParams);
      // The system's way back from the success screen leads here, where nothing is left to do.
      navigation.addListener('focus', complete);
      return true;
    },
  );
}

interface ProviderProps {
  flowExecutionDataId?: string;
  children: ReactNode;
}

export function KycFlowsMachineProvider({ flowExecutionDataId, children }: ProviderProps) {
  const dispatch = useDispatch();
  const queryClient = useQueryClient();
  const { leaveStack, resetHome } = useLeaveFlow();
  const showSuccessScreen = useShowSuccessScreen(flowExecutionDataId);
  // The state initialiser builds the machine once, because useMachine expects the same machine on
  // every render.
  const [machine] = useState(() =>
    kycFlowsMachine.provide({
      actors: {
        'Show Success Screen': fromPromise(
          ({ input, signal }): Promise<unknown> => showSuccessScreen(input, signal),
        ),
      },
      actions: {
        'Announce Change': () => {
          void invalidateAllKycFlowsCaches(queryClient);
          // The cache tells the store only while some screen reads the flows from it.
          dispatch(getKycFlows());
        },
      },
    }),
  );
  const [state, send, service] = useMachine(machine);
  const [currentProgress, setCurrentProgress] = useState(0);
  const formNavigatorRef = useRef<NavigationHelpers<ParamListBase>>(null);

  async function submitWith(event: KycFlowsMachineEvent): Promise<SubmitOutcome> {
    // An event that the present state cannot take has to stop here. Otherwise waitFor would settle
    // at once on the unchanged state, and without rejections that would read as accepted.
    if (!service.getSnapshot().can(event)) return { status: 'ignored' };
    send(event);
    // waitFor rejects if the machine stops while still submitting. The catch turns that into
    // undefined, which is reported as ignored and not as a failure.
    const settled = await waitFor(service, (next) => !next.matches('Submitting')).catch(() => {});
    if (!settled) return { status: 'ignored' };
    const errors = settled.context.rejections;
    return errors ? { status: 'failed', errors } : { status: 'accepted' };
  }

  const value: KycFlowsMachineValue = {
    state,
    service,
    currentProgress,
    setCurrentProgress,
    flowExecutionDataId,
    formNavigatorRef,
    resetHome,
    startFlow: useLatestCallback((flowName, reset) =>
      send({ type: 'Start Flow', flowName, reset }),
    ),
    submit: (answers, options) => submitWith({ type: 'Submit', answers, ...options }),
    startOver: () => submitWith({ type: 'Start Over' }),
    retry: () => send({ type: 'Retry' }),
    updateFlows(flows) {
      const flow = getUpdatedFlow(state.context.flow, flows);
      if (flow) send({ type: 'Flow Updated', flow });
    },
    refetchKycFlows: useLatestCallback(async () => {
      const path = { id: state.context.selectedFlowName ?? '' };
      // A failed read is dropped and sends no event, so the flow on screen stays as it is until a
      // later read succeeds.
      const answer = await getKycFlow({ path }).catch(() => undefined);
      if (answer) send({ type: 'Flow Updated', flow: answer.data.result });
    }),
    exit: useLatestCallback(() => {
      // Fetched before leaving, because leaving can unmount the run, whose cleanup removes the
      // session.
      const session = flowSessionManager.getFlowSession(flowExecutionDataId);
      leaveStack();
      // Closing a flow halfway leaves the stack without calling onComplete.
      if (state.context.flow?.status === 'completed') session?.onComplete?.();
    }),
  };
  return <KycFlowsMachineProviderContext value={value}>{children}</KycFlowsMachineProviderContext>;
}
