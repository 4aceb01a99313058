import './module';

export { AccountAlreadyExists } from './AccountAlreadyExists';
export { AccountCreationConfirmation } from './AccountCreationConfirmation';
export {
  availableProviders,
  useInitialiseSocialSignIn,
  useSignInWithApple,
  useSignInWithGoogle,
} from './providers/proveIdentity';
export { SocialSignInSection } from './SocialSignInSection';
export { socialSignInEnUSTranslations } from './texts';
export { useSocialSignIn } from './useSocialSignIn';
export { useVerifyEmail, VerifyEmailProvider } from './VerifyEmailContext';
