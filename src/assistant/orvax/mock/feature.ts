import { defineFeature, screen } from '../../../base/registry';

const isDevelopmentBuild = () => process.env.EXPO_PUBLIC_CATALOGUE === '1';

export const routes = {
  root: { OrvaxScript: screen({ address: '/orvax/script', when: isDevelopmentBuild }) },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
