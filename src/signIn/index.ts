export { SignInTfaProvider, SignInVerifyDeviceProvider } from '@frontend/security-mobile';
export type * from './routes';
export * from './SignInScreen';
export * from './SignInTfaScreen';
export * from './useHandleSignInSuccess';
export { useSignOut } from './useSignOut';
