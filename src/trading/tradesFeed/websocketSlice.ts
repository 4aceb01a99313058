/*
 * Keeps the latest trades of each asset, as the socket delivers them. An `updateTrades` action
 * carries a batch of messages, which the reducer folds into the state one by one; the selector
 * then hands a screen the list of its asset. All markets of an asset share one list, so its trades
 * can differ in currency.
 */
import { quoteSelector, type StateWithAppShared } from '@frontend/app-core';
import type { SpotV2Trade } from '@frontend/monorepo-websocket-legacy';
import { createSelector, type Reducer } from '@reduxjs/toolkit';
import { updateTrades } from '../../markets/markets';

export const MAX_TRADES = 70;

export interface FeedTrade {
  symbol: string;
  asset: string;
  costCurrency: string;
  side: SpotV2Trade['side'];
  /** In `costCurrency`, for showing only. */
  totalCost: number;
  /** In milliseconds since the epoch. */
  timestamp: number;
  id: SpotV2Trade['trade_id'];
}

interface WebsocketState {
  /** By asset, the newest first. */
  trades: Record<string, readonly FeedTrade[] | null>;
}

export interface StateWithTradesFeed {
  websocket: WebsocketState;
}

/**
 * Null and a missing key both mean no trades. Other assets get their key with their first trade.
 */
const initialState: WebsocketState = {
  trades: { BTC: null, ETH: null, XRP: null, SOL: null, ADA: null },
};

/**
 * The new trade goes in front and the sort is stable, so it stays ahead of one with the same time.
 * Sorting before filtering keeps the latest copy of a repeated id, and cutting last means that
 * repeats take up no room.
 */
function withTrade(trades: readonly FeedTrade[], trade: FeedTrade): FeedTrade[] {
  const seen = new Set<FeedTrade['id']>();
  return [trade, ...trades]
    .sort((one, other) => other.timestamp - one.timestamp)
    .filter(({ id }) => !seen.has(id) && seen.add(id))
    .slice(0, MAX_TRADES);
}

function withMessage(state: WebsocketState, message: SpotV2Trade): WebsocketState {
  const { symbol, side, qty, price, trade_id: id } = message;
  const [asset, costCurrency] = symbol.split('/');
  // `BTC` has no currency and `/USD` no asset, so neither is stored.
  if (!asset || !costCurrency) return state;
  const timestamp = Date.parse(message.timestamp);
  const trade = { symbol, asset, costCurrency, side, totalCost: qty * price, timestamp, id };
  return { trades: { ...state.trades, [asset]: withTrade(state.trades[asset] ?? [], trade) } };
}

export const websocketReducer: Reducer<WebsocketState> = (state = initialState, action) =>
  updateTrades.match(action) ? action.payload.messages.reduce(withMessage, state) : state;

interface Params {
  assetName?: string;
  quote?: string;
  strategyId?: string;
}

export const getAssetNameFromParams = (_state: unknown, params: Params) => params.assetName;
export const getQuoteNameFromParams = (state: StateWithAppShared, params: Params) =>
  params.quote ?? quoteSelector(state);
export const getMaybeStrategyIdFromParams = (_state: unknown, params: Params) => params.strategyId;

/**
 * One shared array, so an empty feed keeps the same reference when trades of other assets arrive.
 */
const NO_TRADES: readonly FeedTrade[] = [];

export const feedTradesByAssetSelector = createSelector(
  [({ websocket }: StateWithTradesFeed) => websocket.trades, getAssetNameFromParams],
  (trades, assetName) => (assetName && trades?.[assetName]) || NO_TRADES,
);
