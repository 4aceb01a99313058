import type { StoreListingOf } from './storeListing';

export const getStoreListing: StoreListingOf = ({ googleId }) => ({
  storeLink: `market://details?id=${googleId}`,
  pageLink: `https://play.google.com/store/apps/details?id=${googleId}`,
});
