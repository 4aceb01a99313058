import { Suspense } from 'react';
import { LayoutDirectionRoot } from '../../base/platform';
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
    <LayoutDirectionRoot>
      <AppProviders>
        <Suspense fallback={null}>
          <App />
        </Suspense>
      </AppProviders>
    </LayoutDirectionRoot>
  );
}
