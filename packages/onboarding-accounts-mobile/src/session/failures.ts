/*
 * Turns a failed request into words for the customer and into details for the log. The customer's
 * text is chosen from the specific to the general: a known error type, too many requests, an
 * unreachable server, then a generic text. The log gets a new error that holds the parsed message
 * and the error types.
 */
import { getApiErrors, parseApiError } from '@frontend/monorepo-api-legacy';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import { isTooManyRequests } from '@frontend/security-mobile';
import { UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { isZwebRequestError } from '@frontend/zweb-request';
import { type signUpTexts, t } from '../texts';

export type SignUpTextKey = TextKey<typeof signUpTexts>;

/**
 * The keys must match the server's error types exactly; an unlisted type falls through to the
 * broader checks.
 */
const BY_ERROR_TYPE = new Map<string | undefined, SignUpTextKey>([
  ['Email unavailable', 'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN'],
  ['Invalid email', 'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID'],
  ['Weak password', 'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK'],
  ['Invalid verification code', 'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_WRONG'],
  ['Expired verification code', 'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_EXPIRED'],
  ['Account closed', 'ONBOARDING.CREATE_ACCOUNT.ERROR.ACCOUNT_CLOSED'],
  ['Restricted region', 'ONBOARDING.RESTRICTED_REGION.RESTRICTED'],
  ['Unknown referral code', 'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_UNKNOWN'],
  ['Own referral code', 'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_OWN'],
  ['Referral code not eligible', 'ONBOARDING.CREATE_ACCOUNT.ERROR.REFERRAL_NOT_ELIGIBLE'],
]);

/** What to tell the customer of a request that failed. */
export function readSignUpFailure(error: unknown): SignUpTextKey {
  // An unknown outcome has a text of its own, ahead of the checks that read the error as a
  // refusal.
  if (error instanceof UnknownOutcomeError) return 'ONBOARDING.CREATE_ACCOUNT.ERROR.UNKNOWN';
  // Just the first error decides. Without one the lookup is for undefined, which finds nothing.
  const known = BY_ERROR_TYPE.get(getApiErrors(error)?.[0]?.type);
  if (known) return known;
  if (isTooManyRequests(error)) return 'ONBOARDING.CREATE_ACCOUNT.ERROR.TOO_MANY';
  // A request error without a response counts as 500, so a lost connection reads as unavailable,
  // as does a 503. A 400 of an unlisted type gets the generic text.
  const isUnreachable = isZwebRequestError(error) && (error.response?.status ?? 500) >= 500;
  return `ONBOARDING.CREATE_ACCOUNT.ERROR.${isUnreachable ? 'UNAVAILABLE' : 'GENERIC'}`;
}

/**
 * For callers that show a string outside a component, and so can't use the translation hook.
 */
export const getActivationErrorMessage = (error: unknown): string => t(readSignUpFailure(error));

/** A request error carries its request, and with it the password or the code. */
export const toLogDetails = (error: unknown) => ({
  error: Object.assign(new Error(parseApiError(error)), {
    errors: getApiErrors(error)?.map(({ type }) => ({ type })),
  }),
});
