import { PartialPersistGate } from '@frontend/app-core';
import { DesignSystemProvider } from '@frontend/design-system-ui-kit-mobile';
import { FormattingSettingsProvider } from '@frontend/formatting-core';
import { AppIntlProvider } from '@frontend/monorepo-intl-legacy';
import { QueryClientProvider } from '@tanstack/react-query';
import { Suspense } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '../queryClient';
import { persistor, store } from '../store';
import { ThemeWrapper } from '../theme';
import { developmentPage as DevelopmentPage } from './developmentPages';
import { StartScreen } from './StartScreen';

/** Slices that no first screen reads. */
const NOT_WAITED_FOR: string[] = [];

export function AppWrapper() {
  if (DevelopmentPage) {
    return (
      <Suspense fallback={null}>
        <DevelopmentPage />
      </Suspense>
    );
  }
  return (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <PartialPersistGate persistor={persistor} omitReducers={NOT_WAITED_FOR}>
          <AppIntlProvider>
            <FormattingSettingsProvider>
              <ThemeWrapper>
                <DesignSystemProvider>
                  <StartScreen />
                </DesignSystemProvider>
              </ThemeWrapper>
            </FormattingSettingsProvider>
          </AppIntlProvider>
        </PartialPersistGate>
      </QueryClientProvider>
    </Provider>
  );
}
