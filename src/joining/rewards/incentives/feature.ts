/*
 * Registers the activation details and the screen that deep links pass through. An `incentive`
 * link names no kind of plan, so it opens `IncentiveDeepLink`, which finds the right details.
 */
import { openRoute } from '../../../base/navigation';
import { defineFeature, screen } from '../../../base/registry';
import { linkToIncentive } from './links';

export const routes = {
  root: {
    IncentiveDeepLink: screen<{ incentiveId: string }>(),
    UserActivationIncentiveDetails: screen<{ incentiveId: string }>({ link: linkToIncentive }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: {
    incentive: {
      route: 'IncentiveDeepLink',
      // The first segment is the plan's identifier. Without one, the expression stops at the falsy
      // value and no route is opened.
      open: ({ segments: [incentiveId] }) =>
        incentiveId && openRoute('IncentiveDeepLink', { incentiveId }),
    },
  },
});
