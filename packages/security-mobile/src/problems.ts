/*
 * Reduces whatever a security operation throws to one problem name, from which the screens pick
 * their words. The second half singles out the problems that concern what the customer typed, and
 * chooses the text key for them.
 */
import { getApiErrors } from '@frontend/monorepo-api-legacy';
import { GoneError, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { isRefusal, isZwebRequestError } from '@frontend/zweb-request';
import { IdentityProviderError } from './identity-providers/identityProviders';
import { PasskeyError, PasskeyErrorCode } from './security-keys/passkeyErrors';
import { isTooManyRequests } from './sign-in/readSignInFailure';
import { isAuthenticatorMethod, type TfaMethodType } from './two-factor/methods';

/**
 * The keys must match the backend's error types to the letter. A type that is not listed falls
 * through to the later checks of readSecurityProblem.
 */
const BY_ERROR_TYPE = {
  'Invalid two-factor code': 'wrongCode',
  'Expired two-factor code': 'expiredCode',
  'Used two-factor code': 'usedCode',
  'Two-factor required': 'secondFactorMissing',
  'Invalid passkey': 'passkeyFailed',
  'Login failed': 'wrongPassword',
  'Step-up required': 'stepUpExpired',
  'Settings locked': 'locked',
  'Last two-factor method': 'lastMethod',
  'Master key matches password': 'sameAsPassword',
  'Email unavailable': 'emailUnavailable',
  'Invalid verification code': 'wrongEmailCode',
  'Expired verification code': 'expiredEmailCode',
  'Invalid identity token': 'providerFailed',
  'Identity mismatch': 'wrongIdentity',
  'Identity already linked': 'identityTaken',
  'Password required': 'passwordRequired',
} as const;

const BY_PASSKEY_ERROR = {
  [PasskeyErrorCode.UserCancelled]: 'cancelled',
  [PasskeyErrorCode.NotSupported]: 'passkeyUnsupported',
  [PasskeyErrorCode.AlreadyRegistered]: 'passkeyExists',
  [PasskeyErrorCode.Failed]: 'passkeyFailed',
} as const;

/** Each has its words under "SECURITY_PROBLEM.". */
export type SecurityProblem =
  | (typeof BY_ERROR_TYPE)[keyof typeof BY_ERROR_TYPE]
  | (typeof BY_PASSKEY_ERROR)[PasskeyErrorCode]
  | 'providerCancelled'
  | 'tooManyRequests'
  | 'outcomeUnknown'
  | 'gone'
  | 'unreachable'
  | 'unknown';

/**
 * Object.hasOwn, unlike the in operator, doesn't take inherited names such as 'toString' for known
 * types.
 */
const isKnownType = (type = ''): type is keyof typeof BY_ERROR_TYPE =>
  Object.hasOwn(BY_ERROR_TYPE, type);

/**
 * The first match wins. The error classes are asked before the API errors, and the rate limit only
 * when no listed type was found.
 */
export function readSecurityProblem(error: unknown): SecurityProblem {
  if (error instanceof PasskeyError) return BY_PASSKEY_ERROR[error.code];
  if (error instanceof IdentityProviderError) return error.reason;
  if (error instanceof UnknownOutcomeError) return 'outcomeUnknown';
  if (error instanceof GoneError) return 'gone';
  // Unlisted types are skipped, so ['Something new', 'Settings locked'] still gives 'locked'.
  const known = getApiErrors(error)
    ?.map(({ type }) => type)
    .find(isKnownType);
  if (known) return BY_ERROR_TYPE[known];
  if (isTooManyRequests(error)) return 'tooManyRequests';
  // A request error that is no refusal counts as unreachable. A refusal without a listed type, or
  // an error of any other kind, ends as unknown.
  return isZwebRequestError(error) && !isRefusal(error) ? 'unreachable' : 'unknown';
}

/**
 * The type and the check below both derive from this list. Problems such as 'tooManyRequests' are
 * left out because they say nothing about the entry.
 */
const CODE_PROBLEMS = [
  'wrongCode',
  'expiredCode',
  'usedCode',
  'wrongPassword',
  'wrongEmailCode',
  'expiredEmailCode',
] as const;
export type CodeProblem = (typeof CODE_PROBLEMS)[number];

/** Whether the backend has judged what was typed. Otherwise it may be sent again as it is. */
export const isCodeProblem = (problem: string | undefined): problem is CodeProblem =>
  CODE_PROBLEMS.some((known) => known === problem);

/**
 * Only 'wrongCode' depends on the method: outside the authenticator methods it becomes
 * 'wrongSecret'. 'expiredCode' gives 'SECURITY_PROBLEM.expiredCode' for each of them.
 */
export const getCodeErrorKey = (problem: CodeProblem, method: TfaMethodType) =>
  problem === 'wrongCode' && !isAuthenticatorMethod(method)
    ? 'SECURITY_PROBLEM.wrongSecret'
    : (`SECURITY_PROBLEM.${problem}` as const);
