/**
 * Loads a language's texts only when its function is called.
 */
export const kitLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
