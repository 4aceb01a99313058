/*
 * Chooses the root of the tree: a development page if the address has one, without the app's
 * providers, else the app inside them.
 */
import { Suspense } from 'react';
import { CustomerActivityRoot, LayoutDirectionRoot } from '../../base/platform';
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
  // The boundary stands inside the providers, so they stay mounted while the app suspends.
  return (
    <LayoutDirectionRoot>
      <AppProviders>
        <Suspense fallback={null}>
          <CustomerActivityRoot>
            <App />
          </CustomerActivityRoot>
        </Suspense>
      </AppProviders>
    </LayoutDirectionRoot>
  );
}
