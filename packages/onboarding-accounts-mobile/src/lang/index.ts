/**
 * Loads a language's texts when its function is called, through a dynamic import.
 */
export const onboardingAccountsLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
