/*
 * Declares the routes that can follow a trade and registers them together with their flags. The
 * views sit behind a dynamic import, so they are loaded when the registry asks for them.
 */
import { defineFeature, modal, screen, sheet } from '../../../base/registry';
import { AnimatedSheetLayout } from '../router/tradeLayouts';
import { flags } from './flags';
import type { TradeSuccessParams } from './TradeSuccessParams';

/**
 * Each name under root needs a component under the same key in screens.ts.
 */
export const routes = {
  root: {
    TradeSuccessSheet: screen<TradeSuccessParams>({ options: AnimatedSheetLayout }),
    TradeSuccessScreen: modal<TradeSuccessParams>(),
    RecurringUpSell: screen<TradeSuccessParams>(),
    ReferralsUpSell: screen(),
    SpinToWinUpSell: screen(),
    AppRaterPanel: sheet(),
    AppRaterThankYou: modal(),
  },
};

export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
