/*
 * Turns whatever a sign-in attempt threw into the one next step for the caller. Local errors from
 * passkeys and identity providers are sorted out first, since only a request error carries an
 * answer to read. Within an answer a usable second factor wins, then a pending device approval,
 * then a known error type, and last the HTTP status.
 */
import { isObject } from '@frontend/guards';
import { getApiErrors } from '@frontend/monorepo-api-legacy';
import { isZwebRequestError } from '@frontend/zweb-request';
import { IdentityProviderError } from '../identity-providers/identityProviders';
import { PasskeyError, PasskeyErrorCode } from '../security-keys/passkeyErrors';
import { isPasskeySupported } from '../security-keys/passkeys';
import { isKnownMethod, isTypedMethod } from '../two-factor/methods';
import type { SignInTfaData, TfaMethodOption } from './SignInTfaContext';
import { getPrimaryTfa, getUnapprovedDeviceErrorCheckToken } from './signInRules';

export type SignInRefusal =
  | 'wrongCredentials'
  | 'wrongCode'
  | 'expiredCode'
  | 'usedCode'
  | 'passkeyCancelled'
  | 'passkeyFailed'
  | 'passkeyUnsupported'
  | 'providerFailed'
  | 'unconfirmedAccount'
  | 'closedAccount'
  | 'tooManyRequests'
  | 'unavailable'
  | 'unknown';

/** Where an attempt that did not sign in leads. */
export type SignInFailure =
  | { type: 'secondFactor'; tfaData: SignInTfaData; method: TfaMethodOption }
  | { type: 'deviceApproval'; checkToken: string; isMandatory: boolean }
  | { type: 'blocked' }
  | { type: 'cancelled' }
  | { type: 'refused'; reason: SignInRefusal };

const refused = (reason: SignInRefusal): SignInFailure => ({ type: 'refused', reason });

/**
 * Keyed by the backend's exact error type, so a changed spelling there falls through to the status
 * checks.
 */
const BY_ERROR_TYPE: Record<string, SignInFailure> = {
  'Invalid sign-in': refused('wrongCredentials'),
  'Invalid two-factor code': refused('wrongCode'),
  'Expired two-factor code': refused('expiredCode'),
  'Used two-factor code': refused('usedCode'),
  'Invalid passkey': refused('passkeyFailed'),
  'Invalid identity token': refused('providerFailed'),
  'Account unconfirmed': refused('unconfirmedAccount'),
  'Account closed': refused('closedAccount'),
  'User Locked': { type: 'blocked' },
};

/**
 * Codes left out here become 'passkeyFailed'.
 */
const BY_PASSKEY_ERROR: Partial<Record<PasskeyErrorCode, SignInRefusal>> = {
  [PasskeyErrorCode.UserCancelled]: 'passkeyCancelled',
  [PasskeyErrorCode.NotSupported]: 'passkeyUnsupported',
};

/** The two-factor options that an answer or an identity provider's result carries. */
export function mapIdpTfaToSignInTfa(result: unknown): SignInTfaData | undefined {
  const options = isObject(result) ? result.tfa_options : undefined;
  return isObject(options) ? (options as SignInTfaData) : undefined;
}

/**
 * Passkey support is asked for whatever the type, so this is meant only for methods that
 * isTypedMethod has turned down.
 */
const canSign = ({ type }: TfaMethodOption) => isKnownMethod(type) && isPasskeySupported();

/** The primary method, unless it takes a passkey that this device can't have. */
function chooseMethod(tfaData: SignInTfaData): TfaMethodOption | undefined {
  const primary = getPrimaryTfa(tfaData);
  if (primary && (isTypedMethod(primary.type) || canSign(primary))) return primary;
  // The main options come first, then at most one master key, so the key is picked only when no
  // main option suits.
  const all = [...(tfaData.main?.options ?? []), ...(tfaData.secret?.options?.slice(0, 1) ?? [])];
  // With a primary passkey that can't be used and an authenticator app, the app is chosen. With no
  // typed method at all, the primary is returned even so, and undefined comes back only for empty
  // lists.
  return all.find(({ type }) => isTypedMethod(type)) ?? primary ?? all[0];
}

export const isTooManyRequests = (error: unknown): boolean =>
  (isZwebRequestError(error) && error.response?.status === 429) ||
  (getApiErrors(error) ?? []).some(({ type }) => type === 'Too many requests');

export function readSignInFailure(error: unknown): SignInFailure {
  // Tested before the error classes, because a plain Error with this message also counts as the
  // customer's own choice and not as a refusal.
  if (error instanceof Error && error.message === 'UserCancelled') return { type: 'cancelled' };
  if (error instanceof PasskeyError)
    return refused(BY_PASSKEY_ERROR[error.code] ?? 'passkeyFailed');
  if (error instanceof IdentityProviderError) {
    return error.reason === 'providerCancelled' ? { type: 'cancelled' } : refused(error.reason);
  }
  if (!isZwebRequestError(error)) return refused('unknown');

  const body = error.zwebData;
  const tfaData = isObject(body) ? mapIdpTfaToSignInTfa(body.result) : undefined;
  const method = tfaData && chooseMethod(tfaData);
  // Options without any method in them do not count, and the error types below decide instead.
  if (tfaData && method) return { type: 'secondFactor', tfaData, method };

  const types = (getApiErrors(error) ?? []).map(({ type }) => type ?? '');
  const checkToken = getUnapprovedDeviceErrorCheckToken(error);
  if (checkToken) {
    // When both approval errors are present, the token is that of 'Unapproved device' and the
    // approval is not mandatory; 'Mandatory device approval' alone makes it so.
    return {
      type: 'deviceApproval',
      checkToken,
      isMandatory: !types.includes('Unapproved device'),
    };
  }
  // Own keys only: a type such as 'constructor' would otherwise find a member that every object
  // inherits.
  const known = types.find((type) => Object.hasOwn(BY_ERROR_TYPE, type));
  if (known !== undefined && BY_ERROR_TYPE[known]) return BY_ERROR_TYPE[known];
  if (isTooManyRequests(error)) return refused('tooManyRequests');
  // A 400 that nothing above knows is 'unknown', while a 503 or no response at all is
  // 'unavailable'.
  const hasAnswer = error.response !== undefined && error.response.status < 500;
  return refused(hasAnswer ? 'unknown' : 'unavailable');
}
