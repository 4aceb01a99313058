/**
 * Defers each language's import until its function is called.
 */
export const onboardingLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
