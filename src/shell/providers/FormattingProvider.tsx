import { FormattingSettingsProvider } from '@frontend/formatting-core';
import { marketsSearchCacheService } from '@frontend/markets-search';
import type { ReactNode } from 'react';

export const FormattingProvider = ({ children }: { children: ReactNode }) => (
  <FormattingSettingsProvider markets={marketsSearchCacheService}>
    {children}
  </FormattingSettingsProvider>
);
