/*
 * Chooses the start of a deposit from the customer's countries and offers hooks that begin it.
 * getFundingEntry holds the choice and touches no state. The exported hooks both go through
 * useOptionalFunding, so their handlers are undefined where the funding route is absent, and a
 * caller has to test for that.
 */
import { useStartOneFunding } from '@frontend/funding-mobile';
import {
  AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES,
  type EntrypointDescriptor,
  getCountryCurrency,
  REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES,
} from '@frontend/funding-sdk';
import {
  accountProfileCountrySelector,
  accountSettingsSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../base/navigation';

export const isRestOfEuropeFiatMethodCountry = (country = '') =>
  REST_OF_EUROPE_FIAT_FUNDING_METHOD_COUNTRIES.has(country);

export const isAutoSelectFiatMethodCountry = (country = '') =>
  AUTO_SELECT_FIAT_FUNDING_METHOD_COUNTRIES.has(country);

/**
 * The profile's country picks the type and the settings' country only the currency. 'CH' with 'CH'
 * gives an asset deposit in CHF; 'MC' without settings falls back to 'US' and gives USD. The first
 * test wins for a country that is in both sets.
 */
export function getFundingEntry(
  profileCountry: string | undefined,
  settingsCountry = 'US',
): EntrypointDescriptor {
  if (isRestOfEuropeFiatMethodCountry(profileCountry)) {
    return { type: 'depositAsset', payload: { asset: getCountryCurrency(settingsCountry) } };
  }
  const isAutoSelected = isAutoSelectFiatMethodCountry(profileCountry);
  return { type: isAutoSelected ? 'depositFiatAutoSelectAssetAndMethod' : 'deposit' };
}

function useOptionalFunding() {
  // Called on a line of its own, so that this hook runs at each render whether or not the route
  // exists.
  const startOneFunding = useStartOneFunding();
  return useOptionalRoute('OneFunding') && startOneFunding;
}

/** Starts the deposit that suits the customer's country; nothing for a visitor. */
export function useLocalizedFunding() {
  const country = useSelector(accountProfileCountrySelector);
  // A null country has to become undefined, because the default 'US' in getFundingEntry replaces
  // undefined only.
  const settingsCountry = useSelector(accountSettingsSelector)?.country ?? undefined;
  const startOneFunding = useOptionalFunding();
  return {
    startLocalizedFunding:
      startOneFunding && (() => startOneFunding(getFundingEntry(country, settingsCountry))),
  };
}

/** Starts a deposit whose currency and method the flow picks, in any country. */
export function useFundingMethod(shouldGoBack: boolean) {
  const navigation = useRootNavigation();
  const startOneFunding = useOptionalFunding();
  return {
    handleFundingMethod:
      startOneFunding &&
      (() => {
        // Leaves the current screen before the flow opens; in the other order, goBack could close
        // the flow instead.
        if (shouldGoBack) navigation.goBack();
        startOneFunding({ type: 'depositFiatAutoSelectAssetAndMethod' });
      }),
  };
}
