/*
 * Registers the two hub screens under their addresses, and a `rewards` link that leads to the
 * first.
 */
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { defineFeature, screen } from '../../../base/registry';

/**
 * Shared by both routes, so they open and close together. The flag is read at each call.
 */
const when = () => getBooleanFlag('rewardsHubEnabled');

export const routes = {
  root: {
    RewardsHub: screen({ address: '/rewards', when }),
    RewardsHubCompleted: screen({ address: '/rewards/completed', when }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { rewards: { route: 'RewardsHub' } },
});
