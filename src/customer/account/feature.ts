/*
 * Describes the account feature to the app's registry: its routes, screens, startup component,
 * flags and module settings. The first import is there for its side effects alone. Route names are
 * what the rest of the code navigates by, as NotificationPromo does with
 * NotificationPermissionPromo.
 */
import '@frontend/monorepo-preference-center-legacy/module';
import { defineFeature, screen, sheet } from '../../base/registry';
import { flags } from './flags';

export const routes = {
  root: {
    DisplayCurrencySheet: sheet({ access: 'everybody' }),
    Language: screen({ access: 'everybody', address: '/account/preferences/language' }),
    /** `language` is the locale that the customer has just chosen. */
    LanguageDisclaimerSheet: sheet<{ language: string }>({ access: 'everybody' }),
    NotificationPermissionPromo: sheet(),
    NumberFormatSheet: sheet({ access: 'everybody' }),
    PreferenceCenter: screen({ address: '/account/preferences/messages' }),
    Preferences: screen({ address: '/account/preferences' }),
  },
};

export const feature = defineFeature({
  routes,
  // Screens and startup are imported when called for, so this description can be loaded without
  // them.
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  flags,
  moduleSettings: { preferenceCenter: { product: 'consumer' } },
});
