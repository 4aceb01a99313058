/*
 * Declares the routes for ordering futures with their parameter types, and joins them with the
 * flags and the screens into one feature. `FuturesOrderEntry` stands twice: under `root` as a
 * stack with its parameters, then as the key of its own two screens.
 */
import { defineFeature, screen, sheet, sheets, stack } from '../../../base/registry';
import { flags } from './flags';
import type { FuturesPaymentMethod } from './types';

export const routes = {
  root: {
    /** An order for the contract: its amount, then its review. With a target, a prediction. */
    FuturesOrderEntry: stack<{ ticker: string; side?: 'buy' | 'sell'; target?: number }>(),
    FuturesAddFundsSheet: sheet<Pick<FuturesPaymentMethod, 'asset'>>(),
    FuturesClosePositionSheet: sheet<{ ticker: string }>(),
    FuturesProPositionsSheet: sheet<{ assetName: string }>(),
    ...sheets('FuturesLeverageSheet', 'FuturesPaymentMethodsSheet', 'FuturesRestrictedSheet'),
  },
  FuturesOrderEntry: {
    FuturesAmount: screen(),
    FuturesReview: screen(),
  },
};

/**
 * The dynamic import loads the screens only when this function is called, so using the routes
 * alone doesn't pull them in.
 */
export const feature = defineFeature({ routes, screens: () => import('./screens'), flags });
