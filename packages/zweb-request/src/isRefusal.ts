import { isZwebRequestError } from './errors';

const REQUEST_TIMEOUT = 408;
const CONFLICT = 409;
/** The backend also reports its own failures inside an answer with status 200. */
const BACKEND_FAILURE = /internal ?error|time(d ?)?out/i;

/** Whether the backend said no. After any other error, the request may have taken effect. */
export function isRefusal(error: unknown): boolean {
  if (!isZwebRequestError(error)) return false;
  const { reason, response, zwebErrors = [] } = error;
  if (reason === 'unauthenticated') return true;
  if (reason !== 'answer' || !response) return false;
  if (response.status >= 500 || response.status === REQUEST_TIMEOUT) return false;
  if (zwebErrors.some(({ type, error }) => BACKEND_FAILURE.test(`${type} ${error}`))) return false;
  return response.status >= 400 || zwebErrors.length > 0;
}

/** The futures venue's errors have it as their code. */
const statusOf = (error: unknown): unknown =>
  isZwebRequestError(error)
    ? error.response?.status
    : error instanceof Error && 'code' in error && error.code;

/** A network in between may send a request twice: the copy is refused, though the first was accepted. */
export const mayBeRepeat = (error: unknown): boolean => statusOf(error) === CONFLICT;
