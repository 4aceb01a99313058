/*
 * Gives a function that starts the Apple or Google sign-in, depending on the provider passed.
 */
import type { ProveIdentity } from '@frontend/security-mobile';
import { useSignInWithApple, useSignInWithGoogle } from '@frontend/social-sign-in-mobile';

export function useProveIdentity(): ProveIdentity {
  // Hooks can't run inside the returned callback, so both are called up front.
  const signInWith = { apple: useSignInWithApple(), google: useSignInWithGoogle() };
  return (provider) => signInWith[provider]();
}
