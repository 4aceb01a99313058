import { defineFeature, screen, sheet } from '../registry';

export const routes = {
  root: {
    Account: screen({ address: '/account' }),
    Language: screen({ address: '/account/language' }),
    /** `language` is the locale that the customer has just chosen. */
    LanguageDisclaimerSheet: sheet<{ language: string }>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  links: { account: { route: 'Account' } },
});
