/** The translations of the app's own screens: one chunk for each language. */
export const appLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
