/**
 * Maps language codes to dynamic imports, which load on call.
 */
export const notificationsThreadedLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
