export const messagingLanguages = {
  de: () => import('./de'),
  es: () => import('./es'),
  fr: () => import('./fr'),
};
