import { deferComponent } from '@frontend/app-core';
import { type ReactNode, useState } from 'react';
import {
  defaultVendorSessionContext,
  type Telemetrics,
  TelemetricsContext,
  TelemetricsSessionContext,
} from './contexts';
import type { Orders, SessionSettings } from './VendorSessionRunner';

const VendorSessionRunner = deferComponent(
  () => import('./VendorSessionRunner'),
  (module) => module.VendorSessionRunner,
);

/** Nothing is loaded, asked or gathered until telemetry is on and a screen names its flow. */
export function TelemetricsProvider({
  children,
  ...settings
}: SessionSettings & { children: ReactNode }) {
  const [session, setSession] = useState(defaultVendorSessionContext);
  const [orders, setOrders] = useState<Orders>();
  const [telemetrics] = useState<Telemetrics>({
    updateTelemetricsConfig: ({ flow }) => setOrders((before) => ({ ...before, flow })),
    submitTelemetrics: () =>
      setOrders((before) => ({ ...before, submission: { flow: before?.flow } })),
  });

  // What one customer's screens ordered is nothing to the next.
  const [wasAuthenticated, setWasAuthenticated] = useState(settings.isAuthenticated);
  if (wasAuthenticated !== settings.isAuthenticated) {
    setWasAuthenticated(settings.isAuthenticated);
    setOrders(undefined);
  }

  return (
    <TelemetricsContext value={telemetrics}>
      <TelemetricsSessionContext value={session}>{children}</TelemetricsSessionContext>
      {settings.sdkOptions.isTelemetryEnabled && orders && (
        <VendorSessionRunner {...settings} {...orders} onSession={setSession} />
      )}
    </TelemetricsContext>
  );
}
