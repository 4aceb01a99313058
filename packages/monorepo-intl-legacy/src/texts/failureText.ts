import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { t } from './commonTexts';

type Text = 'COMMON.OUTCOME_UNKNOWN' | 'COMMON.GONE' | 'COMMON.SECURES_LOANS';

/** By the error's name, or by what the backend calls its refusal. */
const TEXTS: Record<string, Text | undefined> = {
  UnknownOutcomeError: 'COMMON.OUTCOME_UNKNOWN',
  GoneError: 'COMMON.GONE',
  'Insufficient margin': 'COMMON.SECURES_LOANS',
};

/**
 * What to tell of a change that failed. Of one whose answers were lost, nobody may know: `sendOnce`
 * then fails by that name, and it is not called a failure. What is gone can't be changed by another try.
 */
export function failureText(error: unknown, text: string): string {
  const refusal = isZwebRequestErrorWithAtLeastOneError(error) && error.zwebErrors[0].type;
  const known = TEXTS[refusal || (error instanceof Error ? error.name : '')];
  return known ? t(known) : text;
}
