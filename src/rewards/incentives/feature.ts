/*
 * Registers the incentive details route, its lazily imported screen and the link that opens it.
 */
import { openRoute } from '../../navigation/openRoute';
import { defineFeature, screen } from '../../registry';

export const routes = {
  root: { UserActivationIncentiveDetails: screen<{ incentiveId: string }>() },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    incentive: {
      route: 'UserActivationIncentiveDetails',
      // The first segment is the id; a link without one opens nothing.
      open: ({ segments: [incentiveId] }) =>
        incentiveId && openRoute('UserActivationIncentiveDetails', { incentiveId }),
    },
  },
});
