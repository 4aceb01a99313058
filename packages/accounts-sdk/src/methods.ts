interface Method {
  type: string;
}

export const isPasskey = ({ type }: Method): boolean =>
  type === 'webauthn' || type === 'webauthn_passwordless';

export const isAuthenticator = ({ type }: Method): boolean =>
  type === 'google_auth_totp' || type === 'google_auth_hotp';
