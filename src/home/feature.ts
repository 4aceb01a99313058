import { defineFeature, tab } from '../registry';
import { flags } from './flags';

export const routes = {
  HomeTabs: { Home: tab({ order: 10 }) },
};

export const feature = defineFeature({
  routes,
  flags,
  screens: () => import('./screens'),
  startup: () => import('./startup/Startup'),
  promptRank: 10,
  links: { home: { route: 'Home' } },
});
