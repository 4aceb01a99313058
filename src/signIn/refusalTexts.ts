import type { SignInRefusal } from '@frontend/security-mobile';

/** Why a sign-in was refused, in the words of a translation. */
export const REFUSAL_TEXTS: Record<SignInRefusal, string> = {
  wrongCredentials: 'SIGN_IN.ERRORS.WRONG_CREDENTIALS',
  wrongCode: 'SIGN_IN.ERRORS.WRONG_CODE',
  unconfirmedAccount: 'SIGN_IN.ERRORS.UNCONFIRMED_ACCOUNT',
  tooManyRequests: 'SIGN_IN.ERRORS.TOO_MANY_REQUESTS',
  unavailable: 'SIGN_IN.ERRORS.UNAVAILABLE',
  unknown: 'SIGN_IN.ERRORS.UNKNOWN',
};
