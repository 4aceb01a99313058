/*
 * Opens the funding modal with parameters that fit the customer. One hook derives them from the
 * country, the other leaves the choice of method to the flow. Both return an undefined handler
 * when the route isn't there, which a caller can use to hide its button.
 */
import {
  AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES,
  REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES,
} from '@frontend/funding-sdk';
import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  accountSettingsSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../navigation';
import type { FundingEntry } from './fundingLinks';

export const isRestOfEuropeFiatMethodCountry = (country = '') =>
  REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES.has(country);

export const isAutoSelectFiatMethodCountry = (country = '') =>
  AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES.has(country);

/**
 * The first set wins for a country in both. With EUR, a country in it gives { assetName: 'EUR' };
 * one only in the second gives { isDefaultFiat: true }; any other gives an empty entry.
 */
function getFundingEntry(country: string | undefined, currency: string): FundingEntry {
  if (isRestOfEuropeFiatMethodCountry(country)) return { assetName: currency };
  return isAutoSelectFiatMethodCountry(country) ? { isDefaultFiat: true } : {};
}

/** Starts the deposit that suits the customer's country; nothing in a build without funding. */
export function useLocalizedFunding() {
  const country = useSelector(accountProfileCountrySelector);
  // The currency follows the country in the settings, while the kind of entry follows the one in
  // the profile. Without settings the country is 'US', and one without a quote currency falls back
  // to 'USD'.
  const settingsCountry = useSelector(accountSettingsSelector)?.country ?? 'US';
  const openFunding = useOptionalRoute('FundingModal');
  const params = getFundingEntry(country, DEFAULT_QUOTES[settingsCountry] ?? 'USD');
  return {
    startLocalizedFunding:
      openFunding && (() => openFunding({ screen: 'DeeplinkFunding', params })),
  };
}

/** Starts a deposit whose currency and method the flow picks, in any country. */
export function useFundingMethod(shouldGoBack: boolean) {
  const navigation = useRootNavigation();
  const openFunding = useOptionalRoute('FundingModal');
  return {
    handleFundingMethod:
      openFunding &&
      (() => {
        // Must come before the modal opens: afterwards, going back would close the modal instead
        // of the screen being left.
        if (shouldGoBack) navigation.goBack();
        openFunding({ screen: 'DeeplinkFunding', params: { isDefaultFiat: true } });
      }),
  };
}
