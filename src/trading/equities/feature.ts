import { openRoute } from '../../base/navigation';
import { defineFeature, screen } from '../../base/registry';

import { flags } from './flags';

const PUBLIC = { access: 'everybody' } as const;

export const routes = {
  root: {
    /** What stocks here are, and the application for the account that holds them. */
    EquitiesIntro: screen(PUBLIC),
    TokenizedAssetsIntro: screen(PUBLIC),
    // Links land on these, which find out where they lead.
    EquitiesAcatsDeepLink: screen(),
    EquitiesIntroDeepLink: screen(PUBLIC),
    EquityDeepLink: screen<{ assetName: string }>(PUBLIC),
    HoldexIntroDeepLink: screen(PUBLIC),
    TokenizedAssetDeepLink: screen<{ assetName: string }>(PUBLIC),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  flags,
  // A code comes in any case; that of a tokenized stock ends in a small "x".
  links: {
    equities: { route: 'EquitiesIntroDeepLink' },
    equity: {
      route: 'EquityDeepLink',
      open: ({ segments: [code] }) =>
        code && openRoute('EquityDeepLink', { assetName: code.toUpperCase() }),
    },
    holdex: { route: 'HoldexIntroDeepLink' },
    'stock-transfer': { route: 'EquitiesAcatsDeepLink' },
    'tokenized-stock': {
      route: 'TokenizedAssetDeepLink',
      open: ({ segments: [code] }) =>
        code &&
        openRoute('TokenizedAssetDeepLink', { assetName: code.toUpperCase().replace(/X$/, 'x') }),
    },
  },
});
