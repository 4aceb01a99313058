import { isZwebRequestError } from '@frontend/zweb-request';

type Retry = (failureCount: number, error: Error) => boolean;

const DEFAULT_LAST_FAILURE = 2;

/** Asking again would not change such an answer. */
export function isClientError(error: unknown): boolean {
  const status = isZwebRequestError(error) ? error.response?.status : undefined;
  return status !== undefined && status >= 400 && status <= 499;
}

/** A number is the last failure that is still retried, counted from 0; 0 itself means the default. */
export const makeRetry =
  (policy?: boolean | number | Retry): Retry =>
  (failureCount, error) => {
    if (isClientError(error)) return false;
    if (!policy) return failureCount <= DEFAULT_LAST_FAILURE;
    if (typeof policy === 'number') return failureCount <= policy;
    return policy === true || policy(failureCount, error);
  };

export const defaultRetry = makeRetry();
