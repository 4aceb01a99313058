import { isAuthenticator, isPasskey } from '@frontend/accounts-sdk';
import { Key, LockInput, Passkey, Phone, Yubikey } from '@frontend/design-system-icons';

/** The master key is no method: its own option carries one of the other types. */
export const TFA_METHODS_LIST_OPTION_ICONS = {
  google_auth_hotp: Phone,
  google_auth_totp: Phone,
  yubikey: Yubikey,
  password: LockInput,
  webauthn: Passkey,
  webauthn_passwordless: Passkey,
  masterKey: Key,
} as const;

export type TfaListLabelKey = keyof typeof TFA_METHODS_LIST_OPTION_ICONS;
export type TfaMethodType = Exclude<TfaListLabelKey, 'masterKey'> | 'none';

export interface TfaOption {
  type: TfaMethodType;
  /** The method's configuration, which its code is sent back with. */
  id: string;
}

/** Sign-in methods, master key, funding and trading. */
export type TfaConfigurationId = 'main' | 'secret' | 'funds' | 'trade';

const FUNDING_METHODS: readonly TfaMethodType[] = [
  'yubikey',
  'google_auth_hotp',
  'google_auth_totp',
];
const TRADING_METHODS: readonly TfaMethodType[] = [
  'password',
  'google_auth_hotp',
  'google_auth_totp',
];

export const isTfaFundingMethod = (type: TfaMethodType) => FUNDING_METHODS.includes(type);
export const isTfaTradingMethod = (type: TfaMethodType) => TRADING_METHODS.includes(type);
export const isAuthenticatorMethod = (type: TfaMethodType) => isAuthenticator({ type });
/** The backend may know of more kinds than this version of the app, which can't ask for those. */
export const isKnownMethod = (type: TfaMethodType) => type in TFA_METHODS_LIST_OPTION_ICONS;
/** A passkey signs a challenge; every other method gives something that can be typed. */
export const isTypedMethod = (type: TfaMethodType) => isKnownMethod(type) && !isPasskey({ type });

export const isMasterKey = (masterOptions: readonly TfaOption[] | undefined, id: string): boolean =>
  masterOptions?.[0] !== undefined && masterOptions[0].id === id;

export const OTP_LENGTH = 6;

export const isValidOTP = (code: string): boolean => /^\d{6}$/.test(code);

/** Whether it is worth sending what was entered so far. */
export const isCompleteCode = (method: TfaMethodType, code: string): boolean =>
  isAuthenticatorMethod(method) ? isValidOTP(code) : code !== '';
