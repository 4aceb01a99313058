export { SignInTfaProvider, SignInVerifyDeviceProvider } from '@frontend/security-mobile';
export type * from './params';
export * from './signOutSheets';
export * from './useHandleSignInSuccess';
export { useSignOut } from './useSignOut';
