import { defineFeature, stack } from '../../base/registry';
import { flags } from './flags';
import { forgetTrades$ } from './forgetTrades';
import { ptlEffects } from './ptlEffects';
import { ptlReducer } from './ptlSlice';
import type { TradeRouteParams } from './router/params';
import { getSlideFromBottomLayout } from './router/tradeLayouts';

// The stack's screens are declared by the folders beside this file, each a feature of its own.
export const routes = {
  root: { Trade: stack<TradeRouteParams>({ options: getSlideFromBottomLayout() }) },
  Trade: {},
};

export const feature = defineFeature({
  routes,
  screens: () => import('./screens'),
  flags,
  reducers: { ptl: ptlReducer },
  effects: { ptlEffects, customerEffects: [forgetTrades$] },
});
