/*
 * Holds one pending sign-in and its check token for the components below the provider. Both live
 * in React state alone, so they are gone once the provider unmounts. The two have separate setters
 * and neither clears the other: whoever ends the wait has to reset both.
 */
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useState } from 'react';

/** A sign-in that waits until its device is approved, kept in memory to be made again then. */
export interface SignInVerifyDeviceState {
  username: string;
  password: string;
}

interface SignInVerifyDeviceValue {
  signInVerifyDeviceContext: SignInVerifyDeviceState | null;
  setSignInVerifyDeviceContext: (state: SignInVerifyDeviceState | null) => void;
  /** Stands for the pending approval towards the backend. */
  mintingCheckToken: string | null;
  setMintingCheckToken: (token: string | null) => void;
}

/**
 * Null here means that no provider is mounted above. That differs from a null state inside the
 * value, which means that no sign-in is waiting.
 */
export const SignInVerifyDeviceContext = createContext<SignInVerifyDeviceValue | null>(null);

export const useSignInVerifyDevice = () =>
  useRequiredContext(
    SignInVerifyDeviceContext,
    'useSignInVerifyDevice must be used within a SignInVerifyDeviceProvider',
    'sign-in-verify-device-context',
  );

export function SignInVerifyDeviceProvider({ children }: { children: ReactNode }) {
  const [signInVerifyDeviceContext, setSignInVerifyDeviceContext] =
    useState<SignInVerifyDeviceState | null>(null);
  const [mintingCheckToken, setMintingCheckToken] = useState<string | null>(null);
  return (
    <SignInVerifyDeviceContext
      value={{
        signInVerifyDeviceContext,
        setSignInVerifyDeviceContext,
        mintingCheckToken,
        setMintingCheckToken,
      }}
    >
      {children}
    </SignInVerifyDeviceContext>
  );
}
