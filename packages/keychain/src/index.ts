export type { CookieAnswer, SignedToken } from './hybridKeychain';
export * from './keychain';
export * from './names';
export * from './sharedCredentials';
export * from './VorlanKeychain';
