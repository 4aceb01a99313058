/**
 * For a web view whose page should remember nothing. Never `incognito` itself: on Android it empties
 * the cookie store that the app's requests use too, which signs the customer out.
 */
export const privatePage: { incognito?: boolean; cacheEnabled?: boolean } = {
  cacheEnabled: false,
};
