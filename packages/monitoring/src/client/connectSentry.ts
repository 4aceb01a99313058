import type { SentryOptions } from '../types';
import type { MonitoringClient } from './monitoringClient';

/** Loads the service's library, which a build without a key never does. */
export async function connectSentry(options: SentryOptions): Promise<MonitoringClient> {
  const sentry = await import('@sentry/react-native');
  sentry.init(options);
  const { addBreadcrumb, captureException, captureMessage, setTags, setUser } = sentry;
  const clearBreadcrumbs = () => void sentry.getIsolationScope().clearBreadcrumbs();
  return { addBreadcrumb, captureException, captureMessage, clearBreadcrumbs, setTags, setUser };
}
