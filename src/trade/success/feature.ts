/*
 * Declares the routes that can follow a placed trade, three of which carry its parameters, and
 * registers them with their flags and screens that load on demand.
 */
import { defineFeature, modal, screen, sheet } from '../../registry';
import { flags } from './flags';
import type { TradeSuccessParams } from './TradeSuccessParams';

export const routes = {
  root: {
    TradeSuccessSheet: sheet<TradeSuccessParams>(),
    TradeSuccessScreen: modal<TradeSuccessParams>(),
    RecurringUpSell: screen<TradeSuccessParams>(),
    ReferralsUpSell: screen(),
    SpinToWinUpSell: screen(),
    AppRaterPanel: sheet(),
    AppRaterThankYou: modal(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
