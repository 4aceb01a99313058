import type { SpotV2Trade } from '@frontend/monorepo-websocket-legacy';
import { createAction } from '@reduxjs/toolkit';

const withSymbols = (symbols: readonly string[]) => ({ payload: { symbols } });

/** Asks for the trades of these markets, in place of those asked for before. */
export const subscribeTradesFeed = createAction('TRADES_FEED/SUBSCRIBE', withSymbols);
/** Ends the feed, whatever it was asked for. */
export const unsubscribeTradesFeed = createAction('TRADES_FEED/UNSUBSCRIBE', withSymbols);
export const updateTrades = createAction(
  'TRADES_FEED/UPDATE_TRADES',
  (messages: readonly SpotV2Trade[]) => ({ payload: { messages } }),
);
