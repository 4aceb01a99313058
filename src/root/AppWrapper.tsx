/*
 * Renders a development page alone if there is one, otherwise the app within its providers; either
 * shows nothing while it suspends.
 */
import { Suspense } from 'react';
import { AppProviders } from '../providers';
import { App } from './App';
import { developmentPage as DevelopmentPage } from './developmentPages';

export function AppWrapper() {
  if (DevelopmentPage) {
    return (
      <Suspense fallback={null}>
        <DevelopmentPage />
      </Suspense>
    );
  }
  return (
    <AppProviders>
      <Suspense fallback={null}>
        <App />
      </Suspense>
    </AppProviders>
  );
}
