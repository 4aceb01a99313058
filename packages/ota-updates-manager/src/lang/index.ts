/**
 * Maps language codes to loaders that import a table only when called.
 */
export const otaUpdatesManagerLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
