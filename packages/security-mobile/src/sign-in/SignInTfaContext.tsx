import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useState } from 'react';
import type { TfaMethodType } from '../two-factor/methods';
import type { CredentialsType } from './signInRequest';

export interface TfaMethodOption {
  type: TfaMethodType;
  /** The method's configuration, which the code is sent back with. */
  id: string;
  primary?: boolean;
}

/** The methods that the backend offers for one sign-in. */
export interface SignInTfaData {
  main?: { options?: TfaMethodOption[] };
  /** The master key; only the first entry counts. */
  secret?: { options?: TfaMethodOption[] };
}

/** A sign-in that waits for its second factor. The password lives here, in memory, and no longer. */
export interface SignInTfaState {
  type: CredentialsType;
  username?: string;
  password?: string;
  provider?: string;
  tfaData?: SignInTfaData;
}

interface SignInTfaValue {
  signInTfaContext: SignInTfaState | null;
  setSignInTfaContext: (state: SignInTfaState | null) => void;
}

export const SignInTfaContext = createContext<SignInTfaValue | null>(null);

export const useSignInTfa = () =>
  useRequiredContext(
    SignInTfaContext,
    'useSignInTfa must be used within a SignInTfaProvider',
    'sign-in-tfa-context',
  );

export function SignInTfaProvider({ children }: { children: ReactNode }) {
  const [signInTfaContext, setSignInTfaContext] = useState<SignInTfaState | null>(null);
  return (
    <SignInTfaContext value={{ signInTfaContext, setSignInTfaContext }}>
      {children}
    </SignInTfaContext>
  );
}
