import { t } from './commonTexts';

const TEXTS: Record<string, 'COMMON.OUTCOME_UNKNOWN' | 'COMMON.GONE' | undefined> = {
  UnknownOutcomeError: 'COMMON.OUTCOME_UNKNOWN',
  GoneError: 'COMMON.GONE',
};

/**
 * What to tell of a change that failed. Of one whose answers were lost, nobody may know: `sendOnce`
 * then fails by that name, and it is not called a failure. What is gone can't be changed by another try.
 */
export function failureText(error: unknown, text: string): string {
  const known = error instanceof Error && TEXTS[error.name];
  return known ? t(known) : text;
}
