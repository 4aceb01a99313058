import { addLogSink, type LogEntry, type LogSink } from '@frontend/logger';
import { getDeviceCheckTokens } from '@frontend/monorepo-api-legacy';
import { monitoring } from './client/monitoring';
import { redactSecrets } from './redactSecrets';
import { getZwebRequestErrorLog } from './requestErrors/getZwebRequestErrorLog';

const SEVERITIES = {
  debug: 'debug',
  info: 'info',
  warn: 'warning',
  error: 'error',
  fatal: 'fatal',
} as const;

let areBetaLogsEnabled = false;

/** While on, warnings and notes are reported too, and not only kept beside the next error. */
export function setBetaLogsEnabled(isEnabled: boolean): void {
  areBetaLogsEnabled = isEnabled;
}

export function reportLogEntry({ level, logger, message, error, tags, extra }: LogEntry): void {
  const severity = SEVERITIES[level];
  if (level !== 'error' && level !== 'fatal') {
    monitoring.addBreadcrumb({ category: logger, message, level: severity });
    if (!areBetaLogsEnabled) return;
  }
  const requestError = getZwebRequestErrorLog(error)?.options;
  const context = {
    level: severity,
    tags: { logger, ...requestError?.tags, ...tags },
    extra: { ...extra, ...requestError?.extra },
  };
  if (error instanceof Error && !requestError) {
    monitoring.captureException(error, { ...context, extra: { ...extra, logMessage: message } });
  } else {
    monitoring.captureMessage(message, context);
  }
}

/**
 * Adds a sink for logs that people or files get to see. Whoever logs may attach a whole request
 * error, with the token, the password or the cookie that went with the request.
 */
export const addRedactedLogSink = (sink: LogSink): (() => void) =>
  addLogSink((entry) => sink(redactSecrets(entry, getDeviceCheckTokens(entry.error))));
