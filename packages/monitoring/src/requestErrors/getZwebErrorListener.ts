import { isZwebRequestError, type ZwebRequestError } from '@frontend/zweb-request';
import { monitoring } from '../client/monitoring';
import { getZwebRequestErrorLog } from './getZwebRequestErrorLog';

/** An error type, or criteria that must all hold; an empty criterion holds always. */
export type ZwebErrorIgnoreEntry =
  string | { type?: string; types?: string[]; url?: string; statusText?: string; status?: number };

function matches(entry: ZwebErrorIgnoreEntry, error: ZwebRequestError): boolean {
  const type = error.zwebErrors?.[0]?.type;
  if (typeof entry === 'string') return type === entry;
  return (
    (!entry.type || type === entry.type) &&
    (!entry.types || !type || entry.types.includes(type)) &&
    (!entry.url || error.request.path === entry.url) &&
    (!entry.statusText || error.response?.statusText === entry.statusText) &&
    (!entry.status || error.response?.status === entry.status)
  );
}

/** Makes a listener that reports failed backend calls, except for the ones to be expected. */
export const getZwebErrorListener =
  (ignored: readonly ZwebErrorIgnoreEntry[] = []) =>
  ({ error }: { error: unknown }): void => {
    if (!isZwebRequestError(error) || ignored.some((entry) => matches(entry, error))) return;
    const log = getZwebRequestErrorLog(error);
    if (log) monitoring.captureMessage(log.message, { level: 'error', ...log.options });
  };
