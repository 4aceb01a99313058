import { getLogger } from '@frontend/logger';
import { lazy, type ReactNode, Suspense, useState } from 'react';
import {
  defaultVendorSessionContext,
  type Telemetrics,
  TelemetricsContext,
  TelemetricsSessionContext,
} from './contexts';
import type { Orders, SessionSettings } from './VendorSessionRunner';

const VendorSessionRunner = lazy(() =>
  import('./VendorSessionRunner').then(
    (loaded) => ({ default: loaded.VendorSessionRunner }),
    (error) => {
      getLogger('telemetrics').warn('The telemetry could not be loaded', { error });
      return { default: () => null };
    },
  ),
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
        <Suspense>
          <VendorSessionRunner {...settings} {...orders} onSession={setSession} />
        </Suspense>
      )}
    </TelemetricsContext>
  );
}
