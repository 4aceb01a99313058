import { NavBarProvider } from '@frontend/design-system-ui-kit-mobile';
import { ConnectivityStatusIndicator, ConnectivityStatusProvider } from '@frontend/messaging';
import type { ReactNode } from 'react';

/** Lets the nav bar of every screen say when the backend can't be reached. */
export const ConnectivityProvider = ({ children }: { children: ReactNode }) => (
  <ConnectivityStatusProvider>
    <NavBarProvider defaultTop={<ConnectivityStatusIndicator />}>{children}</NavBarProvider>
  </ConnectivityStatusProvider>
);
