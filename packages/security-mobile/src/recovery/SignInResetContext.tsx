import { useRequiredContext } from '@frontend/hooks';
import type { SecretKeyInfo } from '@frontend/zweb-internal-handlers';
import { createContext, type ReactNode, useState } from 'react';

/** A reset whose link has been checked. It lives in memory only. */
export interface PasswordReset {
  key: string;
  tfaData: SecretKeyInfo;
  /** The new one, while the master key is asked for. */
  password?: string;
}

interface SignInResetValue {
  passwordResetContext: PasswordReset | null;
  setPasswordResetContext: (reset: PasswordReset | null) => void;
  /** As entered on the screens for a forgotten password or username. */
  email: string | null;
  setEmail: (email: string | null) => void;
}

export const SignInResetContext = createContext<SignInResetValue | null>(null);

export const useSignInReset = () =>
  useRequiredContext(
    SignInResetContext,
    'useSignInReset must be used within a SignInResetProvider',
    'sign-in-reset-context',
  );

export function SignInResetProvider({ children }: { children: ReactNode }) {
  const [passwordResetContext, setPasswordResetContext] = useState<PasswordReset | null>(null);
  const [email, setEmail] = useState<string | null>(null);
  return (
    <SignInResetContext value={{ passwordResetContext, setPasswordResetContext, email, setEmail }}>
      {children}
    </SignInResetContext>
  );
}
