/*
 * Turns whatever a failed call threw into one name by trying known shapes in turn; a value that
 * fits none gives undefined.
 */
import { API_GENERAL_PERMISSION_DENIED, getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';

/** The name under which a scheduled order's failure is shown and tracked. */
export function parseError(error: unknown): { name: string } | undefined {
  // A bare code counts too: where no code can be read, the value itself is compared.
  if ((getApiErrorCode(error) ?? error) === API_GENERAL_PERMISSION_DENIED) {
    return { name: 'TfaError' };
  }
  if (isZwebRequestError(error)) {
    const [first] = error.zwebErrors ?? [];
    return { name: first?.error ?? first?.errorClass ?? 'Unknown Zweb Error' };
  }
  if (error instanceof Error) return { name: error.message || 'Unknown Error' };
  return typeof error === 'string' ? { name: error } : undefined;
}
