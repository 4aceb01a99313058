import { defineFeature, screen } from '../registry';

export const routes = { root: { OtaUpdates: screen() } };

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  preload: false,
});
