/*
 * Registers the DustSweep route and its address, and loads its screens on demand.
 */
import { defineFeature, screen } from '../../../base/registry';

export const routes = {
  root: { DustSweep: screen({ address: '/small-balances' }) },
};

export const feature = defineFeature({ routes, screens: () => import('./screens') });
