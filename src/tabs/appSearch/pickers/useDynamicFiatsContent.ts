/*
 * Decides which fiat currencies the deposit list shows first, and whether the rest stay hidden
 * until the user asks for them or searches.
 */
import { useTap } from '@frontend/app-core';
import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy';
import {
  accountProfileCountrySelector,
  accountSettingsSelector,
} from '@frontend/monorepo-user-account-legacy';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { portfolioCurrencyNonEquityList$, useDisplayCurrency } from '../../../markets/markets';
import type { AssetList } from '../../../markets/search';

import { orderFiats } from './fiatOrder';

const WIDELY_USED = ['USD', 'EUR'];

export function useDynamicFiatsContent({
  assets,
  searchTerm,
}: {
  assets: AssetList;
  searchTerm: string;
}) {
  const [wereAllAskedFor, setWereAllAskedFor] = useState(false);
  // `||` rather than `??`, so an empty country falls back too.
  const settingsCountry = useSelector(accountSettingsSelector)?.country || 'US';
  const quote = useDisplayCurrency();
  const held = useTap(portfolioCurrencyNonEquityList$);
  // The codes may repeat: with EUR as the display currency, it is in the list at least twice.
  const { displayedAssets, isCollapsed } = orderFiats({
    assets,
    priorityCodes: [DEFAULT_QUOTES[settingsCountry] ?? quote, quote, ...WIDELY_USED, ...held],
    country: useSelector(accountProfileCountrySelector),
    showsAll: wereAllAskedFor || searchTerm !== '',
  });
  // The callback doubles as a flag, being there only while the list is collapsed.
  return {
    displayedAssets,
    showAllFiats: isCollapsed ? () => setWereAllAskedFor(true) : undefined,
  };
}
