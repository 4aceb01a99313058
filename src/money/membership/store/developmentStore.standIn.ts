import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { buildUrlWithParams, openProviderPage } from '@frontend/linking';

interface StoreVisit {
  account: string;
  product?: string;
  store: string;
}

export const developmentStore = {
  name: 'google_play',
  /** Gives what the visitor did there, or nothing when they just closed it. */
  openPage: (visit: StoreVisit) =>
    openProviderPage(buildUrlWithParams(`${VORLAN_IAPI_URL}/sandbox/store`, { ...visit })),
};
