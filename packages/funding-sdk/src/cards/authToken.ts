/*
 * Reads the expiry out of a card form's token, either to judge the token now or to tell when it
 * ends. Both functions decode the token on their own and turn a failure into a return value, so
 * callers need no `try`.
 */
import { decodeJwtPayload } from '@frontend/guards/jwt';
import { backendNow } from '@frontend/zweb-request';
import { AuthTokenReason } from '../core/constants/worldPay';

export type AuthTokenCheck<Reason = AuthTokenReason> =
  | { isValid: true; auth: string }
  | { isValid: false; error: { reason: Reason; jwtDecodeError?: unknown } };

const invalid = (reason: AuthTokenReason, details?: { jwtDecodeError: unknown }) =>
  ({ isValid: false, error: { reason, ...details } }) as const;

/** Whether the token can still open the card vault's form. */
export function validateAuthToken(auth: string | undefined): AuthTokenCheck {
  // An empty string counts as missing too.
  if (!auth) return invalid(AuthTokenReason.AUTH_MISSING);
  try {
    const { exp } = decodeJwtPayload(auth);
    if (exp === undefined || exp === null) return invalid(AuthTokenReason.EXP_MISSING_IN_JWT);
    // `exp` is in seconds and `backendNow()` in milliseconds. A token whose `exp` equals the
    // present moment still passes.
    return Number(exp) < backendNow() / 1000
      ? invalid(AuthTokenReason.EXPIRED)
      : { isValid: true, auth };
  } catch (jwtDecodeError) {
    return invalid(AuthTokenReason.CANNOT_DECODE_JWT, { jwtDecodeError });
  }
}

/**
 * An `exp` of 7 gives 7000. A token that can't be decoded, or whose `exp` isn't a number, gives
 * null.
 */
export function getAuthTokenExpiryMs(auth: string): number | null {
  try {
    const { exp } = decodeJwtPayload(auth);
    return typeof exp === 'number' ? exp * 1000 : null;
  } catch {
    return null;
  }
}
