import './authModule';

export { hasSessionEnded, readHasSessionEnded } from './authEffects';
export * from './authenticationEncryptedSlice';
export * from './authReducer';
export * from './getChallengeSolution';
export * from './onAccountChange';
// The sign-out request shares its name with the action that asks for it, and gives way to it.
export {
  approveDevice,
  approveDeviceCacheKeys,
  deleteAllSessions,
  deleteAllSessionsCacheKeys,
  getPowChallenge,
  getPowChallengeCacheKeys,
  initSession,
  logout as logoutRequest,
  logoutCacheKeys,
  sessionActivity,
  sessionActivityCacheKeys,
  sessionExpiration,
  sessionExpirationCacheKeys,
  sessionStatus,
  sessionStatusCacheKeys,
} from './operations';
export * from './session';
export { decryptWithPasscode, encryptWithPasscode } from './session/passcodeEncryption';
export { SESSION_COOKIE_NAME } from './session/sessionCookieName';
export * from './whileSignedIn';
