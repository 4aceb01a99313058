export type CredentialsType = 'username_password' | 'identity_provider' | 'passkey';

export interface SignInRequest {
  type: CredentialsType;
  /** A user name or an e-mail address, as typed. */
  username?: string;
  password?: string;
  /** What a passkey has signed. */
  assertion?: string;
  /** The code of a second factor. */
  tfa?: string;
  tfaMethodId?: string;
  deviceName?: string;
}
