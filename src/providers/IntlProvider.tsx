/*
 * Wraps its children in the intl provider and passes it whatever useCustomerCountries returns as
 * props.
 */
import { AppIntlProvider } from '@frontend/monorepo-intl-legacy';
import type { ReactNode } from 'react';
import { useCustomerCountries } from '../account/language/useCustomerCountries';

export const IntlProvider = ({ children }: { children: ReactNode }) => (
  <AppIntlProvider {...useCustomerCountries()}>{children}</AppIntlProvider>
);
