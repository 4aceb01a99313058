import type { TextKey } from '@frontend/monorepo-intl-legacy';
import type { SignInRefusal } from '@frontend/security-mobile';
import type { signInTexts } from './texts';

/** Why a sign-in was refused, in the words of a translation. */
export const REFUSAL_TEXTS: Record<SignInRefusal, TextKey<typeof signInTexts>> = {
  wrongCredentials: 'SIGN_IN.ERRORS.WRONG_CREDENTIALS',
  wrongCode: 'SECURITY_PROBLEM.wrongCode',
  expiredCode: 'SECURITY_PROBLEM.expiredCode',
  usedCode: 'SECURITY_PROBLEM.usedCode',
  passkeyCancelled: 'SECURITY_PROBLEM.cancelled',
  passkeyFailed: 'SECURITY_PROBLEM.passkeyFailed',
  passkeyUnsupported: 'SECURITY_PROBLEM.passkeyUnsupported',
  providerFailed: 'SECURITY_PROBLEM.providerFailed',
  closedAccount: 'SIGN_IN.ERRORS.CLOSED_ACCOUNT',
  unconfirmedAccount: 'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT',
  tooManyRequests: 'SIGN_IN.ERRORS.TOO_MANY_REQUESTS',
  unavailable: 'SIGN_IN.ERRORS.UNAVAILABLE',
  unknown: 'SIGN_IN.ERRORS.UNKNOWN',
};
