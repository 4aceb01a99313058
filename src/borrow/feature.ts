import { defineFeature, sheet } from '../registry';
import { flags } from './flags';

export const routes = {
  root: { MarginCallSheet: sheet() },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  startup: () => import('./Startup'),
  promptRank: 40,
  flags,
});
