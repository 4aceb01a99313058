/*
 * Logs a failed loan step with the 'loan' logger, tagged by scope and API error code, or 'unknown'
 * without one.
 */
import { getLogger } from '@frontend/logger';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';

export function reportLoanError(
  scope: string,
  error: unknown,
  extra: Record<string, unknown> = {},
): void {
  getLogger('loan').error(`loan ${scope} failed`, {
    error,
    tags: { scope, apiErrorCode: String(getApiErrorCode(error) ?? 'unknown') },
    extra,
  });
}
