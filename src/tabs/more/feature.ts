/*
 * Registers the More tab, its address and its link with the app.
 */
import { defineFeature, tab } from '../../base/registry';

export const routes = { HomeTabs: { More: tab({ order: 50, address: '/more' }) } };

export const feature = defineFeature({
  routes,
  // Imported only when called, which keeps the screens out of the registration.
  screens: () => import('./screens'),
  links: { more: { route: 'More' } },
});
