export { type CookieAnswer, type SignedToken, toBase64Url } from './hybridKeychain';
export * from './keychain';
export * from './names';
export * from './secretStorage';
export * from './sharedCredentials';
export * from './VorlanKeychain';
