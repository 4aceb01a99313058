/*
 * Passes the sign-in state and the display currency from the Redux store to the earn SDK, and must
 * therefore be rendered inside the store's provider.
 */
import { quoteSelector } from '@frontend/app-core';
import { EarnSDKProvider } from '@frontend/earn-sdk';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';

export const EarnProvider = ({ children }: { children: ReactNode }) => (
  <EarnSDKProvider
    isAuthenticated={useSelector(isAuthenticatedSelector)}
    displayCurrency={useSelector(quoteSelector)}
  >
    {children}
  </EarnSDKProvider>
);
