export const translations = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
