import type { Effect } from '@frontend/app-core';
import { tradesFeedMessages$, websocketBalances$, websocketSystemStatus$ } from './feeds';
import { websocketCurrencyTickers$ } from './tickerSeed';
import {
  authenticatedActions$,
  updateMarketDataWebsocketToken$,
  updateTradeWebsocketToken$,
} from './tokens';

/** Binds the live market data to the customer and to the app's own stores. */
export const websocketEffects: readonly Effect[] = [
  tradesFeedMessages$,
  updateTradeWebsocketToken$,
  updateMarketDataWebsocketToken$,
  authenticatedActions$,
  websocketCurrencyTickers$,
  websocketSystemStatus$,
  websocketBalances$,
];
