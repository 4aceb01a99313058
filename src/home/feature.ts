import { defineFeature, tab } from '../registry';

export const routes = {
  HomeTabs: { Home: tab({ order: 10 }) },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./startup/Startup'),
  promptRank: 10,
  links: { home: { route: 'Home' } },
});
