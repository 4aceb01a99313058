import {
  isRefusal,
  isZwebRequestError,
  isZwebRequestErrorWithAtLeastOneError,
} from '@frontend/zweb-request';

/** What the backend has refused, or answers in a form that can't be read, it answers so again. */
export function mayPass(error: unknown): boolean {
  if (!isZwebRequestError(error)) return true;
  // The backend also reports its own failures inside an answer with status 200.
  if (isZwebRequestErrorWithAtLeastOneError(error) && !isRefusal(error)) return true;
  const { status = 500 } = error.response ?? {};
  return status >= 500 || status === 408 || status === 429;
}

const FIRST_RECOVERY_MS = 6000;
export const LONGEST_RECOVERY_MS = 60_000;

/** How long to leave the backend alone after that many failures in a row. */
export const getRecoveryDelay = (failures: number): number =>
  Math.min(FIRST_RECOVERY_MS * 2 ** (failures - 1), LONGEST_RECOVERY_MS);
