/*
 * Keeps the last chart data received for each pair and interval, with the time at which it was
 * stored. The reducer builds its key with the exported helper, so readers should use that too.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

interface StoredChart {
  /** The points as they were received. */
  data: unknown;
  /** In milliseconds since the epoch. */
  updated: number;
}

interface AssetPriceChartState {
  data: Record<string, StoredChart>;
}

/**
 * Pair 'BTC/USD' with interval '1W' gives 'BTC/USD-1W'.
 */
export const getAssetPriceChartDataKey = (pair: string, intervalKey: string): string =>
  `${pair}-${intervalKey}`;

export const updateAssetPriceChartData = createAction(
  'ASSET_PRICE_CHART/UPDATE_DATA',
  (pair: string, data: unknown, intervalKey: string) => ({ payload: { pair, data, intervalKey } }),
);

const initialState: AssetPriceChartState = { data: {} };

export const assetPriceChartReducer = createReducer(initialState, (builder) => {
  builder.addCase(updateAssetPriceChartData, (state, { payload }) => {
    const { pair, data, intervalKey } = payload;
    // Replaces the entry whole; other intervals of the same pair keep theirs.
    state.data[getAssetPriceChartDataKey(pair, intervalKey)] = { data, updated: Date.now() };
  });
});
