/*
 * Registers the two account routes, one of them for visitors, and points the `account` link at
 * `Account`.
 */
import { defineFeature, screen } from '../../base/registry';

export const routes = {
  root: {
    Account: screen({ address: '/account' }),
    VisitorAccount: screen({ access: 'visitor' }),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  links: { account: { route: 'Account' } },
});
