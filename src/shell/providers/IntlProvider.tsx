/*
 * Sets up translation with the customer's countries and keeps the product names in the texts in
 * step with the kind of account. The names are set by a component that renders nothing and runs
 * its effect again when the account's kind changes.
 */
import {
  AppIntlProvider,
  i18NDefaultTarselVariables,
  i18NDefaultVariables,
  translationService,
} from '@frontend/monorepo-intl-legacy';
import { useIsTarsel } from '@frontend/monorepo-user-account-legacy';
import { type ReactNode, useEffect } from 'react';
import { useCustomerCountries } from '../../customer/account';

/** Stands inside the provider: the engine takes other names only once it has started. */
function ProductNames() {
  const isTarsel = useIsTarsel();
  useEffect(() => {
    translationService.setVariables(isTarsel ? i18NDefaultTarselVariables : i18NDefaultVariables);
  }, [isTarsel]);
  return null;
}

export const IntlProvider = ({ children }: { children: ReactNode }) => (
  <AppIntlProvider {...useCustomerCountries()}>
    <ProductNames />
    {children}
  </AppIntlProvider>
);
