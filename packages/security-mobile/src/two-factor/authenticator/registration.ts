import { PUBLIC_WEB_DOMAIN } from '@frontend/linking';
import type { CreateTfaResult } from '@frontend/zweb-internal-handlers';
import type { TfaConfigurationId } from '../methods';

export type UserFlow = 'settings' | 'tfa_promotion';

const SLOT_NAMES: Record<TfaConfigurationId, string> = {
  main: 'Sign-in',
  secret: 'Master Key',
  funds: 'Funding',
  trade: 'Trading',
};

/**
 * `encodeURIComponent` leaves these marks as they are, so they are escaped by hand: `(` has code
 * 0x28 and becomes `%28`.
 */
const encodeValue = (value: string) =>
  encodeURIComponent(value).replace(
    /[!~*'()]/g,
    (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
  );

/** What an authenticator app needs: the address in its Key URI format, and the key for typing. */
export function getAuthenticatorRegistrationData({
  tfaId,
  email,
  createTfaResult: { data: secret, params },
  hostName = globalThis.location?.hostname ?? '',
}: {
  tfaId: TfaConfigurationId;
  email: string;
  createTfaResult: CreateTfaResult;
  /** Of the page. A phone has none. */
  hostName?: string;
}) {
  const label = encodeURIComponent(`Vorlan - ${SLOT_NAMES[tfaId]} ${email}`);
  const query = Object.entries({
    secret,
    issuer: hostName.split('.').slice(-2).join('.') || PUBLIC_WEB_DOMAIN,
    algorithm: params.algo.toUpperCase(),
    digits: params.otplen,
    ...(params.interval ? { period: params.interval } : {}),
  })
    .map(([name, value]) => `${name}=${encodeValue(String(value))}`)
    .join('&');
  return { qrCodeUri: `otpauth://totp/${label}?${query}`, secretCode: secret };
}
