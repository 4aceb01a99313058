import { t } from './commonTexts';

/**
 * What to tell of a change that failed. Of one whose answers were lost, nobody may know: `sendOnce`
 * then fails by that name, and it is not called a failure.
 */
export const failureText = (error: unknown, text: string): string =>
  error instanceof Error && error.name === 'UnknownOutcomeError'
    ? t('COMMON.OUTCOME_UNKNOWN')
    : text;
