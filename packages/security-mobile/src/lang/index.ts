export const securityMobileLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
