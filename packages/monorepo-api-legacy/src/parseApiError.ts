import { isDeviceApprovalError } from './deviceApproval';
import { getApiErrors } from './getApiErrors';

/** The message of a failure, safe to show, to track and to log. */
export function parseApiError(error: unknown): string {
  const entry = getApiErrors(error)?.[0];
  const fromBackend =
    entry && ((!isDeviceApprovalError(entry) && entry.msg) || entry.type || entry.error);
  if (fromBackend) return fromBackend;
  if (error instanceof Error && error.message) return error.message;
  return typeof error === 'string' && error ? error : 'Unknown error';
}
