/**
 * Maps each language code to a function that imports its module on demand.
 */
export const fundingSdkLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
