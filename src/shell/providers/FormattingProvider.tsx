/*
 * Passes the formatting settings down the tree: own amounts are hidden while the balances
 * preference is off. It reads the store, so it must stand below the Redux provider.
 */
import { FormattingSettingsProvider } from '@frontend/formatting-core';
import { marketsSearchCacheService } from '@frontend/markets-search';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../base/preferences';

export const FormattingProvider = ({ children }: { children: ReactNode }) => (
  <FormattingSettingsProvider
    hidesOwnAmounts={!useSelector(balancesVisibilitySelector)}
    markets={marketsSearchCacheService}
  >
    {children}
  </FormattingSettingsProvider>
);
