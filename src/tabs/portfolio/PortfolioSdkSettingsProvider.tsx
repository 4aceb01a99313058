/*
 * Wraps its children in the settings of the portfolio SDK, fed from the store, so that signing in
 * or changing the quote currency reaches them.
 */
import { quoteSelector } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { PortfolioSdkSettingsProvider as SettingsProvider } from '@frontend/portfolio-sdk';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';

/**
 * Kept outside the component so that each render passes the same object.
 */
const SDK_CONFIG = { platform: 'consumer-mobile' };

export const PortfolioSdkSettingsProvider = ({ children }: { children: ReactNode }) => (
  <SettingsProvider
    sdkConfig={SDK_CONFIG}
    isAuthenticated={useSelector(isAuthenticatedSelector)}
    quoteCurrency={useSelector(quoteSelector)}
  >
    {children}
  </SettingsProvider>
);
