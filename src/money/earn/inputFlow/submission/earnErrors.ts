/*
 * Finds the translation key for a failed move, falling back to UNKNOWN for other kinds of errors
 * and for types without a text.
 */
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';

/** Why the backend refuses a move, where the customer can do something about it. */
export const ERROR_TYPES_WITH_TRANSLATION_KEYS = [
  'ABOVE_MAX',
  'ALLOCATION_IN_PROGRESS',
  'BELOW_MIN',
  'BELOW_MINIMUM_AMOUNT',
  'BUSY',
  'INSUFFICIENT_FUNDS',
  'MINIMUM_ALLOCATION',
  'TOTAL_CAP_OVERFLOW',
  'USER_CAP_OVERFLOW',
  'UNKNOWN',
] as const;
export type EarnErrorType = (typeof ERROR_TYPES_WITH_TRANSLATION_KEYS)[number];

/**
 * The list is widened to strings because `includes` on the literal tuple would accept none but its
 * own members.
 */
export const isErrorTypeWithTranslationKey = (type: string): type is EarnErrorType =>
  (ERROR_TYPES_WITH_TRANSLATION_KEYS as readonly string[]).includes(type);

export function getErrorMessageKey(failure: unknown): EarnErrorType {
  if (!isZwebRequestErrorWithAtLeastOneError(failure)) return 'UNKNOWN';
  // Only the first error counts; 'Above Max' becomes ABOVE_MAX.
  const type = failure.zwebErrors[0]?.type?.toUpperCase().replaceAll(' ', '_') ?? '';
  return isErrorTypeWithTranslationKey(type) ? type : 'UNKNOWN';
}
