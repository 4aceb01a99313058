import type { StoreListingOf } from './storeListing';

export const getStoreListing: StoreListingOf = ({ appleId }, query = {}) => {
  const search = new URLSearchParams(query).toString();
  const listing = `apps.apple.com/app/id${appleId}${search && `?${search}`}`;
  return { storeLink: `itms-apps://${listing}`, pageLink: `https://${listing}` };
};
