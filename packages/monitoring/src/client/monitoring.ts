/*
 * Sends reports to the current client, which is the local one until `connectMonitoring` has a
 * service. Calls made while it loads run locally and are also queued, then replayed in order on
 * the service. If loading fails, the queue is dropped and the local client stays.
 */
import { getLogger } from '@frontend/logger';
import { localMonitoring } from './localMonitoring';
import type { MonitoringClient } from './monitoringClient';

const MAX_EARLY_CALLS = 100;

let client: MonitoringClient = localMonitoring;
/**
 * Set only while a service is loading. Calls from before that are not queued.
 */
let earlyCalls: ((client: MonitoringClient) => void)[] | undefined;

/** Reporting must never become a failure of its own. */
function call(run: (client: MonitoringClient) => void): void {
  // From the 101st call on, early calls run only locally, so the service hears of the first 100.
  if (earlyCalls && earlyCalls.length < MAX_EARLY_CALLS) earlyCalls.push(run);
  try {
    run(client);
  } catch {}
}

/** Reports stay on the device until the service has loaded, which then hears of them too. */
export async function connectMonitoring(connecting: Promise<MonitoringClient>): Promise<void> {
  earlyCalls = [];
  try {
    client = await connecting;
  } catch (error) {
    earlyCalls = undefined;
    getLogger('monitoring').error('The monitoring service did not load', { error });
    return;
  }
  // The queue is taken away before the replay, or `call` would push onto the very array that is
  // being looped over.
  const missed = earlyCalls;
  earlyCalls = undefined;
  for (const run of missed) call(run);
}

export const monitoring = {
  setUser: (user) => call((service) => service.setUser(user)),
  setTags: (tags) => call((service) => service.setTags(tags)),
  addBreadcrumb: (breadcrumb) => call((service) => service.addBreadcrumb(breadcrumb)),
  clearBreadcrumbs: () => call((service) => service.clearBreadcrumbs()),
  captureMessage: (message, context) => call((service) => service.captureMessage(message, context)),
  captureException: (error, context = {}) =>
    call((service) => service.captureException(error, context)),
} satisfies MonitoringClient;
