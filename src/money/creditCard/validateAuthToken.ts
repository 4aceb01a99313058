import { type AuthTokenCheck, validateAuthToken as validate } from '@frontend/funding-sdk/cards';

const REASONS = {
  AUTH_MISSING: 'auth missing',
  EXP_MISSING_IN_JWT: 'exp missing in jwt',
  EXPIRED: 'expired',
  CANNOT_DECODE_JWT: 'cannot decode jwt',
} as const;

type Reason = (typeof REASONS)[keyof typeof REASONS];

/** The funding engine's check, with the reasons as this app's reports name them. */
export function validateAuthToken(auth: string | undefined): AuthTokenCheck<Reason> {
  const check = validate(auth);
  if (check.isValid) return check;
  return { isValid: false, error: { ...check.error, reason: REASONS[check.error.reason] } };
}
