/*
 * Registers the feed with its two sheets, open to everybody, and the reducer behind it. The
 * `websocket` key must stay, since the feed's selector reads that part of the state.
 */
import type { AssetReference } from '@frontend/trading-utils';
import { defineFeature, screen, sheet } from '../../base/registry';
import { websocketReducer } from './websocketSlice';

const PUBLIC = { access: 'everybody' } as const;

export const routes = {
  root: {
    TradesFeed: screen<{ asset: AssetReference }>(PUBLIC),
    TradeFeedHelpSheet: sheet(PUBLIC),
    TradeFeedFeedbackFullSheet: sheet(PUBLIC),
  },
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  reducers: { websocket: websocketReducer },
});
