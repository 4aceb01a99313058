/*
 * Shares the identity from a provider's sign-in with the screens that confirm it. The state lives
 * in `VerifyEmailProvider` and is lost when that unmounts.
 */
import { useRequiredContext } from '@frontend/hooks';
import type { IdentityProvider } from '@frontend/security-mobile';
import { createContext, type ReactNode, useState } from 'react';

/** The identity that an account is about to be opened for. */
interface VerifyEmailState {
  provider: IdentityProvider;
  email?: string;
}

/**
 * The outer null means that there is no provider around the caller, which `useVerifyEmail`
 * reports. A null `verifyEmailContext` inside it is a normal state: no identity is pending.
 */
const VerifyEmailContext = createContext<{
  verifyEmailContext: VerifyEmailState | null;
  setVerifyEmailContext: (state: VerifyEmailState | null) => void;
} | null>(null);

export const useVerifyEmail = () =>
  useRequiredContext(
    VerifyEmailContext,
    'useVerifyEmail must be used within a VerifyEmailProvider',
    'verify-email-context',
  );

export function VerifyEmailProvider({ children }: { children: ReactNode }) {
  const [verifyEmailContext, setVerifyEmailContext] = useState<VerifyEmailState | null>(null);
  return (
    <VerifyEmailContext value={{ verifyEmailContext, setVerifyEmailContext }}>
      {children}
    </VerifyEmailContext>
  );
}
