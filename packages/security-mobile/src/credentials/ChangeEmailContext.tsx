/*
 * Carries the new address from the step that asks for it to the step that takes the code. Both
 * must sit below the same provider, and the address is lost when that unmounts.
 */
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useState } from 'react';

interface EmailChange {
  /** The new address, to which a code has gone. */
  email: string;
}

interface ChangeEmailValue {
  /**
   * Null until the first step has set an address.
   */
  changeEmailContext: EmailChange | null;
  setChangeEmailContext: (change: EmailChange | null) => void;
}

export const ChangeEmailContext = createContext<ChangeEmailValue | null>(null);

export const useChangeEmail = () =>
  useRequiredContext(
    ChangeEmailContext,
    'useChangeEmail must be used within a ChangeEmailProvider',
    'change-email-context',
  );

export function ChangeEmailProvider({ children }: { children: ReactNode }) {
  const [changeEmailContext, setChangeEmailContext] = useState<EmailChange | null>(null);
  return (
    <ChangeEmailContext value={{ changeEmailContext, setChangeEmailContext }}>
      {children}
    </ChangeEmailContext>
  );
}
