/*
 * Gathers the customer's display currency, local currencies, balances and the tradable assets, and
 * leaves the choice to `chooseCashCurrency`. Until the assets have loaded the result is the
 * display currency, so it may change on a later render.
 */
import { data } from '@frontend/cts-core';
import { getCountryCurrency } from '@frontend/funding-sdk';
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useSelector } from 'react-redux';
import { isEEAUserSelector, useDisplayCurrency } from '../../../markets/markets';
import { chooseCashCurrency } from './cashCurrency';

/** What a sale of these brings, and what a purchase of them costs until the customer chooses. */
export function useCashCurrency(...traded: (AssetReference | undefined)[]): string {
  const displayCurrency = useDisplayCurrency();
  const country = useSelector(accountProfileCountrySelector) ?? getDefaultCountry();
  // The order is a preference: the country's own currency comes before the euro. The selector runs
  // on every render, and only its result is conditional.
  const localCurrencies = [
    getCountryCurrency(country ?? ''),
    ...(useSelector(isEEAUserSelector) ? ['EUR'] : []),
  ];
  const { data: ptlAssets } = data.getPtlAssets.useGetPtlAssets();
  // Holdings are valued in the display currency, so that their amounts can be compared.
  const { data: balances } = data.getPortfolioDetail.useGetPortfolioDetail({
    params: { query: { quote: { asset: displayCurrency, class: 'currency' } } },
  });
  const known = traded.filter((one) => one !== undefined);
  return chooseCashCurrency(known, { displayCurrency, localCurrencies, ptlAssets, balances });
}
