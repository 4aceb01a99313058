/*
 * Registers the two rewards hub routes, their lazily imported screens and the rewards link to the
 * hub.
 */
import { defineFeature, screen } from '../../registry';

export const routes = {
  root: {
    RewardsHub: screen({ address: '/rewards' }),
    RewardsHubCompleted: screen({ address: '/rewards/completed' }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { rewards: { route: 'RewardsHub' } },
});
