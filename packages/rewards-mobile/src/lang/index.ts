/**
 * Maps language codes to functions that import the texts on demand.
 */
export const rewardsMobileLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
