/*
 * Hosts the pages of a step in a nested native stack, one route per page index, and hands that
 * stack's navigation to the machine's context through `formNavigatorRef`. While it is mounted,
 * telemetrics run under the sign-up configuration.
 */
import { AndroidNavigatorWrapper } from '@frontend/design-system-ui-kit-mobile';
import { RiskFlow, useTelemetrics } from '@frontend/fraud-sdk-shared';
import type { NavigationHelpers, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ReactNode, useEffect, useImperativeHandle } from 'react';
import { useKycFlowsMachine } from '../machine/machineContext';
import { KycFlowFormView } from './KycFlowFormView';

const Stack = createNativeStackNavigator<{ KycFlowForm: { screenIndex?: number } | undefined }>();

/**
 * Used as the route's id, so each index gets a screen of its own though all share one route name.
 * Missing params give `page-0`, the same id as an explicit index of 0.
 */
export const createKycPageKey = (screenIndex = 0) => `page-${screenIndex}`;

export function useSignUpTelemetrics(): void {
  const { updateTelemetricsConfig, submitTelemetrics } = useTelemetrics();
  useEffect(() => {
    updateTelemetricsConfig({ flow: RiskFlow.SIGN_UP });
    // Returned, not called: React runs it as the cleanup, on unmount or when either function
    // changes.
    return submitTelemetrics;
  }, [updateTelemetricsConfig, submitTelemetrics]);
}

function Attached({
  navigation,
  children,
}: {
  navigation: NavigationHelpers<ParamListBase>;
  children: ReactNode;
}) {
  // `Attached` has to sit in the navigator's `layout`, where `navigation` belongs to this stack
  // and not to the parent's. The handle is withdrawn on unmount.
  useImperativeHandle(useKycFlowsMachine().formNavigatorRef, () => navigation, [navigation]);
  return children;
}

/** A step's pages, as a stack of their own so that the way back leads to the page before. */
export function KycFlowSubNavigator() {
  useSignUpTelemetrics();
  return (
    <AndroidNavigatorWrapper>
      <Stack.Navigator
        layout={({ navigation, children }) => (
          <Attached navigation={navigation}>{children}</Attached>
        )}
        screenOptions={{ headerShown: false, animationTypeForReplace: 'push' }}
      >
        <Stack.Screen
          component={KycFlowFormView}
          getId={({ params }) => createKycPageKey(params?.screenIndex)}
          initialParams={{ screenIndex: 0 }}
          name="KycFlowForm"
        />
      </Stack.Navigator>
    </AndroidNavigatorWrapper>
  );
}
