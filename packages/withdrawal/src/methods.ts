import type { TfaMethodType } from '@frontend/security-mobile';

export const FUNDS_TFA_SLOT = 'funds';

export const WITHDRAWAL_TFA_METHODS: readonly TfaMethodType[] = [
  'none',
  'google_auth_hotp',
  'google_auth_totp',
  'yubikey',
  'password',
  'webauthn',
  'webauthn_passwordless',
];
