/*
 * Draws what the flow machine's present state calls for: the form if the step can be drawn,
 * otherwise a loading, pending, error, unsupported or action view. KycFlowExecutorContent starts
 * the flow, reads its schema and asks findProblem whether the known components can draw it. The
 * answer steers the render and also an effect that logs the problem and tells the machine. Form
 * then gives the step's screens their exits and links. Everything here relies on the context read
 * by useKycFlowsMachine, so it has to sit below that provider.
 */
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { closeThen, useVisibleInterval } from '@frontend/hooks';
import {
  combineDocumentProperties,
  FlowContextProvider,
  findSchemaProblem,
  getPlacedNames,
  type KycFlow,
  type UiSchema,
  useKycServiceState,
} from '@frontend/kyc-flows';
import {
  ComponentRegistry,
  FlowError,
  FlowLoading,
  FlowPending,
  FlowStepProvider,
  FlowUnsupported,
  KycFlowSubNavigator,
  useFlags,
  useKycFlowsMachine,
  useKycNavigation,
  VendorComponents,
} from '@frontend/kyc-flows-ui-mobile';
import { getLogger } from '@frontend/logger';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { config, useAppSpecificActions } from '../config';
import { useNavigateToFlow } from '../navigation/openFlow';
import { useGetUiSchema } from '../useGetUiSchema';
import { Action, UnknownState } from './Action';
import type { KycFlowExecutorParams } from './routes';
import { useResetFormNavStack } from './useResetFormNavStack';

const REREAD_MS = 5000;

/**
 * Data fields and document verifications are checked as one set, since a step can bring either.
 * Vendor components are spread last, so on an equal name they replace the registry's.
 */
const findProblem = ({ next }: KycFlow, uiSchema: UiSchema | undefined) =>
  findSchemaProblem(
    uiSchema,
    combineDocumentProperties(
      next?.data_schema?.properties,
      next?.document_verifications?.verifications,
    ),
    { ...ComponentRegistry, ...VendorComponents },
  );

/**
 * The directive keeps the React Compiler from memoising this component, so frame and links are
 * built anew on every render.
 */
function Form({ flow, uiSchema }: { flow: KycFlow; uiSchema: UiSchema | undefined }) {
  'use no memo';
  const dispatch = useDispatch();
  const { exit } = useKycFlowsMachine();
  const navigateToFlow = useNavigateToFlow();
  const { fundingActions, changeCountry } = useAppSpecificActions();
  const country = useSelector(accountProfileCountrySelector);
  const frame = {
    exit,
    openFlow: (flowName: string) => navigateToFlow({ flowName, replace: true }),
    openModal: (flowName: string) => navigateToFlow({ flowName }),
    screens: uiSchema?.['ui:layout'] ?? [],
    signOut: () => dispatch(config.appLogoutAction()),
  };
  const links = new Map([
    ['FUNDING', fundingActions?.onCtaPress],
    ['COUNTRY', changeCountry],
  ]);
  // The exit is handed over as goBack, and the link is looked up only when the callback runs. A
  // name that is not in the map, or whose action the app leaves undefined, does nothing there.
  const openLink = (linkName: string) => closeThen({ goBack: exit }, () => links.get(linkName)?.());
  return (
    <FlowContextProvider value={frame}>
      <FlowStepProvider
        accountCountry={country ?? undefined}
        flow={flow}
        openLink={openLink}
        uiSchema={uiSchema}
      >
        <KycFlowSubNavigator />
      </FlowStepProvider>
    </FlowContextProvider>
  );
}

/**
 * Only an explicit false switches the animations off, because undefined falls back to true. A
 * layout effect sets the options before the screen is painted.
 */
function useTransitionSetting(isEnabled = true) {
  const navigation = useKycNavigation();
  useLayoutEffect(() => {
    if (isEnabled) return;
    navigation.setOptions({ animation: 'none' });
    navigation.getParent()?.setOptions({ animation: 'none' });
  }, [isEnabled, navigation]);
}

interface ContentProps extends Pick<KycFlowExecutorParams, 'flowName' | 'reset'> {
  routeParams?: KycFlowExecutorParams;
}

export function KycFlowExecutorContent({ flowName, reset, routeParams }: ContentProps) {
  useTransitionSetting(routeParams?.screenTransitionEnabled);
  const { state, service, startFlow, exit, refetchKycFlows } = useKycFlowsMachine();
  const is = useKycServiceState(service);
  const { flow } = state.context;
  const uiSchema = useGetUiSchema({ flow, featureFlags: useFlags() });
  useResetFormNavStack(uiSchema, flow);
  // A changed startFlow would start the flow again, just as a new name or reset does, so it has to
  // keep its identity between renders.
  useEffect(() => startFlow(flowName, reset), [flowName, reset, startFlow]);

  // What it waits for happens elsewhere. Going on would close the screen where the customer does it.
  const isWaitingForOthers = state.matches('Actions') || is.isUnhappyState;
  useVisibleInterval(() => void refetchKycFlows?.(), isWaitingForOthers ? REREAD_MS : null);

  const isCollecting = is.isCollectionState || is.isDocumentCollectionState || is.isSubmittingState;
  const problem = flow && findProblem(flow, uiSchema);
  // Reported only while answers are collected. In the processing state the same problem merely
  // denies the step its own screen, and FlowPending shows instead.
  useEffect(() => {
    if (!isCollecting || !problem) return;
    getLogger('onboarding-kyc-flows').warn('A step cannot be drawn', {
      extra: { flowName, problem },
    });
    service?.send({ type: 'Cannot Draw' });
  }, [flowName, isCollecting, problem, service]);

  // A step that waits may have words of its own, but its questions are closed.
  const hasWaitingScreen =
    is.isProcessingState &&
    !problem &&
    uiSchema &&
    getPlacedNames(uiSchema['ui:layout']).length === 0;
  if (flow && !problem && (isCollecting || hasWaitingScreen)) {
    // Keyed by flow name, so the next flow gets a fresh form and a boundary without the earlier
    // flow's error.
    return (
      <ErrorBoundary key={flow.name} fallback={() => <FlowUnsupported />} name="KycFlowForm">
        <Form flow={flow} uiSchema={uiSchema} />
      </ErrorBoundary>
    );
  }

  // The first row that applies wins, so the order is a priority. A collecting state gets this far
  // only when no flow is loaded or the step has a problem, which is why it shares a row with the
  // unhappy state.
  const views = [
    [
      is.isIdleState || is.isFetchingState || is.isDoneState,
      <FlowLoading key="loading" onClose={exit} />,
    ],
    [is.isProcessingState, <FlowPending key="pending" />],
    [is.isErrorState, <FlowError key="error" />],
    [is.isUnhappyState || isCollecting, <FlowUnsupported key="unsupported" />],
    [state.matches('Actions'), <Action key="action" />],
  ] as const;
  return (
    <View style={styles.nonCollectionStatesWrapper}>
      {views.find(([applies]) => applies)?.[1] ?? <UnknownState />}
    </View>
  );
}

const styles = StyleSheet.create({
  nonCollectionStatesWrapper: { position: 'absolute', width: '100%', height: '100%' },
});
