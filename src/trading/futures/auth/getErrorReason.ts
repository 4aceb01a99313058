/*
 * Turns an unknown error into one short text, preferring the server's own reason.
 */
import { createApiErrorHandler } from '@frontend/monorepo-api-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';

export const onApiError = createApiErrorHandler();

/** A short text for a log or a message. */
export function getErrorReason(error: unknown, fallback = 'Unknown error'): string {
  if (isZwebRequestError(error)) {
    // Only the first error counts. `||` also skips empty strings: an empty `type` with a `msg` of
    // "Denied" gives "Denied".
    const { type, errorClass, msg, error: text } = error.zwebErrors?.[0] ?? {};
    return type || errorClass || msg || text || `zweb: ${fallback}`;
  }
  return error instanceof Error ? error.message : fallback;
}
