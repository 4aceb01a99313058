import { addLogSink } from '@frontend/logger';
import { connectSentry } from './client/connectSentry';
import { connectMonitoring, monitoring } from './client/monitoring';
import { onUncaughtError } from './client/uncaughtErrors';
import { getSentryInitOptions } from './getSentryInitOptions';
import { reportLogEntry } from './logReports';
import { redactSecrets } from './redactSecrets';
import { setConfig } from './settings/control';
import type { Identification, MonitoringConfig } from './settings/monitoringConfig';

interface MonitoringStart {
  /** Without the service's address, reports stay on the device. */
  dsn?: string;
  environment?: string;
  release?: string;
  config?: Partial<MonitoringConfig>;
}

let startConfig: Partial<MonitoringConfig> = {};

/** Called once, before anything that can fail. */
export function startMonitoring({ dsn, environment, release, config = {} }: MonitoringStart): void {
  startConfig = config;
  setConfig(config);
  addLogSink(reportLogEntry);
  const stopCatching = onUncaughtError((error, isFatal) =>
    monitoring.captureException(error, { level: isFatal ? 'fatal' : 'error' }),
  );
  if (!dsn) return;
  const options = getSentryInitOptions({
    dsn,
    environment,
    release,
    // The report of a native crash takes the breadcrumbs along, and passes no filter of ours.
    beforeBreadcrumb: (breadcrumb) => redactSecrets(breadcrumb),
  });
  const connecting = connectSentry(options).then((service) => {
    // From here on the service's library catches them itself.
    stopCatching();
    return service;
  });
  void connectMonitoring(connecting);
}

/** Settings merge, so the next customer's reports start from the settings of the start. */
export const setMonitoredCustomer = (identification: Identification = {}): void =>
  setConfig({ ...startConfig, identification });
