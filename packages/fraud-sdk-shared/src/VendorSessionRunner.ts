import { getLogger } from '@frontend/logger';
import { useEffect, useEffectEvent, useState } from 'react';
import { defaultVendorSessionContext, type VendorSession } from './contexts';
import type { DecisionOptions, SetupOptions } from './fraudVendor';
import { useTelemetrySlid, useTelemetryVendorId } from './queries';
import { refetchInterval } from './refetchInterval';
import { telemetricsSetup } from './telemetricsSetup';
import { vendor } from './vendor';
import type { RiskFlow } from './vocabulary';

export interface SessionSettings {
  isAuthenticated: boolean;
  sdkOptions: { isTelemetryEnabled: boolean; isDecisionEnabled: boolean };
  vendorOptions: {
    telemetryVendorOptions: Partial<SetupOptions> & { clientId: string };
    decisionVendorOptions: DecisionOptions;
  };
}

export interface Orders {
  flow?: RiskFlow;
  /** A new record for each submission, with the flow that it was asked in. */
  submission?: { flow: RiskFlow | undefined };
}

type RunnerProps = SessionSettings & Orders & { onSession: (session: VendorSession) => void };

const logFailure = (error: unknown) =>
  getLogger('telemetrics').warn('The telemetry vendor refused a call', { error });

/** Keeps the vendor's session alive, and carries out the orders once it is set up. */
export function VendorSessionRunner({
  isAuthenticated,
  sdkOptions,
  vendorOptions: { telemetryVendorOptions, decisionVendorOptions },
  flow,
  submission,
  onSession,
}: RunnerProps): null {
  const { data: slid } = useTelemetrySlid({ enabled: true, refetchInterval });
  const { data: vendorId, isLoading: isIdentifying } = useTelemetryVendorId(isAuthenticated);
  const [setups, setSetups] = useState(0);
  const isReady = setups > 0 && !isIdentifying;

  const setUp = useEffectEvent((sessionKey: string) =>
    telemetricsSetup(telemetryVendorOptions.clientId, sessionKey, {
      vendorOptions: telemetryVendorOptions,
    }),
  );
  useEffect(() => {
    if (slid) void setUp(slid.id).then(() => setSetups((count) => count + 1));
  }, [slid]);

  const tell = useEffectEvent((current: RiskFlow | undefined) => {
    const decision = sdkOptions.isDecisionEnabled ? decisionVendorOptions : undefined;
    vendor.updateOptions({ flow: current, userIdHash: vendorId?.id, decision }).catch(logFailure);
  });
  useEffect(() => {
    if (!isReady || !submission) return;
    tell(submission.flow);
    vendor.submitData().catch(logFailure);
  }, [isReady, submission]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a submission or a set-up unsets the flow
  useEffect(() => {
    if (isReady) tell(flow);
  }, [isReady, flow, submission, setups]);

  useEffect(() => {
    onSession({ isReady, refetchCount: Math.max(0, setups - 1), slid, vendorId });
  }, [isReady, setups, slid, vendorId, onSession]);

  useEffect(
    () => () => {
      onSession(defaultVendorSessionContext);
      vendor.updateOptions({}).catch(logFailure);
    },
    [onSession],
  );
  return null;
}
