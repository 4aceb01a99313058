/*
 * Declares the competition routes with their addresses, and the link that opens them.
 */
import { openRoute } from '../../../base/navigation';
import { defineFeature, screen } from '../../../base/registry';
import { linkToIncentive } from '../incentives';

export const routes = {
  root: {
    TradingCompetitionList: screen({ address: '/competitions' }),
    CompetitionsDashboard: screen({ address: '/competitions/mine' }),
    TradingCompetitionIncentiveDetails: screen<{ incentiveId: string }>({ link: linkToIncentive }),
  },
};

export const feature = defineFeature({
  routes,
  // Imported on demand, so the screens’ code isn’t loaded along with the routes.
  screens: () => import('./screens'),
  links: {
    competitions: {
      route: 'TradingCompetitionList',
      // A first segment of "mine" opens the dashboard; any other, or none, opens the list.
      open: ({ segments: [which] }) =>
        openRoute(which === 'mine' ? 'CompetitionsDashboard' : 'TradingCompetitionList'),
    },
  },
});
