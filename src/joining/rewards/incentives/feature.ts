import { openRoute } from '../../../base/navigation';
import { defineFeature, screen } from '../../../base/registry';

export const routes = {
  root: {
    IncentiveDeepLink: screen<{ incentiveId: string }>(),
    UserActivationIncentiveDetails: screen<{ incentiveId: string }>(),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    incentive: {
      route: 'IncentiveDeepLink',
      open: ({ segments: [incentiveId] }) =>
        incentiveId && openRoute('IncentiveDeepLink', { incentiveId }),
    },
  },
});
