import { loadOnceOnline } from '@frontend/app-core';
import type { SentryOptions } from '../types';
import type { MonitoringClient } from './monitoringClient';

/** An iPhone's side of the library would note each request with its whole query, past our filters. */
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false };

/** Loads the service's library, which a build without a key never does. */
export async function connectSentry(options: SentryOptions): Promise<MonitoringClient> {
  const sentry = await loadOnceOnline(() => import('@sentry/react-native'));
  sentry.init({ ...options, ...NATIVE_OPTIONS });
  const { addBreadcrumb, captureException, captureMessage, setTags, setUser } = sentry;
  const clearBreadcrumbs = () => void sentry.getIsolationScope().clearBreadcrumbs();
  return { addBreadcrumb, captureException, captureMessage, clearBreadcrumbs, setTags, setUser };
}
