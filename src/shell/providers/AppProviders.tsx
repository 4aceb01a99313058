import { PartialPersistGate } from '@frontend/app-core';
import { DesignSystemProvider } from '@frontend/design-system-ui-kit-mobile';
import { PopoverProvider } from '@frontend/messaging';
import { QueryClientProvider } from '@tanstack/react-query';
import type { JSXElementConstructor, ReactNode } from 'react';
import { Provider } from 'react-redux';
import { KeyboardProvider } from '../../base/platform';
import { queryClient } from '../../base/queryClient';
import { getFeatures } from '../../base/registry';
import { persistor, store } from '../../base/store';
import { ThemeWrapper } from '../../base/theme';
import { RegulatoryBannersProvider } from '../../components/NavBar';
import { CREDIT_CARD_REDUCER_KEY } from '../../money/creditCard';

import { ConnectivityProvider } from './ConnectivityProvider';
import { FormattingProvider } from './FormattingProvider';
import { IntlProvider } from './IntlProvider';

type Wrapper = JSXElementConstructor<{ children: ReactNode }>;

/** Those stored with the session may wait for a passcode; until then `App` shows no other screen. */
const NOT_WAITED_FOR = ['authenticationEncrypted', CREDIT_CARD_REDUCER_KEY];

/** From the outside in: each may read those before it. Overlays stand in the design system's. */
const PROVIDERS: Wrapper[] = [
  KeyboardProvider,
  IntlProvider,
  FormattingProvider,
  ...getFeatures().flatMap(({ providers = [] }) => providers),
  ConnectivityProvider,
  RegulatoryBannersProvider,
  ThemeWrapper,
  DesignSystemProvider,
  PopoverProvider,
];

const wrap = (inner: ReactNode, Outer: Wrapper) => <Outer>{inner}</Outer>;

/** All that a screen may take for granted, except for the navigation. */
export const AppProviders = ({ children }: { children: ReactNode }) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <PartialPersistGate persistor={persistor} omitReducers={NOT_WAITED_FOR}>
        {PROVIDERS.reduceRight(wrap, children)}
      </PartialPersistGate>
    </QueryClientProvider>
  </Provider>
);
