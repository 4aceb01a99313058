import { defineFeature, screen, sheet } from '../../base/registry';
import { flags } from './flags';

export const routes = {
  root: {
    VorlanCardHub: screen({ address: '/card' }),
    /** Tells a visitor what they would get, and lets them sign in. */
    VorlanCardOnboarding: sheet({ access: 'everybody' }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { card: { route: 'VorlanCardOnboarding' } },
  flags,
});
