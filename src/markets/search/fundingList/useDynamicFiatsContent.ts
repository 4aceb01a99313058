/*
 * Gathers what is known of the customer's country, display currency and holdings, and lets the
 * ordering decide which currencies lead. The hook returns the assets in display order with a
 * callback that unfolds the rest, which is undefined when nothing is held back.
 */
import { useTap } from '@frontend/app-core';
import { getCountryCurrency } from '@frontend/funding-sdk';
import {
  accountProfileCountrySelector,
  accountSettingsSelector,
} from '@frontend/monorepo-user-account-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { portfolioCurrencyNonEquityList$, useDisplayCurrency } from '../../markets';
import { orderFiats } from './fiatOrder';

const WIDELY_USED = ['USD', 'EUR'];

export function useDynamicFiatsContent<Asset extends AssetReference>({
  assets,
  searchTerm,
}: {
  assets: readonly Asset[];
  searchTerm: string;
}) {
  // Stays true after the press, so clearing a search doesn't fold the list again.
  const [wereAllAskedFor, setWereAllAskedFor] = useState(false);
  // With `||` an empty country falls back as well.
  const settingsCountry = useSelector(accountSettingsSelector)?.country || 'US';
  const quote = useDisplayCurrency();
  const held = useTap(portfolioCurrencyNonEquityList$);
  const { displayedAssets, isCollapsed } = orderFiats({
    assets,
    priorityCodes: [getCountryCurrency(settingsCountry), quote, ...WIDELY_USED, ...held],
    country: useSelector(accountProfileCountrySelector),
    showsAll: wereAllAskedFor || searchTerm !== '',
  });
  return {
    displayedAssets,
    showAllFiats: isCollapsed ? () => setWereAllAskedFor(true) : undefined,
  };
}
