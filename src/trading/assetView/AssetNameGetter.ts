/*
 * Derives a currency's display name from its code, trying a fixed table, then the loaded assets,
 * then the code itself. The selector hands out the same function until the assets map changes.
 */
import { nonStakingAsset } from '@frontend/trade-foundation';
import { createSelector } from '@reduxjs/toolkit';
import { assetsMapSelector } from '../../base/appLoading';

const FIXED_NAMES = new Map(
  Object.entries({
    EUR: 'Euro',
    GBP: 'Pound Sterling',
    USD: 'US Dollar',
    CAD: 'Canadian Dollar',
    JPY: 'Japanese Yen',
    CHF: 'Swiss Franc',
    LINK: 'Chainlink',
    USDC: 'USD Coin',
    DAI: 'DAI',
    OMG: 'OMG Network',
    MLN: 'Enzyme Finance',
    BSV: 'Bitcoin SV',
    XRP: 'Ripple',
    BTC: 'Bitcoin',
  }),
);

/** Gives the function from a currency's code, staked or not, to its name. */
export const AssetNameGetter = createSelector([assetsMapSelector], (assets) => (code: string) => {
  const base = nonStakingAsset(code);
  // The fixed name wins over the loaded one: XRP is 'Ripple' whatever the map says.
  return FIXED_NAMES.get(base) ?? assets[base]?.name ?? base;
});
