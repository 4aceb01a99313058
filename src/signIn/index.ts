export { SignInTfaProvider, SignInVerifyDeviceProvider } from '@frontend/security-mobile';
export type * from './routes';
export * from './signOutSheets';
export * from './useHandleSignInSuccess';
export { useSignOut } from './useSignOut';
