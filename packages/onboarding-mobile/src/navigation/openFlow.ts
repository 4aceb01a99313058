/*
 * Opens KYC flows in the navigator. There are two ways in: useNavigateToFlow replaces the active
 * flow session and can carry data, while useNavigateToOnboardingFlow only navigates.
 * useSchemaDrivenKycFlows picks a flow for the first way, and useActiveRemediationFlow binds the
 * remediation to the second. Both treat a missing name as nothing to do, so callers may pass on a
 * flow that does not exist.
 */
import type { FlowOpeningOptions, KycFlow, NavigateToFlowParams } from '@frontend/kyc-flows';
import { flowSessionManager } from '@frontend/kyc-flows-ui-mobile';
import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { activeRemediationFlowSelector, firstKycFlowSelector } from '../store/selectors';

/**
 * This route sits inside 'Onboarding', so from elsewhere it is reached as a nested screen.
 */
const EXECUTOR = 'KycFlowExecutor';

/**
 * ParamListBase accepts any route name, so the compiler does not catch a misspelled one.
 */
export const useOnboardingNavigation = () => useNavigation<NavigationProp<ParamListBase>>();

/** A screen of the root has no navigator above its own. */
export function useParentNavigation() {
  const navigation = useOnboardingNavigation();
  return { parentNavigation: navigation.getParent<typeof navigation | undefined>() ?? navigation };
}

/** Opens a flow by its name, with a session of its own for whatever else is given. */
export function useNavigateToFlow() {
  const navigation = useOnboardingNavigation();
  const { parentNavigation } = useParentNavigation();
  return useCallback(
    ({ flowName, replace, noTransition, ...data }: NavigateToFlowParams) => {
      // Returning before the session is cleared leaves a running flow untouched when there is no
      // name.
      if (!flowName) return;
      // The old session must go first; clearing after the next step would remove the one just
      // made.
      flowSessionManager.clearActiveFlowSession();
      // Only what remains after the three named options counts as data. { flowName: 'a', replace:
      // true } leaves nothing, so no session is made and the id stays undefined. A key that is
      // present with an undefined value still counts.
      const hasData = Object.keys(data).length > 0;
      const session = hasData ? flowSessionManager.newFlowSession(flowName, data) : undefined;
      const params = {
        flowName,
        flowExecutionDataId: session?.id,
        screenTransitionEnabled: !noTransition,
      };
      // From inside the onboarding navigator the executor is addressed directly. Elsewhere the
      // parent is asked for 'Onboarding' with the executor nested in its params.
      const [navigator, route, routeParams] = navigation.getState()?.routeNames.includes(EXECUTOR)
        ? ([navigation, EXECUTOR, params] as const)
        : ([parentNavigation, 'Onboarding', { screen: EXECUTOR, params }] as const);
      // Replacing swaps out the current route, so going back does not return to it.
      if (replace) navigator.dispatch(StackActions.replace(route, routeParams));
      else navigator.navigate(route, routeParams);
    },
    [navigation, parentNavigation],
  );
}

/**
 * A null or absent flow means the first that is due, not that nothing should open.
 */
export interface NavigateToOptions extends FlowOpeningOptions {
  flow?: KycFlow | null;
}

/** `navigateTo` opens the given flow, or the first that is due. Never hand it a press event. */
export function useSchemaDrivenKycFlows() {
  const firstFlowName = useSelector(firstKycFlowSelector)?.name;
  const navigateToFlow = useNavigateToFlow();
  // A press event would be taken for options: its fields would be spread into navigateToFlow and
  // end up as session data.
  const navigateTo = useCallback(
    ({ flow, ...options }: NavigateToOptions = {}) =>
      navigateToFlow({ ...options, flowName: flow ? flow.name : firstFlowName }),
    [firstFlowName, navigateToFlow],
  );
  return { navigateTo };
}

/** Gives the action that opens one flow, and leaves the sessions alone. */
export function useNavigateToOnboardingFlow(flowName: string | undefined, replace = false) {
  const navigation = useOnboardingNavigation();
  return useCallback(() => {
    // The action exists even without a flow, so a caller that must show or hide a button needs its
    // own check.
    if (!flowName) return;
    const params = { screen: EXECUTOR, params: { flowName } };
    if (replace) navigation.dispatch(StackActions.replace('Onboarding', params));
    else navigation.navigate('Onboarding', params);
  }, [flowName, navigation, replace]);
}

export function useActiveRemediationFlow() {
  const { flow, dismissed } = useSelector(activeRemediationFlowSelector);
  // Bound to the remediation's name, this does nothing when there is no remediation. The dismissed
  // value is only passed on and does not stop the action.
  const navigateTo = useNavigateToOnboardingFlow(flow?.name);
  return { hasRemediationFlow: flow !== undefined, navigateTo, flow, dismissed };
}
