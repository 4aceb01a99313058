import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode } from 'react';

interface EarnSettings {
  isAuthenticated: boolean;
  /** The currency in which the customer reads values. */
  displayCurrency: string;
}

const EarnContext = createContext<EarnSettings | undefined>(undefined);

export const EarnSDKProvider = ({
  isAuthenticated,
  displayCurrency,
  children,
}: EarnSettings & { children: ReactNode }) => (
  <EarnContext value={{ isAuthenticated, displayCurrency }}>{children}</EarnContext>
);

function useEarnSettings(): EarnSettings {
  return useRequiredContext(EarnContext, 'An earn hook needs an EarnSDKProvider above it');
}

export const useIsAuthenticated = () => useEarnSettings().isAuthenticated;
export const useDisplayCurrency = () => useEarnSettings().displayCurrency;
