import { createRequiredContext } from '@frontend/messaging';
import { DEFAULT_USER_DATA } from '@frontend/monorepo-tracking-legacy';
import {
  accountProfileCountrySelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { useState } from 'react';

/** In layout points, until the banner has been measured. */
const ESTIMATED_HEIGHT = 84;

export const isGBAccountOrDeviceSelector = (state: StateWithUserAccount): boolean =>
  [accountProfileCountrySelector(state), DEFAULT_USER_DATA['Device Country']].includes('GB');

/** A reference, so that measuring the banner makes no screen render again. */
function createRegulatoryBanners() {
  const gbRegulatoryBannerHeight = { current: ESTIMATED_HEIGHT };
  function setGBRegulatoryBannerHeight(height: number): number {
    gbRegulatoryBannerHeight.current = height;
    return height;
  }
  return { gbRegulatoryBannerHeight, setGBRegulatoryBannerHeight };
}

const useLastingValue = () => useState(createRegulatoryBanners)[0];

export const { RegulatoryBannersProvider, useRegulatoryBanners } = createRequiredContext(
  'RegulatoryBanners',
  useLastingValue,
);
