/*
 * Turns a gate into a droplet that is read once at the start and again whenever the client reports
 * new values. The listener lives on the client, so it stays there until the droplet is disposed.
 */
import { type Droplet, droplet$ } from '@frontend/app-core';
import { checkGate, type GateName, getStatsigClient } from '@frontend/statsig';

interface GateSnapshot {
  isLoading: boolean;
  value: boolean;
}

/** One gate of the experiment service. Once loaded it never reads as loading again. */
export function gate$(name: GateName): Droplet<GateSnapshot> {
  const client = getStatsigClient();
  const readSnapshot = (): GateSnapshot => ({
    isLoading: client.loadingStatus !== 'Ready',
    value: checkGate(name, { disableExposureLog: true }),
  });
  const snapshot$ = droplet$(readSnapshot);

  const update = () => {
    const { isLoading, value } = readSnapshot();
    // Can go from true to false but not back.
    snapshot$.isLoading.set((wasLoading) => wasLoading && isLoading);
    snapshot$.value.set(value);
  };
  client.on('values_updated', update);

  // Kept before it is replaced below, since the new function still has to call it.
  const { dispose } = snapshot$;
  snapshot$.dispose = () => {
    dispose();
    client.off('values_updated', update);
  };
  return snapshot$;
}
