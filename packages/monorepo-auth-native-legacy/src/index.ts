import './authModule';

export * from './authenticationEncryptedSlice';
export * from './authReducer';
export * from './getChallengeSolution';
// The sign-out request shares its name with the action that asks for it.
export {
  getPowChallenge,
  initSession,
  sessionActivity,
  sessionExpiration,
  sessionStatus,
} from './operations';
export * from './session';
export { decryptWithPasscode, encryptWithPasscode } from './session/passcodeEncryption';
export { SESSION_COOKIE_NAME } from './session/sessionCookieName';
export * from './whileSignedIn';
