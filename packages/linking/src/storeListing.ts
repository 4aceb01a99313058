export interface StoreListing {
  /** Opens the store's own app, where there is one. */
  storeLink?: string;
  pageLink: string;
}

export type StoreListingOf = (
  ids: { appleId: string; googleId: string },
  /** Campaign marks, which only the App Store takes. */
  query?: Readonly<Record<string, string>>,
) => StoreListing;

export const getStoreListing: StoreListingOf = ({ googleId }) => ({
  pageLink: `https://play.google.com/store/apps/details?id=${googleId}`,
});
