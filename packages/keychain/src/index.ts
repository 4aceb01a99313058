export * from './keychain';
export * from './names';
export type { CookieAnswer, SignedToken } from './nativeKeychain';
export * from './sharedCredentials';
export * from './VorlanKeychain';
